/*
 * Renders one lock as a bordered card with its name and a button that calls onPress. A lock with
 * at least one visit type also carries a note that opening it requires a membership payment. The
 * card decides nothing about access.
 */
import { useTranslation } from 'react-i18next'

import type { KisiLock } from '@/api/records/locks'
import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'
import { BorderedCard } from '@ui/cards/BorderedCard'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface LockItemProps {
  lock: KisiLock
  onPress: () => void
}

export function LockItem({ lock, onPress }: LockItemProps) {
  const { t } = useTranslation()
  // The label is used twice, as the visible text and in the accessibility label. There it is
  // joined with the lock's name, because a list of buttons that all read the same couldn't be told
  // apart by a screen reader.
  const openLabel = t('host.locks.openButton.label', { defaultValue: 'Start' })

  // The double negation before visitTypes.length matters: with an empty array a bare 0 would be
  // rendered outside a Text, which React Native rejects.
  return (
    <BorderedCard $withShadow style={styles.card} testID={`lock-item-${lock.id}`}>
      <VStack flex={1} gap={SPACES[4]}>
        <HStack gap={SPACES[8]} alignItems="center">
          <Icon name={PlavernIcon.LocationOutline_20} />
          <Box flex={1}>
            <Text variant="subhead">{lock.name}</Text>
          </Box>
        </HStack>
        {!!lock.visitTypes?.length && (
          <Text variant="caption1" color={COLORS.gray[500]}>
            {t('host.locks.requiresAccessPayment', {
              defaultValue: 'Opening the lock requires membership payment.',
            })}
          </Text>
        )}
      </VStack>
      <Box maxWidth="30%">
        <Button
          size={ButtonSize.MEDIUM_SMALL}
          onPress={onPress}
          accessibilityLabel={`${openLabel}, ${lock.name}`}
          testID={`lock-open-button-${lock.id}`}
        >
          {openLabel}
        </Button>
      </Box>
    </BorderedCard>
  )
}

const styles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACES[16],
    padding: SPACES[16],
  },
})
