import { Content, type ContentProps } from '@ui/layout/Content'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ModalHeader, type ModalHeaderProps } from './ModalHeader'

interface ModalScreenLayoutProps extends ModalHeaderProps, Omit<ContentProps, 'footerPaddingH'> {
  /** Left and right of the body and of the footer. */
  paddingH?: ContentProps['footerPaddingH']
}

/** A modal form or selection: header, scrolling body, footer buttons. */
export function ModalScreenLayout({
  title,
  navigation,
  noBackButton,
  noCloseButton,
  onClose,
  headerBackgroundColor,
  paddingH = SPACES[24],
  backgroundColor = COLORS.gray[100],
  children,
  ...content
}: ModalScreenLayoutProps) {
  return (
    <>
      <ModalHeader
        title={title}
        navigation={navigation}
        noBackButton={noBackButton}
        noCloseButton={noCloseButton}
        onClose={onClose}
        headerBackgroundColor={headerBackgroundColor}
      />
      <Content {...content} footerPaddingH={paddingH} backgroundColor={backgroundColor}>
        <VStack paddingH={paddingH}>{children}</VStack>
      </Content>
    </>
  )
}
