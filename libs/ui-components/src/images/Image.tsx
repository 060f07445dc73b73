import { useState } from 'react'

import { Picture } from '@ui/platform/Picture'
import type { PictureProps } from '@ui/platform/pictureTypes'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { convertStyle, createStyles } from '@ui/styles/createStyles'
import type { PxText } from '@ui/styles/px'

const ImageLoadState = { INITIAL: 0, LOADING: 1, ERROR: 2, FINISHED: 3 } as const
type ImageLoadState = (typeof ImageLoadState)[keyof typeof ImageLoadState]

export interface ImageProps extends Omit<PictureProps, 'onLoadStart' | 'onLoad'> {
  /**
   * Width over height, at full width; "own" for the picture's. Without it `width` and `height` count, when both
   * are given.
   */
  aspectRatio?: number | 'own'
  width?: PxText | `${number}%`
  height?: PxText | `${number}%`
  borderRadius?: PxText
  hideImageOnError?: boolean
  showSkeleton?: boolean
  /** Forces the loading look. */
  isLoading?: boolean
}

/** Holds the place of a picture whose own ratio isn't known yet. */
const USUAL_RATIO = 4 / 3

/** A picture with a placeholder of its own shape while it loads. */
export function Image({
  aspectRatio,
  width,
  height,
  borderRadius,
  hideImageOnError = false,
  showSkeleton = true,
  isLoading = false,
  onError,
  style,
  ...picture
}: ImageProps) {
  const [loadState, setLoadState] = useState<ImageLoadState>(ImageLoadState.INITIAL)

  const [ownRatio, setOwnRatio] = useState(USUAL_RATIO)

  const isPending = isLoading || loadState === ImageLoadState.LOADING
  const isHidden = isPending || (hideImageOnError && loadState === ImageLoadState.ERROR)

  const ratio = aspectRatio === 'own' ? ownRatio : aspectRatio
  const size = ratio ? { width: '100%' as const, aspectRatio: ratio } : { width, height }
  const isSized = ratio || (width && height)
  const shapeStyle = convertStyle({ ...(isSized && size), borderRadius })

  const handleLoadStart = () =>
    setLoadState(state => (state === ImageLoadState.INITIAL ? ImageLoadState.LOADING : state))

  const handleLoad = (picture: { width: number; height: number }) => {
    if (picture.width && picture.height) setOwnRatio(picture.width / picture.height)
    setLoadState(ImageLoadState.FINISHED)
  }

  const handleError = () => {
    onError?.()
    setLoadState(ImageLoadState.ERROR)
  }

  return (
    <>
      <Picture
        contentFit="cover"
        {...picture}
        style={[styles.picture, shapeStyle, style, isHidden && styles.hidden]}
        onLoadStart={handleLoadStart}
        onLoad={handleLoad}
        onError={handleError}
      />
      {isPending && showSkeleton && <Skeleton height={undefined} {...size} borderRadius={borderRadius} />}
    </>
  )
}

const styles = createStyles({
  picture: { overflow: 'hidden' },
  hidden: { opacity: 0, position: 'absolute' },
})
