/*
 * Gives a function that words an end date as a day count, a formatted date or no expiration.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'

const MOST_COUNTED_DAYS = 31

/** When a membership ends that doesn't renew: the last days are counted. */
export const useExpiryText = () => {
  const { t } = useTranslation()

  return (endDate: string | null | undefined, now = new Date()) => {
    if (!endDate) return t('No expiration')
    // Whole days only: 36 hours ahead counts as 1. At 32 days the date is shown instead.
    const count = dayjs(endDate).diff(now, 'day')
    return count >= 0 && count <= MOST_COUNTED_DAYS
      ? t('Expires in {{count}} days', { count })
      : t('Expires on: {{endDate}}', { endDate: dayjs(endDate).format(DATE_TIME_FORMAT) })
  }
}
