/*
 * Draws a pressable card for an appointment board, with its title at the top and an arrow at the
 * bottom right.
 */
import { Card } from '@ui/cards/Card'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'

/**
 * Shared with the loading skeleton of the list, so both have the same height.
 */
export const BOARD_CARD_HEIGHT = '118px'

interface BoardCardProps {
  title: string
  onPress: () => void
}

export function BoardCard({ title, onPress }: BoardCardProps) {
  return (
    <Card height={BOARD_CARD_HEIGHT} justifyContent="space-between" onPress={onPress}>
      <Text variant="headline" numberOfLines={2}>
        {title}
      </Text>
      <Icon name={PlavernIcon.ArrowRightOutline_20_1} style={styles.arrow} />
    </Card>
  )
}

const styles = createStyles({ arrow: { alignSelf: 'flex-end' } })
