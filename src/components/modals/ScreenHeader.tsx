/*
 * Draws a title between an optional back button and an optional close button. The close action
 * comes from `onClose` or, failing that, from the context of the surrounding sheet. A side without
 * an action keeps its place as an empty box.
 */
import { use } from 'react'
import { useTranslation } from 'react-i18next'

import { LeaveSheetContext } from '@/components/sheets/leaveSheet'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface ScreenHeaderProps {
  title?: string
  backgroundColor?: string
  onBack?: () => void
  /** In a sheet that the member may leave the header closes it by itself. */
  onClose?: () => void
  /**
   * Shown as given, in place of the translated default.
   */
  closeTitle?: string
  /**
   * Also names the close button: `filters` gives `filters-close-button`. Without it the button has
   * none either.
   */
  testID?: string
}

// Both sides are as wide, so that the title stays in the middle whatever stands beside it. An empty one
// makes room before a long title wraps.
const SIDE_WIDTH = '22%'
/**
 * Only a minimum, so a long `closeTitle` can widen its side beyond 22%.
 */
const buttonSide = { minWidth: SIDE_WIDTH } as const
/**
 * Against the title's shrink factor of 1, a factor of 1e6 makes the empty side give up practically
 * all the missing width first. If a title is 30 too wide, nearly all of that comes from the empty
 * side, and the title starts to wrap only once that side is used up.
 */
const emptySide = { width: SIDE_WIDTH, flexShrink: 1e6 } as const

/** The head of a modal screen or a sheet. */
export function ScreenHeader({
  title,
  backgroundColor = COLORS.gray[100],
  onBack,
  onClose: closeScreen,
  closeTitle,
  testID,
}: ScreenHeaderProps) {
  const { t } = useTranslation()
  const leaveSheet = use(LeaveSheetContext)
  // The screen's own handler wins over the sheet's. With neither, the right side is empty.
  const onClose = closeScreen ?? leaveSheet

  return (
    <HStack
      justifyContent="space-between"
      alignItems="center"
      gap={SPACES[8]}
      backgroundColor={backgroundColor}
      minHeight={SPACES[66]}
      paddingTop={SPACES[12]}
      paddingBottom={SPACES[4]}
      paddingH={SPACES[16]}
      style={styles.topCorners}
      testID={testID}
    >
      <Box {...(onBack ? buttonSide : emptySide)} alignItems="flex-start">
        {onBack && (
          <Button
            size={ButtonSize.LARGE}
            variant={ButtonVariant.LINK}
            leadingIcon={PlavernIcon.ChevronLeftOutline_20}
            onPress={onBack}
            accessibilityLabel={t('Back')}
          />
        )}
      </Box>
      <Box flexShrink={1}>
        {!!title && (
          <Text variant="bodyBold" textAlign="center" role="heading">
            {title}
          </Text>
        )}
      </Box>
      <Box {...(onClose ? buttonSide : emptySide)} alignItems="flex-end">
        {onClose && (
          <Button
            size={ButtonSize.LARGE}
            variant={ButtonVariant.LINK}
            onPress={onClose}
            testID={testID && `${testID}-close-button`}
          >
            {closeTitle ?? t('screen.header.close', { defaultValue: 'Close' })}
          </Button>
        )}
      </Box>
    </HStack>
  )
}

const styles = createStyles({
  topCorners: { borderTopLeftRadius: RADIUS_PX.xl, borderTopRightRadius: RADIUS_PX.xl },
})
