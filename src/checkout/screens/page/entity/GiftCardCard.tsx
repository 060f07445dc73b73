/*
 * Shows the gift card being bought as a single bordered row with its value and its expiry. The
 * card and the custom-value flag come from the checkout state, the expiry period from the host's
 * settings, and nothing is rendered while the cart holds no gift card.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHost } from '@/host/context/useHost'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { IconWithBackground } from '@ui/badges/IconWithBackground'
import { BorderedCard } from '@ui/cards/BorderedCard'
import { GiftCardIcon } from '@ui/icons/semanticIcons'
import { TableViewItem } from '@ui/tables/TableViewItem'

export function GiftCardCard() {
  const { t } = useTranslation()
  const { host } = useHost()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const giftCard = useCheckout(({ cart }) => cart.giftCard)
  const isCustomValue = useCheckout(({ derivedData }) => derivedData.isCustomGiftCardValue)
  if (!giftCard) return null

  const expiresAfterDays = host?.giftCardsCheckoutSettings?.expiresAfterDays
  // The period counts from the card's scheduled date, not from today: scheduled on 1 March with 30
  // days, it expires on 31 March. A missing period and a period of 0 both leave this undefined,
  // and the row then says that the card never expires.
  const expiresAt = expiresAfterDays
    ? dayjs(giftCard.scheduleAt).add(expiresAfterDays, 'day').format(DATE_FORMAT)
    : undefined

  return (
    <BorderedCard $withShadow>
      <TableViewItem
        isTop
        isBottom
        backgroundColor="transparent"
        leftElement={<IconWithBackground name={GiftCardIcon} />}
        text={
          isCustomValue
            ? t('Gift card')
            : t('{{value}} Gift card', { value: formatHostCurrencyValue(giftCard.value) })
        }
        descriptionText={expiresAt ? t('Expires on {{expiresAt}}', { expiresAt }) : t('Never expires')}
      />
    </BorderedCard>
  )
}
