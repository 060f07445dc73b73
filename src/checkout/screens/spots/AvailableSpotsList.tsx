/*
 * Lists a room's spots as rows sorted by label, as a choice of one. A press hands the whole pair
 * of spot and label back to the caller, which owns the selection and passes it in again as
 * selectedSpotId.
 */
import { useTranslation } from 'react-i18next'

import type { SpotLabelPair } from '@/checkout/core/cart/cartTypes'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { availableLabelsSort } from './availableLabelsSort'

interface AvailableSpotsListProps {
  pairs: readonly SpotLabelPair[]
  unavailableSpots: readonly number[]
  selectedSpotId?: number
  onSpotLabelPress: (pair: SpotLabelPair) => void
}

/** The room's spots by name. */
export function AvailableSpotsList({
  pairs,
  unavailableSpots,
  selectedSpotId,
  onSpotLabelPress,
}: AvailableSpotsListProps) {
  const { t } = useTranslation()
  // Sorted in a copy because sort works in place and the pairs belong to the caller. Only the
  // label, the second item of each pair, decides the order.
  const sortedPairs = [...pairs].sort(([, label], [, otherLabel]) => availableLabelsSort(label, otherLabel))

  return (
    <TableView
      items={sortedPairs.map(pair => {
        const [spot, label] = pair
        const isUnavailable = unavailableSpots.includes(spot.id)
        const isSelected = spot.id === selectedSpotId
        // An unavailable spot stays in the list with a note but gets no press handler. The note
        // and the tick are independent of each other, so a selected spot that is also unavailable
        // shows both.
        return {
          key: String(spot.id),
          text: label.text,
          role: 'radio',
          'aria-checked': isSelected,
          onPress: isUnavailable ? undefined : () => onSpotLabelPress(pair),
          rightElement: (
            <HStack gap={SPACES[8]} alignItems="center">
              {isUnavailable && (
                <Text variant="callout" color={COLORS.secondary[500]}>
                  {t('host.checkout.spotSelection.itemUnavailable.label')}
                </Text>
              )}
              {isSelected && <Icon name={PlavernIcon.CheckOutline_20} color={COLORS.primary[500]} />}
            </HStack>
          ),
        }
      })}
    />
  )
}
