/*
 * Wraps the payment field with the app's font, colours and height, and passes all other props
 * through.
 */
import { CardField } from '@/platform/payments/CardField'
import type { CardFieldProps } from '@/platform/payments/types'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

/**
 * Border and fill have the same colour, so the outline blends into the field.
 */
const cardStyle: CardFieldProps['cardStyle'] = {
  fontFamily: 'Inter',
  fontSize: 16,
  textColor: COLORS.black,
  placeholderColor: COLORS.gray[500],
  cursorColor: COLORS.gray[500],
  backgroundColor: COLORS.gray[100],
  borderColor: COLORS.gray[100],
  borderWidth: 1,
  borderRadius: 10,
}

/** The payment service's own field, in the look of the app's. */
export function CardInputField(props: CardFieldProps) {
  // The caller's props come last and win. A cardStyle given there replaces this one whole; the two
  // aren't merged.
  return <CardField style={styles.field} cardStyle={cardStyle} {...props} />
}

const styles = createStyles({ field: { height: 50 } })
