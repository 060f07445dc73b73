import { useEffect, useEffectEvent } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions } from 'react-native'

import type { CheckoutGiftCard } from '@/checkout/core/cart/cartTypes'
import { useCheckout } from '@/checkout/core/useCheckout'
import { EmailInputField } from '@ui/form/EmailInputField'
import { TextAreaField } from '@ui/form/TextAreaField'
import { TextInputField } from '@ui/form/TextInputField'
import { VStack } from '@ui/primitives/Stack'
import { OptionTabs } from '@ui/selects/OptionTabs'
import { SPACES } from '@ui/theme/spaces'

import { useLateInput, useMessagesAtPay } from '../useLateInput'
import { GiftCardDelivery } from './GiftCardDelivery'

const REPORT_DELAY_MS = 400

const FOR_THE_MEMBER: Partial<CheckoutGiftCard> = {
  shouldSendEmailToRecipient: false,
  recipientEmail: undefined,
  recipientFirstName: undefined,
  recipientLastName: undefined,
  customMessage: undefined,
  scheduleAt: undefined,
}

/** Who gets the card, and when. */
export function GiftCardSection() {
  const { t } = useTranslation()
  const { height } = useWindowDimensions()
  const giftCard = useCheckout(({ cart }) => cart.giftCard)
  const setGiftCardValues = useCheckout(checkout => checkout.setGiftCardValues)
  const isForSomeoneElse = giftCard?.shouldSendEmailToRecipient ?? false
  const form = useForm({
    defaultValues: {
      recipientEmail: giftCard?.recipientEmail ?? '',
      recipientFirstName: giftCard?.recipientFirstName ?? '',
      recipientLastName: giftCard?.recipientLastName ?? '',
      customMessage: giftCard?.customMessage ?? '',
    },
    shouldFocusError: false,
  })
  useMessagesAtPay(form)

  const doLater = useLateInput((act: () => void) => act(), REPORT_DELAY_MS)
  const setAtOnce = (values: Partial<CheckoutGiftCard>) => {
    setGiftCardValues(values)
    // In place of what was typed just before.
    doLater(() => {})
  }
  const reportTyped = useEffectEvent(() =>
    doLater(() => {
      setGiftCardValues(form.getValues())
      void form.trigger()
    }),
  )
  useEffect(() => form.subscribe({ formState: { values: true }, callback: () => reportTyped() }), [form])

  const required = { value: true, message: t('This field is required') }
  return (
    <VStack gap={SPACES[16]}>
      <OptionTabs
        equalWidths
        withShadow
        options={[
          { value: 'myself', label: t('Myself') },
          { value: 'friend', label: t('Someone else') },
        ]}
        selectedOptionValue={isForSomeoneElse ? 'friend' : 'myself'}
        onPress={receiver =>
          setAtOnce(
            receiver === 'friend'
              ? { ...form.getValues(), shouldSendEmailToRecipient: true }
              : FOR_THE_MEMBER,
          )
        }
      />
      {isForSomeoneElse && (
        <>
          <FormProvider {...form}>
            <EmailInputField isRequired name="recipientEmail" label={t('Recipient email')} placeholder="" />
            <TextInputField
              isRequired
              name="recipientFirstName"
              label={t('Recipient first name')}
              rules={{ required }}
            />
            <TextInputField
              isRequired
              name="recipientLastName"
              label={t('Recipient last name')}
              rules={{ required }}
            />
            <TextAreaField
              name="customMessage"
              label={t('Custom message')}
              nativeAreaProps={{ minHeight: height / 10, maxHeight: height / 5 }}
            />
          </FormProvider>
          <GiftCardDelivery />
        </>
      )}
    </VStack>
  )
}
