/*
 * Lets a member pick one withdrawal and confirm it. The accounts in the payload become a list of
 * withdrawals, and the chosen key selects one of them. That one sets the title and the look of the
 * button, and decides whether the server is asked about a late cancellation. Confirming passes it
 * to `useWithdraw`, whose success closes the sheet with `true`, the result that the opener waits
 * for.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { checkMemberSessionBookingCancellationStatus } from '@/api/operations/sessionBookings'
import { QUERY_MEMBER_SESSION_BOOKING_CANCELATION_STATUS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { AnimatedView, smoothLayout } from '@ui/primitives/AnimatedView'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import type { BookingCancellationPayload } from './cancellableMember'
import { LateCancellationNotice } from './LateCancellationNotice'
import { useWithdraw } from './useWithdraw'
import { WithdrawalChoice } from './WithdrawalChoice'
import { isWaitlist, listWithdrawals, type Withdrawal } from './withdrawals'

/** Confirms the withdrawal of a booking or of a waitlist place; answers true when it is done. */
export function BookingCancellationSheet({
  sheetId,
  payload,
}: SheetViewProps<SheetPayload<'booking-cancellation'>>) {
  // The form is mounted only with a payload, so its first choice is made from the real list and
  // not from an empty one.
  return (
    <ActionSheet id={sheetId} useBottomSafeAreaPadding={payload?.safeAreaBottom ?? false}>
      {payload && <CancellationForm {...payload} onDone={() => void closeSheet(sheetId, true)} />}
    </ActionSheet>
  )
}

type CancellationFormProps = BookingCancellationPayload & { onDone: () => void }

function CancellationForm({
  hostId,
  sessionId,
  startsAt,
  cancellableMembers,
  onDone,
}: CancellationFormProps) {
  const { t } = useTranslation()
  const withdrawals = listWithdrawals(cancellableMembers)
  // The first withdrawal is chosen beforehand, and only on the first render. An empty list leaves
  // the key undefined; then nothing is chosen and a press on the button does nothing.
  const [chosenKey, setChosenKey] = useState(withdrawals[0]?.key)
  // The state holds a key and not the withdrawal itself, because the list is worked out again on
  // each render.
  const chosen = withdrawals.find(({ key }) => key === chosenKey)

  // The check follows the choice: another session booking means another query key, and the button
  // stays in its loading state while that answer is fetched. The member thus sees the notice about
  // a late cancellation before confirming.
  const { data: lateCancellation, isFetching: isChecking } = useLateCancellationCheck(chosen)
  const {
    mutate: withdraw,
    isLoading: isWithdrawing,
    isSuccess: isDone,
  } = useWithdraw({ hostId, sessionId, startsAt })

  return (
    <>
      <ScreenHeader title={getTitle(chosen, t)} backgroundColor={COLORS.white} />
      <VStack padding={SPACES[24]} paddingTop={SPACES[8]} gap={SPACES[24]}>
        <WithdrawalChoice withdrawals={withdrawals} chosenKey={chosenKey} onChoose={setChosenKey} />
        <LateCancellationNotice check={lateCancellation} />
        <AnimatedView layout={smoothLayout}>
          <Button
            schema={isWaitlist(chosen?.kind) ? 'primary' : 'danger'}
            // Until the sheet has gone.
            loading={isChecking || isWithdrawing || isDone}
            onPress={() => chosen && withdraw(chosen, { onSuccess: onDone })}
          >
            {chosen?.kind === 'session-waitlist' ? t('Confirm') : t('Confirm cancellation')}
          </Button>
        </AnimatedView>
      </VStack>
    </>
  )
}

/** Whether cancelling now counts as late. Only a session booking can be cancelled late. */
const useLateCancellationCheck = (withdrawal?: Withdrawal) => {
  // Zero stands for "nothing to check" and keeps the query below disabled for waitlist places, for
  // appointments and when nothing is chosen.
  const sessionBookingId = withdrawal?.kind === 'session-booking' ? withdrawal.id : 0

  return usePlavernQuery(
    [QUERY_MEMBER_SESSION_BOOKING_CANCELATION_STATUS, sessionBookingId],
    checkMemberSessionBookingCancellationStatus({ sessionBookingId }),
    { enabled: sessionBookingId !== 0, hasNoFace: true },
  )
}

/**
 * Waitlists are sorted out first, so the last line only has to tell a session booking from the
 * rest; the appointment title is the fallback.
 */
const getTitle = (chosen: Withdrawal | undefined, t: ReturnType<typeof useTranslation>['t']) => {
  if (isWaitlist(chosen?.kind)) return t('Leaving the waitlist')
  return chosen?.kind === 'session-booking' ? t('Booking cancellation') : t('Appointment cancellation')
}
