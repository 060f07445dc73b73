/*
 * Tests isUpdateBlocking on variations of one state: a mandatory update is offered, the device
 * holds nothing and no download runs. Each row names only the fields that differ from it, and its
 * text completes the title of the test.
 */
import type { CodePushContextValue } from './CodePushContext'
import { isUpdateBlocking } from './isUpdateBlocking'

const offered = { packageHash: 'new', isMandatory: true } as CodePushContextValue['remoteVersionMetadata']
const held = (packageHash: string) => ({ packageHash }) as CodePushContextValue['latestLocalVersionMetadata']

/**
 * Null says that the device has answered and holds no package. Undefined, as in one of the rows,
 * says that there is no answer yet, and then nobody may be kept waiting.
 */
const found: Parameters<typeof isUpdateBlocking>[0] = {
  remoteVersionMetadata: offered,
  runningLocalVersionMetadata: null,
  latestLocalVersionMetadata: null,
  isDownloadInProgress: false,
  isDownloadError: false,
}

it.each<[string, Partial<typeof found>, boolean]>([
  ['is found and the device holds none', {}, true],
  ['is found and the device holds an older one', { latestLocalVersionMetadata: held('old') }, true],
  ['is on the device', { latestLocalVersionMetadata: held('new') }, false],
  [
    'is on the device, but its download is not over',
    { latestLocalVersionMetadata: held('new'), isDownloadInProgress: true },
    true,
  ],
  ['failed to download', { isDownloadError: true }, false],
  ['cannot be compared with what the device holds', { latestLocalVersionMetadata: undefined }, false],
  ['is optional', { remoteVersionMetadata: offered && { ...offered, isMandatory: false } }, false],
])('when the mandatory update %s', (_, difference, isBlocking) => {
  expect(isUpdateBlocking({ ...found, ...difference })).toBe(isBlocking)
})
