import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Box, type BoxProps } from '@ui/primitives/Box'
import { addValueToDimensionValue } from '@ui/styles/px'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { useToastFloor } from '@ui/toast/toastFloor'

interface FixedFooterProps {
  backgroundColor?: BoxProps['backgroundColor']
  children: ReactNode
}

/** The footer of a screen without `Content`, clear of the home indicator. */
export function FixedFooter({ backgroundColor, children }: FixedFooterProps) {
  const { bottom } = useSafeAreaInsets()

  return (
    <FooterContainer
      paddingH={SPACES[24]}
      paddingTop={SPACES[16]}
      paddingBottom={addValueToDimensionValue(SPACES[16], bottom)}
      backgroundColor={backgroundColor}
    >
      {children}
    </FooterContainer>
  )
}

/** What stays at a screen's lower edge while the body scrolls: a hairline above it, and toasts above that. */
export function FooterContainer(props: Omit<BoxProps, 'ref'>) {
  const toastFloor = useToastFloor()

  return <Box borderTopWidth={SPACES[1]} borderColor={COLORS.neutralAlpha[600]} {...props} ref={toastFloor} />
}
