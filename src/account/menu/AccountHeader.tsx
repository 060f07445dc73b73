/*
 * Shows the signed-in user's picture, name and email as one pressable card.
 */
import { useAuth } from '@/api/auth/AuthContext'
import { Pressable } from '@ui/buttons/Pressable'
import { Avatar } from '@ui/images/Avatar'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * Where a press leads is up to the parent, so the card needs no navigation of its own.
 */
export function AccountHeader({ onPress }: { onPress: () => void }) {
  // Read straight from the auth context, which must therefore hold a user whenever this is
  // rendered.
  const { pictureUrl, firstName, lastName, email } = useAuth().user

  return (
    <Pressable namedByContent onPress={onPress} style={styles.card}>
      <Avatar size="xl" sourceUri={pictureUrl} />
      <VStack flexShrink={1} gap={SPACES[2]}>
        <Text variant="callout" role="heading">{`${firstName} ${lastName}`}</Text>
        <Text variant="footnote" color={COLORS.blacks[100]} numberOfLines={1}>
          {email}
        </Text>
      </VStack>
    </Pressable>
  )
}

/**
 * The row layout puts the avatar beside the texts, whose column may shrink so that long ones stay
 * inside the card.
 */
const styles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACES[16],
    paddingHorizontal: SPACES[16],
    paddingVertical: SPACES[12],
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.white,
  },
})
