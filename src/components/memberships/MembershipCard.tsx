/*
 * Lays out one membership as a card: title and host beside the status badges, then the usage
 * figure and the end texts, then holders and a button under a separator. The separator and what
 * follows it appear only when there is a button or at least one holder. Whether a button is shown
 * also decides how the card is pressed and announced, so `hasButton` steers the card's own props
 * and the wrapping of the names as well.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { AvatarBadge, type AvatarBadgeEntry } from '@ui/badges/AvatarBadge'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { Pressable } from '@ui/buttons/Pressable'
import { Card, type CardProps } from '@ui/cards/Card'
import { CARD_FULL_SIZE_WIDTH, CARD_HORIZONTAL_SIZE } from '@ui/cards/cardSizes'
import { Separator } from '@ui/cards/Separator'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import type { MembershipContractStatus, MembershipStatus } from './membershipStatus'
import { MembershipContractStatusBadge, MembershipStatusBadge } from './MembershipStatusBadge'

export interface MembershipCardProps extends Pick<CardProps, 'width' | 'marginH' | 'withShadow'> {
  id: number
  title: string
  /** The main figure: credits left, use against the limit, a price. */
  usages?: string | number | null
  usagesDescription?: string
  /**
   * Stands above `endsAtDateString` on the right. Both are shown as given, so the caller
   * translates the text and formats the date.
   */
  endsText?: string
  endsAtDateString?: string
  status?: MembershipStatus
  contractStatus?: MembershipContractStatus
  host?: { name: string; profileImage?: string | null }
  /** The accounts that hold the membership. */
  members?: AvatarBadgeEntry[]
  /** The button shows only with both its text and its action. */
  buttonText?: string
  buttonOnPress?: () => void
  buttonDisabled?: boolean
  cardOnPress?: () => void
  /** Sized for a horizontal row, unless it has a `width`. */
  horizontal?: boolean
}

/** A membership on offer, or one that a member has bought. */
export function MembershipCard({
  id,
  title,
  usages,
  usagesDescription,
  endsText,
  endsAtDateString,
  status,
  contractStatus,
  host,
  members = [],
  buttonText,
  buttonOnPress,
  buttonDisabled,
  cardOnPress,
  width,
  horizontal,
  marginH,
  withShadow,
}: MembershipCardProps) {
  // Applies only without a `width`. In a row the shared horizontal size is used, otherwise the
  // full card width with no growth. A given `width` replaces either one and rules out growth too.
  const size = horizontal ? CARD_HORIZONTAL_SIZE : { flexGrow: 0, width: CARD_FULL_SIZE_WIDTH }
  // No credits left is a figure too.
  const hasUsages = usages !== undefined && usages !== null && usages !== ''
  // Both are needed: 'Buy' without an action gives no button. `Boolean` matters because an empty
  // `buttonText` would otherwise flow into the JSX conditions below as a string instead of false.
  const hasButton = Boolean(buttonOnPress && buttonText)

  // Built once, since the same title and host go either into a `Pressable` or into a plain `View`.
  // The host's avatar entry borrows the membership's `id`, and a null or empty picture becomes
  // undefined.
  const names = (
    <>
      <Text variant="headline" numberOfLines={1}>
        {title}
      </Text>
      {host && (
        <AvatarBadge size="2xs" data={[{ id, imageUri: host.profileImage || undefined, name: host.name }]} />
      )}
    </>
  )

  // With a button inside, the card is marked as a group labelled with the title, and the names
  // become a press target of their own that runs the same `cardOnPress`. Without a button, the
  // card alone carries the press and the names are plain. The size is spread last, after the other
  // layout props.
  return (
    <Card
      onPress={cardOnPress}
      {...(hasButton && { holdsButtons: true, role: 'group', 'aria-label': title })}
      marginH={marginH}
      paddingBottom={SPACES[16]}
      withShadow={withShadow}
      {...(width ? { flexGrow: 0, width } : size)}
    >
      {/* Beside taller cards the button stays at the foot. */}
      <VStack flexGrow={1} gap={SPACES[12]}>
        <HStack justifyContent="space-between" alignItems="center" gap={SPACES[8]}>
          {/* Beside a button the card itself can't be one: its names open it for screen readers and keyboards. */}
          {hasButton && cardOnPress ? (
            <Pressable namedByContent onPress={cardOnPress} style={styles.names}>
              {names}
            </Pressable>
          ) : (
            <View style={styles.names}>{names}</View>
          )}
          <VStack alignSelf="flex-start" alignItems="flex-end" gap={SPACES[4]} marginBottom={SPACES[8]}>
            <MembershipStatusBadge status={status} />
            <MembershipContractStatusBadge status={contractStatus} />
          </VStack>
        </HStack>

        <HStack flexGrow={1} justifyContent="space-between" alignItems="flex-end" gap={SPACES[8]}>
          <VStack flexShrink={1}>
            {hasUsages && (
              <Text variant="subhead" color={COLORS.gray[500]}>
                {usages}
              </Text>
            )}
            {!!usagesDescription && <Caption>{usagesDescription}</Caption>}
          </VStack>
          <VStack flexShrink={1}>
            <Caption textAlign="right">{endsText}</Caption>
            <Caption textAlign="right">{endsAtDateString}</Caption>
          </VStack>
        </HStack>

        {(hasButton || members.length > 0) && (
          <>
            <Separator />
            <HStack gap={SPACES[8]} alignItems="stretch">
              {members.length > 0 && <MembershipHolders members={members} />}
              {hasButton && (
                <Button
                  flex={1}
                  variant={ButtonVariant.SUBTLE}
                  size={ButtonSize.SMALL}
                  disabled={buttonDisabled}
                  onPress={buttonOnPress}
                >
                  {buttonText}
                </Button>
              )}
            </HStack>
          </>
        )}
      </VStack>
    </Card>
  )
}

/**
 * The text is optional because the end texts are passed on unchecked: a missing `endsText` leaves
 * an empty caption, not an absent one.
 */
function Caption({ children, textAlign }: { children?: string; textAlign?: 'right' }) {
  return (
    <Text variant="caption1" color={COLORS.blacks[100]} textAlign={textAlign}>
      {children}
    </Text>
  )
}

/**
 * Shares its row with the button. Both have a flex of 1, so together they split the width evenly,
 * and alone this block takes all of it. The card renders it only for a non-empty `members`.
 */
function MembershipHolders({ members }: { members: AvatarBadgeEntry[] }) {
  const { t } = useTranslation()
  return (
    <Box
      flex={1}
      minHeight={SPACES[36]}
      alignItems="center"
      justifyContent="center"
      borderRadius={RADIUS_PX.xl}
      backgroundColor={COLORS.neutralAlpha[500]}
    >
      <Text variant="caption3Caps" color={COLORS.gray[500]}>
        {t('Active for')}
      </Text>
      <AvatarBadge size="2xs" data={members} paddingH={SPACES[12]} style={styles.holders} />
    </Box>
  )
}

/**
 * Shrinking lets the names give way to the badges beside them, so that a long title is cut to its
 * one line and doesn't push them out. The limit of 100% keeps the avatars within their tinted
 * block.
 */
const styles = createStyles({
  names: { flexShrink: 1, gap: SPACES[2] },
  holders: { maxWidth: '100%' },
})
