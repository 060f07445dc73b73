/*
 * Draws the foot of the card: the button by itself, or a row with the accounts booked for, a
 * divider and the button. The button is built first and then placed in one of the two layouts, so
 * its look and behaviour are set in one place.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { AvatarBadge, type AvatarBadgeEntry } from '@ui/badges/AvatarBadge'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { Separator } from '@ui/cards/Separator'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import type { EventCardButton } from './eventCardProps'

interface EventCardActionProps {
  button: EventCardButton
  members?: AvatarBadgeEntry[]
}

/** The card's one button, after the accounts for which there is a booking. */
export function EventCardAction({ button, members = [] }: EventCardActionProps) {
  const { label, onPress, disabled, colorScheme, variant = ButtonVariant.SUBTLE, leadingIcon } = button

  // Missing and empty members come to the same thing here: the button without a row around it.
  const hasMembers = members.length > 0

  // The button stretches in the row alone, where it takes the width that the accounts and the
  // divider leave.
  const action = (
    <Button
      flex={hasMembers ? 1 : undefined}
      size={ButtonSize.MEDIUM}
      bold
      variant={variant}
      schema={colorScheme}
      leadingIcon={leadingIcon}
      disabled={disabled}
      onPress={onPress}
    >
      {label}
    </Button>
  )
  if (!hasMembers) return action
  return (
    <View style={styles.row}>
      <BookedFor members={members} />
      <View style={styles.divider}>
        <Separator vertical />
      </View>
      {action}
    </View>
  )
}

function BookedFor({ members }: { members: AvatarBadgeEntry[] }) {
  const { t } = useTranslation()
  return (
    <View style={styles.members}>
      <Text variant="caption2Caps" color={COLORS.gray[500]}>
        {t('Booked for')}
      </Text>
      <AvatarBadge data={members} style={styles.people} />
    </View>
  )
}

/**
 * The accounts get at most 40% of the row, so many of them can't squeeze out the button. The
 * divider needs a height of its own because the row centres its children and doesn't stretch them.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACES[12] },
  members: { maxWidth: '40%', alignItems: 'center', gap: SPACES[4] },
  people: { maxWidth: '100%' },
  divider: { height: SPACES[24] },
})
