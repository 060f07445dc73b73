/*
 * Shows the name of an earlier payment and, if there are any, its details. It needs nothing from
 * the checkout state, so it can describe a payment for something other than what is in the cart
 * now.
 */
import type { PaymentInDoubt } from '@/api/clients/paymentsInDoubt'
import { BorderedCard } from '@ui/cards/BorderedCard'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** A payment from before, of which only the words are left. */
export function EarlierPaymentCard({ name, details }: Pick<PaymentInDoubt, 'name' | 'details'>) {
  return (
    <BorderedCard $withShadow style={styles.card}>
      <VStack gap={SPACES[4]} padding={SPACES[16]}>
        <Text variant="headline">{name}</Text>
        {!!details && (
          <Text variant="footnote" color={COLORS.secondary[500]}>
            {details}
          </Text>
        )}
      </VStack>
    </BorderedCard>
  )
}

/**
 * Lets the card fill the width although its parent in the payment cover centres what it holds.
 */
const styles = createStyles({ card: { alignSelf: 'stretch' } })
