import { HeaderHeightContext } from '@react-navigation/elements'
import { use, useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Tells when a page has been scrolled so far that its text lies under the transparent header. */
export const useIsTextUnderHeader = (hasHero: boolean) => {
  const headerHeight = use(HeaderHeightContext) ?? 0
  const heroHeight = useRef(0)
  const [isTextUnderHeader, setIsTextUnderHeader] = useState(false)

  return {
    isTextUnderHeader,
    /** Of the picture above the text. */
    handleHeroLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      heroHeight.current = nativeEvent.layout.height
    },
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsTextUnderHeader(
        nativeEvent.contentOffset.y > (hasHero ? Math.max(0, heroHeight.current - headerHeight) : 0),
      ),
  }
}
