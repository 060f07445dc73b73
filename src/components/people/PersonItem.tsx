/*
 * Draws an avatar with a name on one line, in two sizes, and builds a list of such rows from a
 * member's children. The `small` flag changes the gap, the avatar and the text together, so the
 * proportions hold.
 */
import type { MemberChild } from '@/api/records/children'
import { formatFullName } from '@/components/formatting/formatFullName'
import { Avatar } from '@ui/images/Avatar'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface PersonItemProps {
  pictureUrl?: string | null
  firstName: string
  lastName: string
  textColor?: string
  small?: boolean
}

export function PersonItem({ pictureUrl, firstName, lastName, textColor, small }: PersonItemProps) {
  return (
    <HStack flexShrink={1} alignItems="center" justifyContent="center" gap={small ? SPACES[4] : SPACES[8]}>
      <Avatar sourceUri={pictureUrl} size={small ? 'sm' : 'md'} />
      <Text variant={small ? 'caption2' : 'caption1'} color={textColor} numberOfLines={1} style={styles.name}>
        {formatFullName({ firstName, lastName })}
      </Text>
    </HStack>
  )
}

/** The rows of a choice between accounts. */
export const getPersonItems = ({ persons }: { persons: readonly MemberChild[] }) =>
  persons.map(({ id, firstName, lastName, pictureUrl }) => ({
    key: id,
    // A function rather than an element: the list that shows the row decides the text colour when
    // it renders, and can call it again with another one.
    content: (textColor: string) => (
      <PersonItem firstName={firstName} lastName={lastName} pictureUrl={pictureUrl} textColor={textColor} />
    ),
  }))

/**
 * React Native doesn't shrink items by default; with this a long name is cut off within the row
 * instead of widening it.
 */
const styles = createStyles({ name: { flexShrink: 1 } })
