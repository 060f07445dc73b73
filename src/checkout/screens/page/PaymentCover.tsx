/*
 * Covers the screen during a payment and picks its text, card and buttons from the stage. While
 * the payment runs there is a spinner and no way out; once the outcome is in doubt the user can
 * try again or close, and in the found stage also continue. An earlier payment, if given, takes
 * the place of the present purchase in the card, in the text and in the decision whether trying
 * again is possible. The cover decides nothing itself: the buttons call back to the owner of the
 * payment.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import { useTranslation } from 'react-i18next'

import type { PaymentStage } from '@/checkout/core/payment/usePaymentRun'
import type { PaymentInDoubt } from '@/api/clients/paymentsInDoubt'
import { ModalHeader } from '@/components/modals/ModalHeader'
import { ProgressIcon } from '@/components/states/ProgressIcon'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { EarlierPaymentCard } from './EarlierPaymentCard'

interface PaymentCoverProps {
  title: string
  /**
   * The paid stage is shut out by the type, so whoever renders this has to take the cover away by
   * then.
   */
  stage: Exclude<PaymentStage, 'paid'>
  /** The one in doubt since before: it has to be decided first. */
  earlierPayment?: PaymentInDoubt
  /**
   * Used only in the running stage; the other texts are made here.
   */
  runningText: string
  /** No money is asked for. */
  isFree?: boolean
  onTryAgain: () => void
  /** Pays all the same. Only for who comes back: right after the lost answer a slip would pay twice. */
  onContinue: () => void
  /** What it is about. */
  children?: ReactNode
}

/**
 * Lies over everything while something is paid, and for as long as nobody knows how that ended: what is read again
 * beneath it can't change what is bought.
 */
export function PaymentCover({
  title,
  stage,
  earlierPayment,
  runningText,
  isFree = false,
  onTryAgain,
  onContinue,
  children,
}: PaymentCoverProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const isRunning = stage === 'running'
  // A stage that is neither running nor one of these two shows the spinner without words, but
  // already offers Close.
  const isInDoubt = stage === 'in-doubt' || stage === 'found'
  // An earlier payment can be repeated only if its call was kept. Without an earlier one, the
  // present purchase can be tried again.
  const canTryAgain = !earlierPayment || earlierPayment.call !== undefined
  const getText = () => {
    if (isRunning) return runningText
    // Nothing can be said before the server was asked.
    if (!isInDoubt) return ''
    // This goes before the wording below, which asks for another try: without a kept call there is
    // no button for that.
    if (!canTryAgain) return t('We don’t know whether that went through.')
    // The earlier payment's own flag counts if there is one. A free purchase now must not hide
    // that the earlier one cost money, nor the other way round.
    return (earlierPayment ? earlierPayment.isFree : isFree)
      ? t('We don’t know yet whether that went through. Please try again. Nothing will be done twice.')
      : t(
          'We don’t know yet whether your payment went through. Tap the button again. You won’t be charged twice.',
        )
  }
  const text = getText()
  const announced = useAnnouncement(text)

  // Removal is blocked only while running, and the empty callback drops the attempt. In the other
  // stages the screen can be left as usual.
  usePreventRemove(isRunning, () => undefined)
  const close = () => navigation.goBack()
  // An effect event reads the current stage although the listener is registered once; a plain
  // closure would keep the stage of the first render.
  const handleBackButton = useEffectEvent(() => {
    if (!isRunning) close()
    // Never to a page beneath.
    return true
  })
  // Listeners added later are asked first, so this one gets the press before those registered
  // earlier, and returning true keeps it from them.
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handleBackButton())
    return () => subscription.remove()
  }, [])

  // Running shows no buttons. In doubt offers Try again, if that is possible, and Close. Found
  // adds Continue anyway beneath, with its own warning, so even an earlier payment without a kept
  // call has a way forward there.
  return (
    <VStack style={styles.cover} accessibilityViewIsModal>
      <ModalHeader
        title={title}
        navigation={navigation}
        noBackButton
        noCloseButton
        headerBackgroundColor={COLORS.gray[50]}
      />
      <VStack flex={1} alignItems="center" justifyContent="center" gap={SPACES[24]} padding={SPACES[24]}>
        {!isInDoubt && <ProgressIcon />}
        {isInDoubt && (earlierPayment ? <EarlierPaymentCard {...earlierPayment} /> : children)}
        <Text variant="headline" textAlign="center" {...announced}>
          {text}
        </Text>
        {!isRunning && (
          <VStack gap={SPACES[8]} alignSelf="stretch">
            {isInDoubt && canTryAgain && (
              <Button size={ButtonSize.LARGE} onPress={onTryAgain}>
                {t('Try again')}
              </Button>
            )}
            <Button size={ButtonSize.LARGE} variant={ButtonVariant.SUBTLE} onPress={close}>
              {t('Close')}
            </Button>
          </VStack>
        )}
        {stage === 'found' && (
          <VStack gap={SPACES[8]} alignSelf="stretch">
            <Text variant="subhead" textAlign="center" color={COLORS.secondary[500]}>
              {t('You may have it already. Check your bookings and purchases before you pay again.')}
            </Text>
            <Button
              size={ButtonSize.LARGE}
              variant={ButtonVariant.SUBTLE}
              schema="secondary"
              onPress={onContinue}
            >
              {t('Continue anyway')}
            </Button>
          </VStack>
        )}
      </VStack>
    </VStack>
  )
}

/**
 * Absolute on all four sides with an opaque background, so it fills its parent and hides the pages
 * beneath.
 */
const styles = createStyles({
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: COLORS.gray[50],
  },
})
