/*
 * Takes one mounted thumbnail through no source, a source, the failure of that source and then
 * another source; the steps build on each other, so their order matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'

import { Picture } from '@ui/platform/Picture'

import { ImageWithOverlay } from './ImageWithOverlay'

it('shows the placeholder only while there is no picture or it cannot be loaded', () => {
  const thumbnail = (source?: string) => (
    <ImageWithOverlay source={source} placeholderImageComponent={<Text>No picture</Text>} />
  )
  const { rerender } = render(thumbnail())
  expect(screen.getByText('No picture')).toBeTruthy()

  rerender(thumbnail('https://host.test/broken.jpg'))
  expect(screen.queryByText('No picture')).toBeNull()

  // The event is fired by hand at the inner `Picture`, in place of a real failed load.
  fireEvent(screen.UNSAFE_getByType(Picture), 'error')
  expect(screen.getByText('No picture')).toBeTruthy()

  // A new address must clear the failure of the old one.
  rerender(thumbnail('https://host.test/mended.jpg'))
  expect(screen.queryByText('No picture')).toBeNull()
})
