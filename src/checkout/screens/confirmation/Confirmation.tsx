/*
 * Closes the checkout with a screen that says how the purchase ended and offers what can follow.
 * The screen's parameters choose the wording, and the checkout state behind the child sections
 * fills in the details. While a payment is processing, the success icon, calendar button, gift
 * card and auto-booked event are all held back, since none of them is settled yet. Closing and the
 * primary button both go through leaveCheckout.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useAddToCalendar } from '@/bookings/calendar/useAddToCalendar'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { haptics } from '@/platform/haptics/haptics'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { LoadingIcon } from '@ui/buttons/LoadingIcon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { EarlierPaymentCard } from '../page/EarlierPaymentCard'
import { EntityInfoSection } from '../page/entity/EntityInfoSection'
import { AutoBookedEvent } from './AutoBookedEvent'
import { BoughtGiftCard } from './BoughtGiftCard'
import { askForReview, countBooking } from './countBooking'
import { useBookedEvent } from './useBookedEvent'
import { useLeaveCheckout } from './useLeaveCheckout'

/** The end of every purchase. */
export function Confirmation() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // The defaults describe a plain finished purchase of one ticket. The count appears from two
  // upwards, so 3 gives "3 spots booked" and 1 gives no line.
  const {
    isOnWaitlist = false,
    isProcessing = false,
    earlierPurchase,
    numberOfTickets = 1,
  } = useScreenParams(Screens.HOST_CHECKOUT_CONFIRMATION) ?? {}
  const { addEventToCalendar } = useAddToCalendar()
  // May be empty, in which case there is no calendar button; a waitlisted booking doesn't get one
  // either.
  const event = useBookedEvent()
  const { nextStepText, leaveCheckout } = useLeaveCheckout()

  // The empty dependency list counts the booking on mount and not on later renders. void keeps the
  // promise from being returned as a cleanup.
  useEffect(() => void countBooking(), [])
  // The request for a review sits in the cleanup, so it runs when the screen loses focus or
  // unmounts, not while the result is being read. useCallback keeps the effect stable; without it
  // each render would trigger that cleanup. The date is taken at the moment of leaving.
  useFocusEffect(useCallback(() => () => void askForReview(new Date()), []))

  return (
    <ModalScreenLayout
      title={t('Confirmation')}
      navigation={navigation}
      noBackButton
      onClose={leaveCheckout}
      backgroundColor={COLORS.gray[50]}
      headerBackgroundColor={COLORS.gray[50]}
      paddingH={SPACES[16]}
      primaryButtonLabel={nextStepText}
      primaryButtonIcon={PlavernIcon.StarsOutline_20}
      primaryButtonOnPressAction={leaveCheckout}
    >
      <VStack gap={SPACES[24]} paddingV={SPACES[24]}>
        <VStack gap={SPACES[16]} alignItems="center">
          {isProcessing ? (
            <Text variant="headline" textAlign="center" role="heading">
              {t(
                'Your payment is still processing. It may take some time before it appears among your bookings.',
              )}
            </Text>
          ) : (
            <>
              <SuccessIcon />
              <Text variant="title2" textAlign="center" role="heading">
                {isOnWaitlist ? t('You are on the waitlist!') : t('You are all set!')}
              </Text>
              {numberOfTickets > 1 && (
                <Text variant="callout" color={COLORS.secondary[500]} textAlign="center">
                  {t('{{count}} spots booked', { count: numberOfTickets })}
                </Text>
              )}
            </>
          )}
        </VStack>
        {earlierPurchase ? <EarlierPaymentCard {...earlierPurchase} /> : <EntityInfoSection />}
        {!isProcessing && (
          <>
            {event && !isOnWaitlist && (
              <Button
                variant={ButtonVariant.SUBTLE}
                schema="secondary"
                leadingIcon={PlavernIcon.CalendarDayOutline_20}
                onPress={() => void addEventToCalendar(event)}
              >
                {t('Add to calendar')}
              </Button>
            )}
            <BoughtGiftCard />
            {!earlierPurchase && <AutoBookedEvent />}
          </>
        )}
      </VStack>
    </ModalScreenLayout>
  )
}

const CHECK_DELAY_MS = 200

/**
 * Starts unchecked and turns to the checkmark after the delay, so that the change is visible, with
 * the haptic at the same moment.
 */
function SuccessIcon() {
  const [isChecked, setIsChecked] = useState(false)

  // Tied to focus, so coming back to the screen starts the timer again and repeats the haptic,
  // while the icon stays checked.
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => {
        setIsChecked(true)
        haptics.notificationSuccess()
      }, CHECK_DELAY_MS)
      // Leaving before the 200 ms are over cancels both the checkmark and the haptic.
      return () => clearTimeout(timer)
    }, []),
  )
  return (
    <LoadingIcon
      checked={isChecked}
      backgroundColor={COLORS.primary[300]}
      foregroundColor={COLORS.primary[500]}
      checkmarkStrokeColor={COLORS.primary[500]}
    />
  )
}
