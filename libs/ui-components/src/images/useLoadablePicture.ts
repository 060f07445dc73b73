import { useState } from 'react'

import type { PictureSource } from '@ui/platform/pictureTypes'

/** Has no source once the picture couldn't be loaded: what stands in for a missing one then shows. */
export const useLoadablePicture = <Source extends PictureSource>(source: Source | undefined) => {
  const address = typeof source === 'object' ? source?.uri : source
  const [failedAddress, setFailedAddress] = useState<typeof address>()

  return {
    source: address && address !== failedAddress ? source : undefined,
    onError: () => setFailedAddress(address),
  }
}
