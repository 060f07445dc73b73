/*
 * Records a signature as a list of strokes and draws it as SVG paths. While the finger moves, the
 * points live in a shared value that is drawn on the UI thread; when the gesture ends, the stroke
 * goes to the parent through `onSignatureChange`. Finished strokes are kept only in the
 * `signature` prop, so the parent has to hand each change back. Undo, clear and the cross take the
 * same way, and a read-only pad offers none of them.
 */
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { type LayoutRectangle, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { type SharedValue, useAnimatedProps, useSharedValue } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'

import type { HandwrittenSignature, SignaturePoint } from '@/api/records/signature'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { IconButton } from '@ui/buttons/IconButton'
import { shadowMixin } from '@ui/cards/shadowMixin'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ActivatableView } from '@ui/platform/ActivatableView'
import { AnimatedPath } from '@ui/primitives/AnimatedPath'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { adjustSinglePointPath, drawCross, generatePathSvgString } from './signature'

const LARGEST_WIDTH = 480
const LINE = { fill: 'none', stroke: COLORS.black, strokeWidth: 2, strokeLinecap: 'round' } as const

interface HandwrittenSignaturePadProps {
  signature: HandwrittenSignature | null
  onSignatureChange?: (signature: HandwrittenSignature | null) => void
  noBackground?: boolean
  isReadOnly?: boolean
}

/** Where a member signs with a finger or, without seeing or drawing, with a cross, and where such a signature is shown. */
export function HandwrittenSignaturePad({
  signature,
  onSignatureChange,
  noBackground = false,
  isReadOnly = false,
}: HandwrittenSignaturePadProps) {
  const { t } = useTranslation()
  // Holds the stroke being drawn. It is not emptied when the finger lifts, so the line stays
  // visible until the parent returns it as a finished path; the next stroke overwrites it.
  const livePoints = useSharedValue<SignaturePoint[]>([])
  // The last measured size, needed only for the cross. It is a ref, as a new size calls for no
  // render.
  const size = useRef<LayoutRectangle>(undefined)
  const paths = signature?.paths ?? []
  const isEmpty = paths.length === 0

  const drawing = (
    <View style={styles.drawing}>
      <Svg width="100%" height="100%" pointerEvents="none">
        {paths.map((path, index) => (
          <Path key={index} d={generatePathSvgString(path)} {...LINE} />
        ))}
        {!isReadOnly && <LiveStroke points={livePoints} />}
      </Svg>
    </View>
  )
  // All hooks stand above this return, so their order is the same whether or not the pad is
  // read-only.
  if (isReadOnly) return <View style={[styles.pad, !noBackground && styles.card]}>{drawing}</View>

  // Appends to the paths of the latest render. A lone point, as a tap leaves it, first passes
  // through `adjustSinglePointPath`.
  const addStroke = (points: SignaturePoint[]) =>
    onSignatureChange?.({ paths: [...paths, adjustSinglePointPath({ points })] })

  // With no minimum distance even a tap starts a stroke. `onFinalize` also runs after a cancelled
  // gesture, so a line that leaves the pad is kept up to that point.
  const pan = Gesture.Pan()
    .minDistance(0)
    .shouldCancelWhenOutside(true)
    .onBegin(({ x, y }) => {
      livePoints.set([{ x, y }])
    })
    .onUpdate(({ x, y }) => {
      // A new array is set each time, since a change inside the old one would not redraw the live
      // stroke.
      livePoints.set([...livePoints.get(), { x, y }])
    })
    .onFinalize(() => {
      // Gesture callbacks run on the UI thread, while `addStroke` calls React code and so has to
      // be scheduled on the script thread.
      if (livePoints.get().length > 0) scheduleOnRN(addStroke, livePoints.get())
    })

  // Works only on an empty pad that has been measured, so an activation can't replace a signature
  // already there.
  const signWithCross = () => {
    if (isEmpty && size.current) onSignatureChange?.(drawCross(size.current.width, size.current.height))
  }

  // The live points have to go too, or the stroke just removed would still show as the live one.
  // Undo turns [a, b] into [a], and [a] into null: an empty signature is never reported as an
  // empty list.
  const replace = (remaining: typeof paths) => {
    livePoints.set([])
    onSignatureChange?.(remaining.length > 0 ? { paths: remaining } : null)
  }
  const buttonProps = {
    size: ButtonSize.SMALL,
    variant: ButtonVariant.BEZELED,
    schema: 'danger',
    disabled: isEmpty,
  } as const

  // The buttons lie over the drawing but outside its gesture detector, so pressing them does not
  // draw.
  return (
    <View style={[styles.pad, !noBackground && styles.card]}>
      <ActivatableView
        aria-label={`${t('Signature')}, ${isEmpty ? t('Sign with a cross') : t('Signed')}`}
        onActivate={signWithCross}
        onLayout={({ nativeEvent }) => (size.current = nativeEvent.layout)}
        style={styles.drawing}
      >
        <GestureDetector gesture={pan} touchAction="none">
          {drawing}
        </GestureDetector>
      </ActivatableView>
      <View style={styles.buttons}>
        <IconButton
          {...buttonProps}
          icon={PlavernIcon.ArrowUturnLeftOutline_20}
          accessibilityLabel={t('Undo')}
          onPress={() => replace(paths.slice(0, -1))}
        />
        <IconButton
          {...buttonProps}
          icon={PlavernIcon.DeleteOutline_20}
          accessibilityLabel={t('Clear')}
          onPress={() => replace([])}
        />
      </View>
    </View>
  )
}

/** Follows the finger without waiting for the script thread. */
function LiveStroke({ points }: { points: SharedValue<SignaturePoint[]> }) {
  // Reading the shared value inside the worklet makes the path update with each point, without a
  // React render.
  const animatedProps = useAnimatedProps(() => ({ d: generatePathSvgString({ points: points.get() }) }))
  return <AnimatedPath animatedProps={animatedProps} {...LINE} />
}

/**
 * The pad is twice as wide as it is high, at most 480 by 240, and cuts off what would reach beyond
 * its edges.
 */
const styles = createStyles({
  pad: { width: '100%', maxWidth: LARGEST_WIDTH, aspectRatio: 2, alignSelf: 'center', overflow: 'hidden' },
  card: { ...shadowMixin, backgroundColor: COLORS.white, borderRadius: RADIUS_PX.xl },
  drawing: { flex: 1 },
  buttons: {
    position: 'absolute',
    right: SPACES[8],
    bottom: SPACES[8],
    flexDirection: 'row',
    gap: SPACES[8],
  },
})
