/*
 * Shows the card that is to pay, with a row below it that leads to adding another one. The card on
 * display comes from the payment method that the parent passes in, while the saved card is read
 * here only to steer the loading state, the failure notice and the note under a checkout without
 * charge. Nothing is chosen here: a press on the row goes straight to the parent.
 */
import { useTranslation } from 'react-i18next'

import { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { CheckoutPaymentMethod } from '@/checkout/core/cart/cartTypes'
import { useCardOnFile } from '@/checkout/core/payment/useCardOnFile'
import { useCheckout } from '@/checkout/core/useCheckout'
import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { useHostContext } from '@/host/context/HostContext'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSectionTitle } from '../page/CheckoutSectionTitle'
import { FailedReads } from '../page/FailedReads'
import { PaymentCardCard } from './PaymentCardCard'

interface CardSelectorProps {
  paymentMethod?: CheckoutPaymentMethod
  /** The host wants a card on file and charges nothing now. */
  isNoCharge?: boolean
  onAddNewCard: () => void
}

/** The card that pays, and the way to another one. */
export function CardSelector({ paymentMethod, isNoCharge = false, onAddNewCard }: CardSelectorProps) {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const stripeAccountId = useCheckout(({ cart }) => cart.hostStripeAccount?.id)
  const isAccountFetching = useCheckout(checkout => checkout.isStripeAccountFetching)
  const { data: cardOnFile, isLoading, isLoadingError } = useCardOnFile({ hostId, stripeAccountId })
  // Only a method of type CARD that also carries cardData is drawn. The 'in' check narrows the
  // union for TypeScript, so that cardData can be read; any other method gives undefined, and then
  // no card is shown.
  const card =
    paymentMethod?.type === PaymentMethodTypes.CARD && 'cardData' in paymentMethod
      ? paymentMethod.cardData
      : undefined

  // Both reads have to end first. While the saved card loads, cardOnFile is still undefined, so
  // without this return the note that a card is required would flash up for members who have one.
  if (isAccountFetching || isLoading) return <CardSelectorSkeleton />
  return (
    <VStack gap={SPACES[8]}>
      <CheckoutSectionTitle>{t('host.checkout.cardSelection.title')}</CheckoutSectionTitle>
      {card ? <PaymentCardCard {...card} isSelected={false} /> : isLoadingError && <FailedReads />}
      <CheckoutRow
        text={t('host.checkout.cardSelection.addCard.label')}
        leftElement={<Icon name={PlavernIcon.CardOutline_20} color={COLORS.primary[500]} />}
        rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" color={COLORS.gray[500]} />}
        onPress={onAddNewCard}
      />
      {isNoCharge && !cardOnFile && (
        <Text variant="caption1" color={COLORS.secondary[500]}>
          {t('host.checkout.cardSelection.payLaterCardRequired')}
        </Text>
      )}
    </VStack>
  )
}

/** As high as a saved card with the row below it. */
function CardSelectorSkeleton() {
  // The bars stand for the title, the card and the row. The middle one takes SPACES[50], the
  // minHeight of PaymentCardCard, so the two have to change together or the page jumps.
  return (
    <VStack gap={SPACES[8]}>
      <Skeleton width={100} height={SPACES[16]} borderRadius={RADIUS_PX.xl} />
      <Skeleton height={SPACES[50]} borderRadius={RADIUS_PX.xl} />
      <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
    </VStack>
  )
}
