/*
 * Renders a row that opens the top-up screen, or nothing where paying in more credits makes no
 * sense. Host flags, the member's link to the host and the cart's payment account decide whether
 * it shows; the credits state then decides whether it names an amount. The label and the
 * navigation params use the same number, so the screen opens with what the row promised.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { BoughtMembershipMoneyCreditsType } from '@/api/enumerations/wire'
import { useCheckout } from '@/checkout/core/useCheckout'
import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { useHost } from '@/host/context/useHost'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Screens } from '@/navigation/screens'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { COLORS } from '@ui/theme/colors'

/** Leads to more money credits, as many as are missing. */
export function TopUpRow() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { isMemberFollowingHost } = useHost()
  const { enableHideStripe, enableNonTaxableMoneyCredits } = useHostFeatureFlags()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // The account counts only while no fetch of it is under way, so the row stays away until that
  // has ended.
  const hasPaymentAccount = useCheckout(
    ({ cart, isStripeAccountFetching }) => !!cart.hostStripeAccount && !isStripeAccountFetching,
  )
  const { selectedCredits, totalPriceInCredits } = useCheckout(({ derivedData }) => derivedData)
  const areCreditsEnough = useCheckout(({ membershipState }) => membershipState.areCreditsEnough)
  const isPromotionalChosen = useCheckout(({ membershipState }) =>
    membershipState.boughtMemberships.some(
      ({ moneyCreditsType }) => moneyCreditsType === BoughtMembershipMoneyCreditsType.PROMOTIONAL,
    ),
  )

  // What is paid in is real money: it can't pay together with promotional credits.
  const isUseless = isPromotionalChosen && enableNonTaxableMoneyCredits
  // This stands below the hooks because React needs them called in the same order on every render.
  if (!hasPaymentAccount || enableHideStripe || !isMemberFollowingHost || isUseless) return null

  // Rounded up so that the top-up closes the gap: a total of 25.5 with 10 selected lacks 15.5 and
  // asks for 16. Undefined when the credits are enough, which gives the plain label and no
  // prefilled amount.
  const missing = areCreditsEnough ? undefined : Math.ceil(totalPriceInCredits - selectedCredits)

  return (
    <CheckoutRow
      text={
        missing
          ? t('Add {{amount}} in credits', { amount: formatHostCurrencyValue(missing), count: missing })
          : t('Add credits')
      }
      leftElement={<Icon name={PlavernIcon.MoneyCreditsOutline_20} color={COLORS.primary[500]} />}
      rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" color={COLORS.gray[500]} />}
      onPress={() => navigation.navigate(Screens.HOST_CHECKOUT_TOP_UP_CREDITS, { prefillAmount: missing })}
    />
  )
}
