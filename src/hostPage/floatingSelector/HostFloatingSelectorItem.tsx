/*
 * Lays out an icon beside one line of text, the shared look of the labels in the floating
 * selector.
 */
import { Icon, type IconName } from '@ui/icons/Icon'
import { HStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * Also limits the badge of chosen children. Icon, gap and text together must stay narrower than
 * the 300 of the chooser's inner room, or the content is measured too small.
 */
export const CHOOSER_TEXT_WIDTH = 150

export function HostFloatingSelectorItem({ label, icon }: { label: string; icon: IconName }) {
  return (
    <HStack gap={SPACES[8]} alignItems="center">
      <Icon name={icon} color={COLORS.gray[100]} />
      <Text
        variant="footnote"
        color={COLORS.gray[100]}
        numberOfLines={1}
        style={{ maxWidth: CHOOSER_TEXT_WIDTH }}
      >
        {label}
      </Text>
    </HStack>
  )
}
