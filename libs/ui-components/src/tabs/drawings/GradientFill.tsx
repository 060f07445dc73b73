/*
 * Gives its children a vertical gradient, clear at the top and 0.3 opaque at the bottom; halfway
 * it is 0.15.
 */
import { useId, type ReactNode } from 'react'
import { Defs, G, LinearGradient, Stop } from 'react-native-svg'

interface GradientFillProps {
  color: string
  /**
   * In the drawing's units, so several shapes share one run of the gradient.
   */
  top: number
  bottom: number
  children: ReactNode
}

/** Paints its shapes with one colour that thickens towards the bottom. */
export function GradientFill({ color, top, bottom, children }: GradientFillProps) {
  // The fill finds its gradient by this id, so each use needs its own.
  const id = useId()
  return (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={12} y1={top} x2={12} y2={bottom}>
          <Stop offset={0} stopColor={color} stopOpacity={0} />
          <Stop offset={1} stopColor={color} />
        </LinearGradient>
      </Defs>
      <G opacity={0.3} fill={`url(#${id})`} fillRule="evenodd">
        {children}
      </G>
    </>
  )
}
