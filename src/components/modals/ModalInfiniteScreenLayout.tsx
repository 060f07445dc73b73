/*
 * Frames a body between a modal header and an optional footer. It adds no scroll view, the body
 * just gets the height left over. The header's props are picked out by name, and the remaining
 * ones go to the body's box.
 */
import type { ReactNode } from 'react'

import { FixedFooter } from '@ui/layout/FixedFooter'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { SPACES } from '@ui/theme/spaces'

import { ModalHeader, type ModalHeaderProps } from './ModalHeader'

interface ModalInfiniteScreenLayoutProps extends ModalHeaderProps, BoxProps {
  footerContent?: ReactNode
}

/** A modal list: header, a body that scrolls itself, a footer. */
export function ModalInfiniteScreenLayout({
  title,
  navigation,
  noBackButton,
  noCloseButton,
  onClose,
  headerBackgroundColor,
  backgroundColor,
  footerContent,
  children,
  ...body
}: ModalInfiniteScreenLayoutProps) {
  // `body` is spread after the defaults, so a caller can replace the side margins or the flex.
  return (
    <Box flex={1} backgroundColor={backgroundColor}>
      <ModalHeader
        title={title}
        navigation={navigation}
        noBackButton={noBackButton}
        noCloseButton={noCloseButton}
        onClose={onClose}
        headerBackgroundColor={headerBackgroundColor}
      />
      <Box marginH={SPACES[24]} flex={1} {...body}>
        {children}
      </Box>
      {footerContent && <FixedFooter backgroundColor={backgroundColor}>{footerContent}</FixedFooter>}
    </Box>
  )
}
