/*
 * Drives the gate with hand-made context values and a real member hold, and counts how often the
 * page inside it mounts. A held member keeps the page although the update would block; letting go
 * mounts it anew, and the next hold changes nothing.
 */
import { act, render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'

import { holdMember } from '@/api/auth/memberHold'
import type { RemotePackage } from '@/platform/updates/types'

import { CodePushContext, type CodePushContextValue } from './CodePushContext'
import { MandatoryUpdateGate } from './MandatoryUpdateGate'

const offered = { packageHash: 'seventh', isMandatory: true } as RemotePackage
const waiting: CodePushContextValue = {
  remoteVersionMetadata: offered,
  runningLocalVersionMetadata: null,
  latestLocalVersionMetadata: null,
  refetchRemoteVersionMetadata: async () => ({ data: offered }),
  isPendingInstall: false,
  isFetchLoading: false,
  isFetchSuccess: true,
  checkAndDownloadCodePush: async () => undefined,
  installUpdate: async () => undefined,
  isDownloadInProgress: true,
  isDownloadError: false,
  downloadProgress: 0,
}

const handleStart = jest.fn()

/**
 * The effect runs once per mount, so handleStart counts mounts and not renders.
 */
function Page() {
  useEffect(handleStart, [])
  return <Text>Checkout</Text>
}

const renderGate = (updates: CodePushContextValue) => (
  <CodePushContext value={updates}>
    <MandatoryUpdateGate>
      <Page />
    </MandatoryUpdateGate>
  </CodePushContext>
)

it('begins the app anew after a payment that held an update back, and never during the next one', () => {
  const letGo = holdMember()
  const { rerender } = render(renderGate(waiting))
  expect(screen.getByText('Checkout')).toBeOnTheScreen()

  // The failed download ends the blocking, but the gate still knows that it put an update off. So
  // letting go brings the second mount instead of the update screen.
  rerender(renderGate({ ...waiting, isDownloadInProgress: false, isDownloadError: true }))
  act(letGo)
  expect(handleStart).toHaveBeenCalledTimes(2)

  act(() => void holdMember())
  expect(handleStart).toHaveBeenCalledTimes(2)
})
