import { useTranslation } from 'react-i18next'

import { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { CheckoutPaymentMethod } from '@/checkout/core/cart/cartTypes'
import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSectionTitle } from '../page/CheckoutSectionTitle'
import { PaymentCardCard } from './PaymentCardCard'

interface CardSelectorProps {
  paymentMethod?: CheckoutPaymentMethod
  isLoading?: boolean
  isDisabled?: boolean
  /** The host keeps the card and charges nothing now. */
  isKeptForLater?: boolean
  onAddNewCard: () => void
}

/** The card that pays, and the way to another one. */
export function CardSelector({
  paymentMethod,
  isLoading = false,
  isDisabled = false,
  isKeptForLater = false,
  onAddNewCard,
}: CardSelectorProps) {
  const { t } = useTranslation()
  const card =
    paymentMethod?.type === PaymentMethodTypes.CARD && 'cardData' in paymentMethod
      ? paymentMethod.cardData
      : undefined

  if (isLoading) return <CardSelectorSkeleton />
  return (
    <VStack gap={SPACES[8]}>
      <CheckoutSectionTitle>{t('host.checkout.cardSelection.title')}</CheckoutSectionTitle>
      {card && <PaymentCardCard {...card} isSelected={false} />}
      <CheckoutRow
        text={t('host.checkout.cardSelection.addCard.label')}
        leftElement={<Icon name={PlavernIcon.CardOutline_20} color={COLORS.primary[500]} />}
        rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" color={COLORS.gray[500]} />}
        onPress={isDisabled ? undefined : onAddNewCard}
      />
      {isKeptForLater && (
        <Text variant="caption1" color={COLORS.secondary[500]}>
          {t('host.checkout.cardSelection.payLaterCardRequired')}
        </Text>
      )}
    </VStack>
  )
}

/** As high as a saved card with the row below it. */
function CardSelectorSkeleton() {
  return (
    <VStack gap={SPACES[8]}>
      <Skeleton width={100} height={SPACES[16]} borderRadius={RADIUS_PX.xl} />
      <Skeleton height={SPACES[50]} borderRadius={RADIUS_PX.xl} />
      <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
    </VStack>
  )
}
