/*
 * Asks whether the gift card is for the buyer or for someone else, and in the second case collects
 * the recipient's details and the delivery time. The typed texts live in a form and are copied to
 * the cart on each change, so the rest of the checkout can read them there. Error messages follow
 * later, after a pause in typing. The switch between the two receivers writes straight to the
 * cart.
 */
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

import { useMessagesAfterRefusal } from '../page/refusedPress'
import { GiftCardDelivery } from './GiftCardDelivery'

/** Nobody is corrected in the middle of a word. */
const MESSAGES_DELAY_MS = 400

/**
 * Names the recipient's fields with undefined instead of leaving them out, so that the update
 * itself says they are to be emptied.
 */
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
  // The message box grows with the window: at a height of 800 it is between 80 and 160 high.
  const { height } = useWindowDimensions()
  const giftCard = useCheckout(({ cart }) => cart.giftCard)
  const setGiftCardValues = useCheckout(checkout => checkout.setGiftCardValues)
  const isForSomeoneElse = giftCard?.shouldSendEmailToRecipient ?? false
  // The cart only supplies the starting values; later changes of the cart don't flow back into the
  // form. The form belongs to the section and not to the fields, so its texts survive a switch to
  // 'Myself', and switching back puts them into the cart again.
  const form = useForm({
    defaultValues: {
      recipientEmail: giftCard?.recipientEmail ?? '',
      recipientFirstName: giftCard?.recipientFirstName ?? '',
      recipientLastName: giftCard?.recipientLastName ?? '',
      customMessage: giftCard?.customMessage ?? '',
    },
    shouldFocusError: false,
  })
  useMessagesAfterRefusal(form)

  // An effect event sees the current setter without being a dependency, so the subscription below
  // isn't renewed on each render.
  const report = useEffectEvent(() => setGiftCardValues(form.getValues()))
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const stop = form.subscribe({
      formState: { values: true },
      // The cart is updated at once, only the validation waits. Changes at 0, 100 and 250 ms lead
      // to a single check at 650 ms, since each one restarts the timer.
      callback: () => {
        report()
        clearTimeout(timer)
        timer = setTimeout(() => void form.trigger(), MESSAGES_DELAY_MS)
      },
    })
    // The timer has to go as well, or a pending check would still run on the form after the
    // section is gone.
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [form])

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
          setGiftCardValues(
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
