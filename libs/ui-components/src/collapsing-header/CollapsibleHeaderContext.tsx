import { createContext, use, type ReactNode } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useDerivedValue, useSharedValue, type DerivedValue, type SharedValue } from 'react-native-reanimated'

type ReadableValue = Readonly<SharedValue<number>> | DerivedValue<number>

interface CollapsibleHeader {
  /** Where this header rests, measured from the top. */
  topOffset: ReadableValue
  animatedHeaderHeight: SharedValue<number>
  /** What this header and all above it take at rest. */
  totalAnimatedHeaderHeight: DerivedValue<number>
  handleHeaderLayout: (event: LayoutChangeEvent) => void
  isStickToTop: boolean
  stickToTopOffset: DerivedValue<number>
}

interface CollapsibleHeaderContextProviderProps {
  children?: ReactNode
  /** The total height of the headers above this one. */
  topOffsetValue?: ReadableValue
  shouldStickToTop?: boolean
  /** How far below the top a sticking header stops. */
  shouldStickToTopOffset?: ReadableValue
  /** What the header will measure, as far as that is known: then nothing below it moves once it has been measured. */
  expectedHeight?: number
}

export const CollapsibleHeaderContext = createContext<CollapsibleHeader | undefined>(undefined)

/** One level of the headers that slide away over a list. */
export function CollapsibleHeaderContextProvider({
  children,
  topOffsetValue,
  shouldStickToTop = false,
  shouldStickToTopOffset,
  expectedHeight = 0,
}: CollapsibleHeaderContextProviderProps) {
  const noOffset = useSharedValue(0)
  const topOffset = topOffsetValue ?? noOffset
  const animatedHeaderHeight = useSharedValue(expectedHeight)
  const totalAnimatedHeaderHeight = useDerivedValue(() => animatedHeaderHeight.get() + topOffset.get())
  const stickToTopOffset = useDerivedValue(() => shouldStickToTopOffset?.get() ?? 0)

  const handleHeaderLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout
    // A browser measures a covered screen as nothing: its lists would lose their place.
    if (width > 0) animatedHeaderHeight.set(height)
  }

  return (
    <CollapsibleHeaderContext
      value={{
        topOffset,
        animatedHeaderHeight,
        totalAnimatedHeaderHeight,
        handleHeaderLayout,
        isStickToTop: shouldStickToTop,
        stickToTopOffset,
      }}
    >
      {children}
    </CollapsibleHeaderContext>
  )
}

export const useCollapsibleHeader = () => {
  const context = use(CollapsibleHeaderContext)
  if (!context) {
    throw new Error('useCollapsibleHeader must be used within a CollapsibleHeaderContextProvider')
  }
  return context
}
