/*
 * Draws people as one row: avatars first, then the first person's name and a count of the others.
 * The length of the list picks the form. One entry gives a plain avatar, several give an
 * overlapping stack, and an empty list leaves the row without content. Three entries, for example,
 * show three avatars and the first name followed by "+ 2".
 */
import { Avatar } from '@ui/images/Avatar'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { convertStyle, createStyles } from '@ui/styles/createStyles'
import type { LengthText } from '@ui/styles/px'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import type { AvatarSize } from '@ui/theme/sizes'
import { SPACES } from '@ui/theme/spaces'

export interface AvatarBadgeEntry {
  /**
   * Keys the avatar within a stack. Without it the key is made of position, name and image, so
   * that two equal entries still get different keys.
   */
  id?: number | string
  name: string
  imageUri?: string | null
}

interface AvatarBadgeProps extends Omit<BoxProps, 'children'> {
  data: AvatarBadgeEntry[]
  size?: AvatarSize
  color?: string
  showBackground?: boolean
  /** Of the text. */
  maxWidth?: LengthText
}

/**
 * Spread before the caller's row props, which can therefore replace its colour, padding or radius.
 */
const pill = {
  borderRadius: RADIUS_PX.full,
  backgroundColor: COLORS.info[500],
  paddingV: SPACES[4],
  paddingH: SPACES[8],
}

/** One person, or a stack of people with the first one's name. */
export function AvatarBadge({
  data,
  size = 'xs',
  showBackground = false,
  color = showBackground ? COLORS.white : COLORS.blacks[300],
  maxWidth,
  ...row
}: AvatarBadgeProps) {
  const [first, ...others] = data
  const textLook = { variant: size === 'xs' ? 'caption1' : 'caption2', color } as const

  // In a stack each later avatar moves 12 to the left, under the one before it: the negative
  // zIndex falls with the position, so the first person stays on top.
  return (
    <HStack gap={SPACES[4]} alignItems="center" {...(showBackground && pill)} {...row}>
      {first && others.length === 0 && <Avatar sourceUri={first.imageUri} size={size} />}
      {others.length > 0 && (
        <HStack>
          {data.map(({ id, name, imageUri }, index) => (
            <Box
              key={id ?? `${index}-${name}-${imageUri}`}
              borderRadius={RADIUS_PX.full}
              borderWidth={SPACES['0.5']}
              borderColor={COLORS.white}
              marginLeft={index === 0 ? 0 : -12}
              zIndex={-index}
            >
              <Avatar sourceUri={imageUri} size={size} />
            </Box>
          ))}
        </HStack>
      )}
      {first && (
        <HStack style={[styles.texts, maxWidth !== undefined && convertStyle({ maxWidth })]}>
          <Text {...textLook} numberOfLines={1} style={styles.name}>
            {first.name}
          </Text>
          {/* A long name must not hide that there are others. */}
          {others.length > 0 && <Text {...textLook} style={styles.count}>{` + ${others.length}`}</Text>}
        </HStack>
      )}
    </HStack>
  )
}

/**
 * When maxWidth or the row gets tight, the name is the part that shrinks; the count keeps its
 * width.
 */
const styles = createStyles({
  texts: { flexShrink: 1 },
  name: { flexShrink: 1 },
  count: { flexShrink: 0 },
})
