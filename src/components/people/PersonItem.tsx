import { Avatar, createStyles, HStack, SPACES, Text } from '@ui'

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
        {`${firstName} ${lastName}`}
      </Text>
    </HStack>
  )
}

const styles = createStyles({ name: { flexShrink: 1 } })
