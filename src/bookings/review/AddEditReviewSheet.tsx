/*
 * Lets the member rate a booking with stars and a comment, as a new review or as a change to an
 * earlier one. When the payload says it isn't known whether a review exists, that is read first
 * and then handed to the form as its starting point. The form keeps rating and comment in its own
 * state and copies each change to the module's drafts, so that they outlive the sheet. Saving or
 * pressing Exit drops the draft and closes the sheet with didSubmitReview as its result.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions } from 'react-native'

import { useAuth } from '@/api/auth/AuthContext'
import { useIsReadSinceOpened } from '@/api/queries/useIsReadSinceOpened'
import type { ReviewSubject } from '@/api/records/reviews'
import { useAppointmentReservation, useSessionBooking } from '@/bookings/bookingReads'
import { keepDrafts } from '@/components/drafts/keepDrafts'
import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { StarRating } from '@/components/rating/StarRating'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import { LoadFailed } from '@/components/states/LoadFailed'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { TextArea } from '@ui/inputs/TextArea'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { BookingDetailReviewSectionSkeleton } from './BookingDetailReviewSection'
import { useWrittenReview } from './useBookingReview'
import { useReviewDescription } from './useReviewDescription'
import { useSaveReview } from './useSaveReview'

type ReviewPayload = SheetPayload<'add-edit-review'>

/**
 * Stands for no rating chosen yet: a new review starts with it, and Save stays disabled until it
 * is replaced.
 */
const NO_STARS = -1

type ReviewDraft = { rating: number; comment: string }

/** What was written when a tap beside the sheet closed it, by who wrote it, what it is about and what it changes. */
const drafts = keepDrafts<ReviewDraft>()

/** Takes the member's stars and comment for something that took place; answers whether they were saved. */
export function AddEditReviewSheet({ sheetId, payload = {} }: SheetViewProps<ReviewPayload>) {
  return (
    <ActionSheet id={sheetId}>
      {payload.isReviewUnknown ? (
        <SoughtReview sheetId={sheetId} payload={payload} />
      ) : (
        <ReviewForm sheetId={sheetId} payload={payload} />
      )}
    </ActionSheet>
  )
}

type ReviewFormProps = { sheetId: string; payload: ReviewPayload }

/** Whoever can't see their earlier review would write over it. */
function SoughtReview({ sheetId, payload }: ReviewFormProps) {
  const { t } = useTranslation()
  const review = useWrittenReview(getSubject(payload))
  const isRead = useIsReadSinceOpened(review)
  // Read meanwhile, the form finds them.
  useSessionBooking(payload.sessionBookingId)
  useAppointmentReservation(payload.appointmentReservationId)

  // The read may find no review; the form then starts as a new one.
  if (isRead) return <ReviewForm sheetId={sheetId} payload={{ ...payload, existingReview: review.data }} />
  // During a retry isFetching is true again, so the skeleton takes the place of the error.
  return (
    <>
      <ScreenHeader title={t('Review')} backgroundColor={COLORS.white} />
      <VStack padding={SPACES[24]} paddingTop={SPACES[8]}>
        {review.isError && !review.isFetching ? (
          <LoadFailed onRetry={() => void review.refetch()} />
        ) : (
          <BookingDetailReviewSectionSkeleton />
        )}
      </VStack>
    </>
  )
}

function ReviewForm({ sheetId, payload }: ReviewFormProps) {
  // As it was at the beginning: on its way out a new review must not turn into an edited one.
  const [existingReview] = useState(payload.existingReview)
  const { t } = useTranslation()
  const { memberId } = useAuth().user
  const { height } = useWindowDimensions()
  const subject = getSubject(payload)
  const { grade, comment: savedComment } = existingReview ?? {}
  // The saved grade and comment are part of the name, so a draft begun on an older state of the
  // review isn't brought back over a newer one. JSON.stringify leaves out undefined fields: for a
  // new review these two are simply absent.
  const draftName = JSON.stringify({ memberId, ...subject, grade, savedComment })
  // Given as a function, so the drafts are looked up on the first render and not on later ones. A
  // draft left behind wins over the saved review.
  const [{ rating, comment }, setDraft] = useState(
    () =>
      drafts.get(draftName) ?? {
        rating: existingReview?.grade ?? NO_STARS,
        comment: existingReview?.comment ?? '',
      },
  )

  // Merges over the values of this render: with 4 stars and an empty comment, typing "Good" stores
  // a rating of 4 with the comment "Good". The draft is written at each change, since a tap beside
  // the sheet gives no later chance.
  const change = (changes: Partial<ReviewDraft>) => {
    const draft = { rating, comment, ...changes }
    drafts.set(draftName, draft)
    setDraft(draft)
  }
  const close = (didSubmitReview: boolean) => {
    drafts.delete(draftName)
    void closeSheet(sheetId, { didSubmitReview })
  }
  const { description, isLoading } = useReviewDescription(payload)
  // The draft is dropped in onSaved as well as in close, as the answer may come when the sheet is
  // already gone. Left in place, it would fill the next new form for the same subject.
  const {
    mutate: save,
    isLoading: isSaving,
    isSuccess: isSaved,
  } = useSaveReview({ isEdit: !!existingReview, onSaved: () => drafts.delete(draftName) })

  // Without an earlier review this is false, as undefined doesn't equal a rating; the NO_STARS
  // check then guards the button.
  const isUnchanged = existingReview?.grade === rating && existingReview.comment === comment
  const handleSave = () => {
    if (!subject) return
    // The comment is trimmed on its way out and not while typing, so the member can type spaces
    // freely.
    save({ ...subject, grade: rating, comment: comment.trim() }, { onSuccess: () => close(true) })
  }

  return (
    <>
      <ScreenHeader
        title={existingReview ? t('Edit your review') : t('Add a review')}
        backgroundColor={COLORS.white}
      />
      <VStack padding={SPACES[24]} paddingTop={SPACES[8]} gap={SPACES[24]}>
        {isLoading && <Skeleton height={SPACES[22]} />}
        {!!description && <Text textAlign="center">{description}</Text>}
        <StarRating
          rating={rating}
          onRatingChange={stars => change({ rating: stars })}
          justifyContent="space-between"
        />
        <TextArea
          value={comment}
          onChangeText={text => change({ comment: text })}
          placeholder={t('This experience was...')}
          nativeAreaProps={{ minHeight: height / 10, maxHeight: (height * 2) / 5 }}
        />
        <VStack gap={SPACES[8]}>
          <Button
            disabled={!subject || rating === NO_STARS || isUnchanged}
            // Until the sheet has gone.
            loading={isLoading || isSaving || isSaved}
            onPress={handleSave}
          >
            {t('Save')}
          </Button>
          <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={() => close(false)}>
            {t('Exit')}
          </Button>
        </VStack>
      </VStack>
    </>
  )
}

const getSubject = ({
  sessionBookingId,
  appointmentReservationId,
}: ReviewPayload): ReviewSubject | undefined => {
  // A session booking wins if both ids are given. An id of 0 counts as missing, and with neither
  // id the result is undefined, which keeps Save disabled.
  if (sessionBookingId) return { sessionBookingId }
  return appointmentReservationId ? { appointmentReservationId } : undefined
}
