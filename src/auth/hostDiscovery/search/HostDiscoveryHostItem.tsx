/*
 * Draws one host as a selectable row, and a placeholder of the same shape for the time of loading.
 * The row keeps no state: isSelected comes in from outside, and a press reports the host's id
 * back. Both components share one row style, so a change of padding, gap or border reaches the two
 * together.
 */
import { View } from 'react-native'

import { haptics } from '@/platform/haptics/haptics'
import { BounceInButton } from '@ui/buttons/BounceInButton'
import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { BookmarkFilledIcon, BookmarkOutlineIcon } from '@ui/icons/semanticIcons'
import { Avatar } from '@ui/images/Avatar'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface HostDiscoveryHostItemProps {
  id: number
  name: string
  profileImage?: string | null
  location?: string
  distance?: string
  isSelected: boolean
  /**
   * Takes the id, so that a list can give the same function to its rows.
   */
  onPress: (hostId: number) => void
}

export function HostDiscoveryHostItem({
  id,
  name,
  profileImage,
  location,
  distance,
  isSelected,
  onPress,
}: HostDiscoveryHostItemProps) {
  // Gives the light haptic feedback first, then reports the press.
  const handlePress = () => {
    haptics.impactLight()
    onPress(id)
  }

  // The row is announced as a single checkbox with the host's name. The bookmark repeats that
  // state for the eye, so it is hidden from screen readers and the tab order.
  return (
    <Pressable
      onPress={handlePress}
      style={styles.row}
      role="checkbox"
      aria-label={name}
      aria-checked={isSelected}
    >
      <Avatar size="xl" sourceUri={profileImage} />
      <VStack flex={1} gap={SPACES[2]}>
        <Text variant="subhead">{name}</Text>
        {!!location && <Detail text={location} />}
        {!!distance && <Detail text={distance} />}
      </VStack>
      <BounceInButton onPressIn={() => onPress(id)} tabIndex={-1} aria-hidden>
        <Icon name={isSelected ? BookmarkFilledIcon : BookmarkOutlineIcon} size="lg" colorSchema="gray" />
      </BounceInButton>
    </Pressable>
  )
}

/**
 * Keeps a long address on one line and cuts it at the end, so that it can't make the row taller.
 */
function Detail({ text }: { text: string }) {
  return (
    <Text variant="caption1" color={COLORS.secondary[500]} numberOfLines={1} ellipsizeMode="tail">
      {text}
    </Text>
  )
}

/**
 * The placeholder has no text to give it a height, so it is fixed here.
 */
const HEIGHT = 86
const PICTURE_SIZE = 48

export function HostDiscoveryHostItemSkeleton() {
  return (
    <View style={[styles.row, { height: HEIGHT }]}>
      <Skeleton width={PICTURE_SIZE} height={PICTURE_SIZE} borderRadius={RADIUS_PX.full} />
      <VStack width="60%" gap={SPACES[8]}>
        <Skeleton width="60%" height={SPACES[14]} borderRadius={RADIUS_PX.sm} />
        <Skeleton width="100%" height={SPACES[12]} borderRadius={RADIUS_PX.sm} />
      </VStack>
    </View>
  )
}

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has loaded.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACES[12],
    padding: SPACES[16],
    borderWidth: SPACES[1],
    borderColor: COLORS.neutralAlpha[600],
    borderRadius: RADIUS_PX['2xl'],
    backgroundColor: COLORS.white,
  },
})
