/*
 * Draws the bottom bar of a checkout page: the price on the left and one of three pay buttons on
 * the right. The rules in footerRules choose the button from the checkout state, and the three
 * share one disabled flag and one press handler. That handler decides whether a press reports
 * missing content, opens the additional step, returns to the main page or pays. The same bar
 * serves both the page that still has a step after it and the one that pays, told apart by
 * hasAdditionalStep.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { kinds } from '@/checkout/core/kinds/kinds'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useIsScreenAtRest } from '@/components/screens/useIsAtRest'
import { Screens } from '@/navigation/screens'
import { PlatformPayButton } from '@/platform/payments/PlatformPayButton'
import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { FooterPrice } from './FooterPrice'
import { getPayAction, getPayButtonKind } from './footerRules'
import { YappyPayButton } from './YappyPayButton'

interface CheckoutFooterProps {
  hasAdditionalStep: boolean
  isContentValid: boolean
  /** What the member agreed to on the page before no longer holds. */
  isMainPageOutdated: boolean
  /** Pressed while something is missing. */
  onError: () => void
}

/** The price, and the one button that ends the page. */
export function CheckoutFooter({
  hasAdditionalStep,
  isContentValid,
  isMainPageOutdated,
  onError,
}: CheckoutFooterProps) {
  const navigation = useNavigation()
  const kind = useCheckout(checkout => getPayButtonKind(checkout, hasAdditionalStep))
  const isReady = useCheckout(
    ({ cart, derivedData, isCheckoutDataReady }) =>
      // Without its value a gift card has no price yet: a press says what is missing.
      isCheckoutDataReady || (derivedData.isCustomGiftCardValue && !cart.giftCard?.value),
  )
  const isBought = useCheckout(({ entityType }) => !kinds[entityType].isBooking)
  const payCart = useCheckout(checkout => checkout.payCart)

  // While the screen is not at rest, the paying button ignores touches without looking disabled. A
  // button that merely leads to the additional step stays pressable.
  const isAtRest = useIsScreenAtRest()

  // The order matters. Missing content is reported before anything else, so neither the next step
  // nor the payment can be reached without it. The outdated check counts only on the page that
  // pays, since a page with a further step has already returned by then. Payment starts only when
  // all three checks have passed.
  const handlePress = () => {
    if (!isContentValid) return onError()
    if (hasAdditionalStep) return navigation.navigate(Screens.HOST_CHECKOUT_ADDITIONAL_SETTINGS)
    if (isMainPageOutdated) return navigation.goBack()
    payCart()
  }
  // Invalid content does not disable the button: the press has to get through for onError to run.
  const button = { isDisabled: !isReady, onPress: handlePress }

  return (
    <HStack gap={SPACES[12]} alignItems="center">
      <FooterPrice />
      <Box flex={1} style={!hasAdditionalStep && !isAtRest && styles.untouchable}>
        {kind === 'default' && (
          <DefaultPayButton {...button} hasAdditionalStep={hasAdditionalStep} isBought={isBought} />
        )}
        {kind === 'platform' && (
          <PlatformPayButton {...button} type={isBought ? 'buy' : 'book'} style={styles.platformButton} />
        )}
        {kind === 'yappy' && <YappyPayButton {...button} />}
      </Box>
    </HStack>
  )
}

interface DefaultPayButtonProps {
  hasAdditionalStep: boolean
  isBought: boolean
  isDisabled: boolean
  onPress: () => void
}

/**
 * Used for plain payments and also whenever an additional step follows, in which case the label is
 * "Continue" whatever the payment type. The verb is put into the other labels, so a free booking
 * reads "Book for free" and a free purchase "Buy for free".
 */
function DefaultPayButton({ hasAdditionalStep, isBought, isDisabled, onPress }: DefaultPayButtonProps) {
  const { t } = useTranslation()
  const action = useCheckout(checkout => getPayAction(checkout, hasAdditionalStep))
  const ctaAction = isBought ? t('Buy') : t('Book')
  const labels = {
    continue: t('Continue'),
    'join-waitlist': t('Join waitlist'),
    'for-free': t('{{ctaAction}} for free', { ctaAction }),
    'pay-later': t('{{ctaAction}} and pay later', { ctaAction }),
    now: t('{{ctaAction}} now', { ctaAction }),
  }

  return (
    <Button
      size={ButtonSize.LARGE}
      bold
      trailingIcon={PlavernIcon.ArrowRightOutline_20}
      disabled={isDisabled}
      onPress={onPress}
      testID="pay-button"
    >
      {labels[action]}
    </Button>
  )
}

/**
 * The untouchable style sits on the box around the button, so it covers all three kinds alike and
 * leaves the price alone.
 */
const styles = createStyles({
  platformButton: { width: '100%', height: SPACES[50], borderRadius: 16 },
  untouchable: { pointerEvents: 'none' },
})
