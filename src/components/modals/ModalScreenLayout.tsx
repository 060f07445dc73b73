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
  primaryButtonOnPressAction,
  secondaryButtonOnPressAction,
  children,
  ...content
}: ModalScreenLayoutProps) {
  // The second of two quick presses would act on the screen below.
  const pressOnTop = (press?: () => void) =>
    press &&
    (() => {
      if (navigation.isFocused()) press()
    })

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
      <Content
        {...content}
        primaryButtonOnPressAction={pressOnTop(primaryButtonOnPressAction)}
        secondaryButtonOnPressAction={pressOnTop(secondaryButtonOnPressAction)}
        footerPaddingH={paddingH}
        backgroundColor={backgroundColor}
      >
        <VStack paddingH={paddingH}>{children}</VStack>
      </Content>
    </>
  )
}
