/*
 * Turns a call to action into a button: 'review' opens the review sheet, and any other action
 * leads to the checkout. Without an action the button only carries its text, subtle and disabled.
 * What to book or review comes from the session context.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { Screens } from '@/navigation/screens'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'

import type { SessionCallToAction } from './getSessionCallToAction'
import { useSessionDetail } from './SessionDetailContext'

/** The button at the bottom of the session's page. */
export function SessionDetailCTA({ text, schema, action }: SessionCallToAction) {
  const navigation = useNavigation()
  const { t } = useTranslation()
  const {
    basicSession,
    hybridOnlineSessionId,
    reviewedBookingId,
    existingReview,
    isFetchingReviewData,
    retryReview,
  } = useSessionDetail()

  const handleBook = () =>
    navigation.navigate(Screens.HOST_CHECKOUT, {
      entityType: EntityType.SESSION,
      id: basicSession.id,
      hybridOnlineSessionId,
    })
  const handleReview = () =>
    void showSheet(Sheets.ADD_EDIT_REVIEW, {
      payload: { sessionBookingId: reviewedBookingId, existingReview },
    })

  // A new review would take the place of one that could not be read.
  if (action === 'review' && retryReview && !isFetchingReviewData) {
    // While the retry is fetching, this branch is skipped and the button below shows its loading
    // state.
    return <Button onPress={retryReview}>{t('Try again')}</Button>
  }
  // A missing action would fall through to handleBook, so it's `disabled` that keeps a mere label
  // from opening the checkout.
  return (
    <Button
      schema={schema}
      variant={action ? ButtonVariant.FILLED : ButtonVariant.SUBTLE}
      disabled={!action}
      loading={isFetchingReviewData}
      onPress={action === 'review' ? handleReview : handleBook}
    >
      {text}
    </Button>
  )
}
