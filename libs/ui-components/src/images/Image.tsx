/*
 * Shows a picture and puts a Skeleton of the same size in its place while it loads. The Picture
 * stays mounted throughout, because its own events move the load state from INITIAL to LOADING and
 * on to FINISHED or ERROR.
 */
import { useState } from 'react'

import { Picture } from '@ui/platform/Picture'
import type { PictureProps } from '@ui/platform/pictureTypes'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { convertStyle, createStyles } from '@ui/styles/createStyles'
import type { PxText } from '@ui/styles/px'

const ImageLoadState = { INITIAL: 0, LOADING: 1, ERROR: 2, FINISHED: 3 } as const
type ImageLoadState = (typeof ImageLoadState)[keyof typeof ImageLoadState]

export interface ImageProps extends Omit<PictureProps, 'onLoadStart'> {
  /** Width over height, at full width. Without it `width` and `height` count, when both are given. */
  aspectRatio?: number
  width?: PxText | `${number}%`
  height?: PxText | `${number}%`
  borderRadius?: PxText
  hideImageOnError?: boolean
  showSkeleton?: boolean
  /** Forces the loading look. */
  isLoading?: boolean
}

/** A picture with a placeholder of its own shape while it loads. */
export function Image({
  aspectRatio,
  width,
  height,
  borderRadius,
  hideImageOnError = false,
  showSkeleton = true,
  isLoading = false,
  onLoad,
  onError,
  style,
  ...picture
}: ImageProps) {
  const [loadState, setLoadState] = useState<ImageLoadState>(ImageLoadState.INITIAL)

  const isPending = isLoading || loadState === ImageLoadState.LOADING
  // A failed picture stays in the layout unless hideImageOnError is set.
  const isHidden = isPending || (hideImageOnError && loadState === ImageLoadState.ERROR)

  const size = aspectRatio ? { width: '100%' as const, aspectRatio } : { width, height }
  const isSized = aspectRatio || (width && height)
  // Spreading a falsy isSized adds nothing, so a picture with only a width gets neither dimension
  // here and relies on the caller's style.
  const shapeStyle = convertStyle({ ...(isSized && size), borderRadius })

  // Only the first start shows the loading look: a later one, as after a change of source, keeps
  // FINISHED or ERROR and so doesn't bring the skeleton back.
  const handleLoadStart = () =>
    setLoadState(state => (state === ImageLoadState.INITIAL ? ImageLoadState.LOADING : state))

  const handleLoad: PictureProps['onLoad'] = ownSize => {
    onLoad?.(ownSize)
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

/**
 * The absolute position takes a hidden picture out of the layout, leaving the space to the
 * skeleton, and zero opacity lets it go on loading.
 */
const styles = createStyles({
  picture: { overflow: 'hidden' },
  hidden: { opacity: 0, position: 'absolute' },
})
