/*
 * Checks the two ways in which loading a screen's code can fail: a fault in the code goes to the
 * boundary, while a failed fetch is tried again without the member doing anything.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Button, Text } from 'react-native'

import { FaultBoundary } from '@/components/states/FaultBoundary'

import { lazyScreens } from './lazyScreens'

const Profile = () => <Text>Profile</Text>

/**
 * Each call makes its own lazy group and query client, so no loaded code or cached state passes
 * between tests.
 */
const showProfile = (load: () => Promise<{ Profile: typeof Profile }>) => {
  const LazyProfile = lazyScreens(load).pick('Profile')
  render(
    <QueryClientProvider client={new QueryClient()}>
      <FaultBoundary renderFault={onRetry => <Button title="Try again" onPress={onRetry} />}>
        <LazyProfile />
      </FaultBoundary>
    </QueryClientProvider>,
  )
}

it('hands a screen whose code fails to the boundary around it', async () => {
  // React writes down the fault that this test makes.
  jest.spyOn(console, 'error').mockImplementation()
  // Fails once, then succeeds: the press on "Try again" has to cause a second load.
  const load = jest.fn().mockRejectedValueOnce(new TypeError('A module broke')).mockResolvedValue({ Profile })
  showProfile(load)
  fireEvent.press(await screen.findByText('Try again'))
  await screen.findByText('Profile')
})

it('waits for a screen that a browser could not fetch', async () => {
  // The error's name marks it as a failed fetch. Nothing is pressed in this test, so the screen
  // can appear only if loading is repeated by itself.
  const lostConnection = Object.assign(new Error('Loading failed'), { name: 'AsyncRequireError' })
  showProfile(jest.fn().mockRejectedValueOnce(lostConnection).mockResolvedValue({ Profile }))
  await screen.findByText('Profile')
})
