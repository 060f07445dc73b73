import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'

import { addPageRules } from './addPageRules'
import type { PictureProps } from './pictureTypes'

addPageRules('.picture{position:absolute;width:100%;height:100%}')

/** A plain picture of the page: expo-image renders three times for each one here and reports no load start. */
export function Picture({
  source,
  contentFit = 'cover',
  alt = '',
  onLoadStart,
  onLoad,
  onError,
  ...view
}: PictureProps) {
  const picture = useRef<HTMLImageElement>(null)
  const [failedAddress, setFailedAddress] = useState<string>()
  // Only tests have numbered pictures here: a browser build gives addresses.
  const address = typeof source === 'string' ? source : typeof source === 'object' ? source?.uri : undefined

  const reportLoadStart = useEffectEvent(() => onLoadStart?.())

  useLayoutEffect(() => {
    // A picture that the browser still holds shows at once.
    if (picture.current?.complete === false) reportLoadStart()
  }, [address])

  const handleError = () => {
    setFailedAddress(address)
    onError?.()
  }

  return (
    <View {...view}>
      {/* A browser marks a failed picture with a torn page. */}
      {address && address !== failedAddress ? (
        <img
          ref={picture}
          src={address}
          alt={alt}
          loading="lazy"
          draggable={false}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad?.({ width, height })
          }
          onError={handleError}
          className="picture"
          style={{ objectFit: contentFit }}
        />
      ) : null}
    </View>
  )
}
