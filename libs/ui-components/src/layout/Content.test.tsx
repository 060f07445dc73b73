/*
 * Checks which footer buttons `Content` renders for a given set of props, and in what order.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'

import { Content, type ContentProps } from './Content'

/**
 * Label and action come as a pair, since a button lacking either is left out.
 */
const primary = { primaryButtonLabel: 'Save', primaryButtonOnPressAction: () => {} }
const secondary = { secondaryButtonLabel: 'Clear', secondaryButtonOnPressAction: () => {} }

it.each<[string, ContentProps, string[]]>([
  ['both buttons', { ...primary, ...secondary }, ['secondary-button', 'primary-button']],
  ['no button without an action', { primaryButtonLabel: 'Save', ...secondary }, []],
  ['no second button on its own', secondary, []],
  [
    'the second button above other content',
    { ...secondary, footerContent: <Text>terms</Text> },
    ['secondary-button'],
  ],
])('the footer has %s', (_, props, buttons) => {
  render(<Content {...props} />)
  // Matches come back in tree order, so the expected array also proves that the second button
  // precedes the primary one.
  expect(screen.queryAllByTestId(/-button$/).map(({ props: { testID } }) => testID)).toEqual(buttons)
})
