import { useTranslation } from 'react-i18next'

import { submitCustomerReview } from '@/api/operations/reviews'
import { QUERY_CUSTOMER_REVIEW, QUERY_MEMBER_EVENTS_PAST } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { useToast } from '@ui/toast/toastContext'

type SaveReviewArgs = {
  /** It changes an earlier review. */
  isEdit: boolean
  /** Also once its sheet is closed. */
  onSaved: () => void
}

export const useSaveReview = ({ isEdit, onSaved }: SaveReviewArgs) => {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const invalidateQueries = useInvalidateQueries()

  return useSingleMutation(submitCustomerReview, {
    onSuccess: () => {
      onSaved()
      if (!isEdit) {
        showToast({
          text: t('Thank you for submitting a review! Your feedback is greatly appreciated.'),
        })
      }
    },
    // A review whose answer got lost may be saved all the same.
    onSettled: () => void invalidateQueries(QUERY_CUSTOMER_REVIEW, QUERY_MEMBER_EVENTS_PAST),
  })
}
