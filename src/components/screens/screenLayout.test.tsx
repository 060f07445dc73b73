/*
 * Checks that a language change reaches texts whose components get no new props, by rendering a
 * small component within `ScreenBoundary` and switching to German.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, render, screen } from '@testing-library/react-native'
import i18next, { t } from 'i18next'
import { Text } from 'react-native'

import '@/i18n/setUp'

import { ScreenBoundary } from './screenLayout'

// As most rules write their texts: nothing that a component passes tells of the language.
const nameDoor = (isOpen: boolean) => (isOpen ? t('Close') : t('Open'))

/**
 * Its only prop stays the same throughout, so nothing it receives would prompt a new text.
 */
function Door({ isOpen }: { isOpen: boolean }) {
  return <Text>{nameDoor(isOpen)}</Text>
}

it('writes all texts of a screen anew when the member changes the language', async () => {
  render(
    <QueryClientProvider client={new QueryClient()}>
      <ScreenBoundary>
        <Door isOpen />
      </ScreenBoundary>
    </QueryClientProvider>,
  )
  screen.getByText('Close')

  // `act` waits for the change and the renders it causes before the text is looked up.
  await act(() => i18next.changeLanguage('de'))
  screen.getByText('Schließen')
})
