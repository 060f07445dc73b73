import { createContext, use, useId, type ReactNode } from 'react'
import {
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'

const NOBODY = ''

interface ScrollSharedValue {
  /** The vertical offset that the lists of this screen reported last. */
  scrollValue: SharedValue<number>
  /** The list that reported it. */
  reporter: SharedValue<string>
  handleResetScroll: () => void
}

export const ScrollSharedValueContext = createContext<ScrollSharedValue | undefined>(undefined)

/** One scroll offset for all lists of a screen, so that its headers follow whichever one scrolls. */
export function ScrollSharedValueContextProvider({ children }: { children?: ReactNode }) {
  const scrollValue = useSharedValue(0)
  const reporter = useSharedValue(NOBODY)

  const handleResetScroll = () => {
    reporter.set(NOBODY)
    scrollValue.set(withTiming(0))
  }

  return (
    <ScrollSharedValueContext value={{ scrollValue, reporter, handleResetScroll }}>
      {children}
    </ScrollSharedValueContext>
  )
}

/** `handleScroll` belongs to one list: each list takes its own from its own call. */
export const useScrollSharedValue = () => {
  const context = use(ScrollSharedValueContext)
  if (!context) throw new Error('useScrollSharedValue must be used within a ScrollSharedValueContext')
  const { scrollValue, reporter, handleResetScroll } = context
  const list = useId()

  const handleScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    // Lists that have just appeared or are hidden report a 0 that means nothing to the header.
    if (y === 0 && reporter.get() !== list) return
    reporter.set(list)
    scrollValue.set(y)
  })

  /** Where the headers rest, or are gliding to. */
  const getRestingOffset = () => (reporter.get() === NOBODY ? 0 : scrollValue.get())

  return { scrollValue, getRestingOffset, handleScroll, handleResetScroll }
}
