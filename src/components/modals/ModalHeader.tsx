import { Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { phoneSystem } from '@/platform/device/device'
import { StatusBar } from '@ui/layout/StatusBar'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'

import { ScreenHeader } from './ScreenHeader'

type GoesBack = { goBack: () => void }

export interface ModalHeaderProps {
  title?: string
  navigation: GoesBack & { isFocused: () => boolean; getParent: () => GoesBack | undefined }
  noBackButton?: boolean
  noCloseButton?: boolean
  /** In place of closing the whole stack of modal screens. */
  onClose?: () => void
  headerBackgroundColor?: string
}

/** The head of a modal screen, with the system's bar above it. */
export function ModalHeader({
  title,
  navigation,
  noBackButton = false,
  noCloseButton = false,
  onClose = () => navigation.getParent()?.goBack(),
  headerBackgroundColor = COLORS.gray[100],
}: ModalHeaderProps) {
  const { top } = useSafeAreaInsets()
  // The second of two quick presses would leave the screen below as well.
  const leaveOnce = (leave: () => void) => () => {
    if (navigation.isFocused()) leave()
  }

  return (
    <>
      <StatusBar style="light" />
      {/* On iOS a modal screen starts below the system's bar. */}
      <Box
        backgroundColor={Platform.OS === 'web' ? headerBackgroundColor : COLORS.black}
        paddingTop={phoneSystem === 'android' ? top : 0}
      >
        <ScreenHeader
          title={title}
          backgroundColor={headerBackgroundColor}
          onBack={noBackButton ? undefined : leaveOnce(navigation.goBack)}
          onClose={noCloseButton ? undefined : leaveOnce(onClose)}
        />
      </Box>
    </>
  )
}
