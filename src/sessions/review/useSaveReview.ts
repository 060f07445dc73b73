/*
 * Gives the mutation that sends a customer's review. After a success it invalidates the cached
 * review and the past events, thanks the member for a first review and hands control back through
 * onSaved.
 */
import { useTranslation } from 'react-i18next'

import { submitCustomerReview } from '@/api/operations/reviews'
import { QUERY_CUSTOMER_REVIEW, QUERY_MEMBER_EVENTS_PAST } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { useToast } from '@ui'

type SaveReviewOptions = {
  /** It changes an earlier review. */
  isEdit: boolean
  onSaved: () => void
}

export const useSaveReview = ({ isEdit, onSaved }: SaveReviewOptions) => {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const invalidateQueries = useInvalidateQueries()

  return usePlavernMutation(submitCustomerReview, {
    onSuccess: () => {
      // The invalidation is not waited for, so onSaved runs at once, also after an edit, which
      // shows no toast.
      void invalidateQueries(QUERY_CUSTOMER_REVIEW, QUERY_MEMBER_EVENTS_PAST)
      if (!isEdit) {
        showToast({
          text: t('Thank you for submitting a review! Your feedback is greatly appreciated.'),
        })
      }
      onSaved()
    },
  })
}
