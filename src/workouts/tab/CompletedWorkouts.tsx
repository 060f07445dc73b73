/*
 * Shows the number of completed workouts on a card that can be pressed. It reads no data:
 * WorkoutsMain passes the count and the handler, and leaves the card out when the count is zero.
 */
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Card } from '@ui/cards/Card'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

export function CompletedWorkouts({
  workoutsCount,
  onPress,
}: {
  /**
   * Goes into the translation as count too, so that the words can follow the number.
   */
  workoutsCount: number
  onPress: () => void
}) {
  const { t } = useHostTranslation()

  return (
    <Card onPress={onPress}>
      <HStack justifyContent="space-between" alignItems="center">
        <VStack>
          <Text variant="headline">{workoutsCount}</Text>
          <Text variant="caption1" color={COLORS.blacks[100]}>
            {t('Workouts completed', { count: workoutsCount, wording: ['workout'] })}
          </Text>
        </VStack>
        <VStack alignItems="flex-end">
          <Icon name={PlavernIcon.DurationOutline_20} />
          <Icon name={PlavernIcon.ArrowRightOutline_20_1} />
        </VStack>
      </HStack>
    </Card>
  )
}
