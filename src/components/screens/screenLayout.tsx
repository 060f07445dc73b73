import { type PropsWithChildren, type ReactElement, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ScreenEntrance } from '@/components/screens/ScreenEntrance'
import { FaultBoundary } from '@/components/states/FaultBoundary'
import { LoadFailed } from '@/components/states/LoadFailed'
import { addModalPage } from '@/navigation/modalPages'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'

type ScreenLayoutArgs = {
  children: ReactElement
  route: { key: string }
  options: { headerShown?: boolean; presentation?: string; animation?: string }
  navigation: {
    canGoBack: () => boolean
    goBack: () => void
    getState: () => { type: string; routes: { key: string; state?: object }[] }
  }
}

/** What every navigator puts around its screens: `screenLayout={screenLayout}`. */
export const screenLayout = ({ children, route, options, navigation }: ScreenLayoutArgs) => {
  const { type, routes } = navigation.getState()
  const hasOwnHeader = options.headerShown === false && type === 'stack'
  const isPushed = type === 'stack' && routes[0]?.key !== route.key
  const isModal = isPushed && (options.presentation ?? 'card') !== 'card'
  const inPlace = options.animation === 'none' ? 'place' : undefined

  return (
    <ScreenEntrance from={isPushed ? (isModal ? 'below' : 'side') : inPlace}>
      {isModal && <ModalPage />}
      <ScreenBoundary
        onLeave={hasOwnHeader && navigation.canGoBack() ? navigation.goBack : undefined}
        hasInnerScreens={() =>
          navigation.getState().routes.some(({ key, state }) => key === route.key && Boolean(state))
        }
      >
        {children}
      </ScreenBoundary>
    </ScreenEntrance>
  )
}

/** Marks the screen around it. */
function ModalPage() {
  useEffect(addModalPage, [])
  return null
}

type ScreenBoundaryProps = PropsWithChildren<{
  /** The way out of a failed screen that no header of the stack offers. */
  onLeave?: () => void
  /** Screens within this one have boundaries of their own, and would be left if it were rendered anew. */
  hasInnerScreens?: () => boolean
}>

/** Keeps a screen's fault to that screen, and renders it anew when the member changes the language. */
export function ScreenBoundary({ onLeave, hasInnerScreens, children }: ScreenBoundaryProps) {
  const { i18n } = useTranslation()
  const [rendered, setRendered] = useState({ language: i18n.language, times: 0 })
  if (rendered.language !== i18n.language) {
    setRendered({ language: i18n.language, times: rendered.times + (hasInnerScreens?.() ? 0 : 1) })
  }

  return (
    // The compiler remembers texts by their key and values: it can't see that they depend on the language.
    <FaultBoundary
      key={rendered.times}
      renderFault={onRetry => (
        <ScreenContent safeAreaTop={!!onLeave} backgroundColor={COLORS.white}>
          {onLeave && <ScreenHeader backgroundColor={COLORS.white} onClose={onLeave} />}
          <Box flex={1} justifyContent="center">
            <LoadFailed onRetry={onRetry} />
          </Box>
        </ScreenContent>
      )}
    >
      {children}
    </FaultBoundary>
  )
}
