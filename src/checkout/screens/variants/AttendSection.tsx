/*
 * Offers two tiles, online and in person, and marks the one that equals the cart's
 * `attendanceOption`. The tiles hold no state: a tap only passes the option to `selectAttendance`,
 * and the mark moves when the cart's value changes. While the entity is being fetched, two
 * skeletons take their place.
 */
import { useTranslation } from 'react-i18next'

import { AttendanceOptions } from '@/api/enumerations/entities'
import { useCheckout } from '@/checkout/core/useCheckout'
import { ScalePressable } from '@ui/buttons/ScalePressable'
import { SelectableContainer, SelectionState } from '@ui/cards/SelectableContainer'
import { Icon, type IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** A hybrid session: at the host, or from anywhere. */
export function AttendSection() {
  const { t } = useTranslation()
  const isEntityFetching = useCheckout(checkout => checkout.isEntityFetching)
  // If it equals neither option, neither tile is marked.
  const attendance = useCheckout(({ cart }) => cart.attendanceOption)
  const selectAttendance = useCheckout(checkout => checkout.selectAttendance)

  // The skeletons have the tiles' gap, minimum height and corner radius, so that the page hardly
  // shifts when the tiles arrive.
  if (isEntityFetching) {
    return (
      <HStack gap={SPACES[8]}>
        <Skeleton flex={1} height={SPACES[72]} borderRadius={RADIUS_PX['2xl']} />
        <Skeleton flex={1} height={SPACES[72]} borderRadius={RADIUS_PX['2xl']} />
      </HStack>
    )
  }

  // A plain function that returns a `Tile`. As a component declared in here it would be a new type
  // on each render, and React would mount both tiles afresh every time.
  const renderTile = (option: AttendanceOptions, label: string, icon: IconName) => (
    <Tile
      label={label}
      icon={icon}
      isSelected={attendance === option}
      onPress={() => selectAttendance(option)}
    />
  )
  return (
    <HStack gap={SPACES[8]}>
      {renderTile(
        AttendanceOptions.ONLINE,
        t('host.checkout.attendanceOptions.online'),
        PlavernIcon.LivestremOutline_20,
      )}
      {renderTile(
        AttendanceOptions.IN_PERSON,
        t('host.checkout.attendanceOptions.inPerson'),
        PlavernIcon.UserCircleOutline_20,
      )}
    </HStack>
  )
}

interface TileProps {
  label: string
  icon: IconName
  /**
   * Sets both the look and `aria-checked`, so screen readers are told what the eye sees.
   */
  isSelected: boolean
  onPress: () => void
}

/**
 * Works as a radio button: a press on the marked tile reports the same option again and doesn't
 * clear it.
 */
function Tile({ label, icon, isSelected, onPress }: TileProps) {
  return (
    <ScalePressable role="radio" aria-checked={isSelected} onPress={onPress} style={styles.tile}>
      <SelectableContainer
        $state={isSelected ? SelectionState.Selected : SelectionState.Unselected}
        flexGrow={1}
        minHeight={SPACES[72]}
        justifyContent="center"
        gap={SPACES[8]}
        padding={SPACES[12]}
        borderRadius={RADIUS_PX['2xl']}
      >
        <Icon name={icon} color={COLORS.gray[500]} />
        <Text variant="footnoteBold">{label}</Text>
      </SelectableContainer>
    </ScalePressable>
  )
}

/**
 * Gives both tiles the same width, however long their labels are.
 */
const styles = createStyles({ tile: { flex: 1 } })
