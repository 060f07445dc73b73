/*
 * Takes an amount and a card and has useTopUp make the payment, while the checkout below stays as
 * it is. The stage from useTopUp decides what is drawn: the form when there is none, PaymentCover
 * during and after an attempt, and at 'paid' the screen goes back. The amount lives in the form as
 * text; readAmount makes a number of it, and getAmountError judges that number for both the
 * button's label and the field's rule.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { FormProvider, useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { useCardOnFile } from '@/checkout/core/payment/useCardOnFile'
import { toCardMethod } from '@/checkout/core/payment/pickPayment'
import { useCheckout } from '@/checkout/core/useCheckout'
import { readAmount } from '@/components/formatting/readAmount'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { useIsScreenAtRest } from '@/components/screens/useIsAtRest'
import { useHost } from '@/host/context/useHost'
import { getCurrencySymbol } from '@/host/currency/getCurrencySymbol'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { formatNumber } from '@/i18n/formatNumber'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { NumberInputField } from '@ui/form/NumberInputField'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

import { CheckoutSectionTitle } from '@/checkout/screens/page/CheckoutSectionTitle'
import { PaymentCover } from '@/checkout/screens/page/PaymentCover'
import { formatFullName } from '@/components/formatting/formatFullName'
import { CardSelector } from '../CardSelector'
import { useTopUp } from './useTopUp'

/** Adds money credits by card, in the middle of a checkout that they are to pay. */
export function TopUpCredits() {
  const { t, i18n } = useTranslation()
  const navigation = useNavigation()
  const { prefillAmount, paymentMethod: newCard } = useScreenParams(Screens.HOST_CHECKOUT_TOP_UP_CREDITS)
  const { host, hostId } = useHost()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const { showToast } = useToast()
  const stripeAccountId = useCheckout(({ cart }) => cart.hostStripeAccount?.id)
  const { data: cardOnFile } = useCardOnFile({ hostId, stripeAccountId })
  // A card just added arrives in the screen's params and goes before the saved one. With neither,
  // card is undefined and the button stays disabled.
  const card = newCard ?? (cardOnFile ? toCardMethod(cardOnFile) : undefined)
  const { stage, earlierTopUp, topUp, tryAgain, forget } = useTopUp({
    onAdded: addedAmount =>
      showToast({
        text: t('{{formattedAmount}} in credits successfully added!', {
          formattedAmount: formatHostCurrencyValue(addedAmount),
          count: addedAmount,
        }),
      }),
  })
  const isAtRest = useIsScreenAtRest()
  // An effect event, so that the effect below depends on stage alone. With navigation as a
  // dependency, a new navigation object during 'paid' could go back a second time.
  const leave = useEffectEvent(() => navigation.goBack())
  useEffect(() => {
    if (stage === 'paid') leave()
  }, [stage])

  // The field holds text, so the amount to start with is formatted first; a missing one or 0
  // leaves it empty. Default values are taken once, so coming back with a new card doesn't
  // overwrite what was typed.
  const form = useForm({ defaultValues: { amount: prefillAmount ? formatNumber(prefillAmount) : '' } })
  // Follows every keystroke for the button's label. Text that can't be read counts as 0, which
  // getAmountError refuses, so the button then says just 'Add'.
  const amount = readAmount(useWatch({ control: form.control, name: 'amount' }), host?.currency) ?? 0
  const currencySymbol = getCurrencySymbol(i18n.language, host?.currency)
  const amountTitle = t('Amount to add ({{currencySymbol}})', { currencySymbol })

  // Runs only after the field's rules have passed. The amount is read again from the submitted
  // values; without a card or a readable amount above zero nothing is paid.
  const handleValues = (values: { amount: string }) => {
    const paidAmount = readAmount(values.amount, host?.currency)
    if (card && paidAmount) topUp({ amount: paidAmount, card })
  }

  // Has to stay below all the hooks, which must run in the same order on each render. The form's
  // state belongs to this component, so the typed amount is still there when forget leads back
  // from the cover.
  if (stage !== undefined && stage !== 'paid') {
    return (
      <PaymentCover
        title={t('Add credits')}
        stage={stage}
        earlierPayment={earlierTopUp}
        runningText={t('host.checkout.loading.purchase.text')}
        onTryAgain={tryAgain}
        onContinue={forget}
      />
    )
  }
  // Touches are let through only once the screen is at rest, so a press during a transition can't
  // submit the form.
  return (
    <Box flex={1} pointerEvents={isAtRest ? 'auto' : 'none'}>
      <ModalScreenLayout
        title={t('Add credits')}
        navigation={navigation}
        backgroundColor={COLORS.white}
        headerBackgroundColor={COLORS.white}
        primaryButtonLabel={
          getAmountError(amount)
            ? t('Add')
            : t('Add {{formattedAmount}}', {
                formattedAmount: formatHostCurrencyValue(amount),
                count: amount,
              })
        }
        primaryButtonDisabled={!card}
        primaryButtonOnPressAction={() => void form.handleSubmit(handleValues)()}
      >
        <VStack gap={SPACES[24]} paddingTop={SPACES[16]}>
          <VStack gap={SPACES[8]}>
            <CheckoutSectionTitle>{amountTitle}</CheckoutSectionTitle>
            <FormProvider {...form}>
              <NumberInputField
                name="amount"
                invalidInputErrorMessage={t('Enter a valid amount')}
                rules={{
                  required: { value: true, message: t('Enter an amount to add') },
                  // The rule returns true for a good amount and the translated message for a bad
                  // one, as react-hook-form expects.
                  validate: (text: string) => {
                    const error = getAmountError(readAmount(text, host?.currency) ?? 0)
                    return error ? t(error) : true
                  },
                }}
                InputRightElement={
                  <Box paddingRight={SPACES[12]}>
                    <Text color={COLORS.secondary[500]}>{currencySymbol}</Text>
                  </Box>
                }
                nativeInputProps={{ autoFocus: true, accessibilityLabel: amountTitle }}
              />
            </FormProvider>
            <CreditsNote />
          </VStack>
          <CardSelector
            paymentMethod={card}
            onAddNewCard={() => navigation.navigate(Screens.HOST_CHECKOUT_TOP_UP_NEW_CARD_CREATION)}
          />
        </VStack>
      </ModalScreenLayout>
    </Box>
  )
}

/** Who gets the credits. */
function CreditsNote() {
  const { t } = useTranslation()
  const { user } = useAuth()
  // No account in the cart, or the user's own, means that the credits are for the user; any other
  // account is named in the text.
  const account = useCheckout(({ cart }) => cart.memberAccount)

  return (
    <Text variant="footnote" color={COLORS.secondary[500]}>
      {!account || account.id === user.memberId
        ? t('The money you add will immediately become available as credits for you to use.')
        : t('The money you add will immediately become available as credits for {{memberName}} to use.', {
            memberName: formatFullName(account),
          })}
    </Text>
  )
}

/**
 * The highest amount for one top-up, itself still allowed: 1,000,000 passes and 1,000,001 doesn't.
 */
const MOST = 1_000_000

/** What is wrong with the amount; nothing when it can be paid in. */
const getAmountError = (amount: number) => {
  // Comes before the range check, so 0.5 is told to be an integer, while 0 is an invalid amount.
  // The result is a translation key, which the field's rule puts through t.
  if (!Number.isInteger(amount)) return 'Amount has to be an integer'
  return amount < 1 || amount > MOST ? 'Invalid amount' : undefined
}
