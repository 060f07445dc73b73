/*
 * Draws a single row with masked digits on the left and, when there is one, the expiry date on the
 * right. It only displays: it has no press handler and keeps no state.
 */
import dayjs from 'dayjs'

import { MONTH_YEAR_FORMAT } from '@/api/core/dateFormats'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

interface PaymentCardCardProps {
  last4?: string | null
  /**
   * Null, undefined and an empty string all leave the date out.
   */
  expiresAt?: string | null
  /**
   * True unless told otherwise, so a caller that wants the gray border has to pass false, as
   * CardSelector does.
   */
  isSelected?: boolean
  /** A bank account has fewer digits than a card. */
  isAccount?: boolean
}

/** The card or bank account that pays, by its last digits. */
export function PaymentCardCard({ last4, expiresAt, isSelected = true, isAccount }: PaymentCardCardProps) {
  // A card with last4 '4242' reads '**** **** **** 4242', an account '****4242'. Without last4 the
  // mask stands alone.
  return (
    <HStack
      justifyContent="space-between"
      alignItems="center"
      gap={SPACES[8]}
      minHeight={SPACES[50]}
      paddingH={SPACES[16]}
      paddingV={SPACES[12]}
      style={[styles.card, isSelected && styles.selected]}
    >
      <Text variant="callout">{`${isAccount ? '****' : '**** **** **** '}${last4 ?? ''}`}</Text>
      {!!expiresAt && (
        <Text variant="callout" color={COLORS.secondary[500]}>
          {dayjs(expiresAt).format(MONTH_YEAR_FORMAT)}
        </Text>
      )}
    </HStack>
  )
}

const styles = createStyles({
  card: {
    borderRadius: RADIUS_PX.xl,
    borderWidth: SPACES[1],
    borderColor: COLORS.gray[300],
    backgroundColor: COLORS.white,
  },
  selected: { borderColor: toInk(COLORS.primary[500]) },
})
