import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { addValueToDimensionValue } from '@ui/formatting/addValueToDimensionValue'
import type { BoxProps } from '@ui/primitives/Box'
import { SPACES } from '@ui/theme/spaces'

import { FooterContainer } from './FooterContainer'

type FixedFooterProps = { backgroundColor?: BoxProps['backgroundColor']; children: ReactNode }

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
