/*
 * Words a ranking's dates and its progress for the cards and the detail. The formatters come from
 * a hook because they need the translation function; days held are counted by getDaysHeld at the
 * moment of the call.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import type { CustomerRankingMember } from '@/api/records/customerRankings'

import { getDaysHeld } from './customerRankingPromotion'

const formatDate = (date: string | null) => dayjs(date).format(DATE_FORMAT)

/** When the member held a ranking, and how far they are on the way to the next one. */
export const useCustomerRankingTexts = () => {
  const { t } = useTranslation()

  return {
    // An active ranking has only a start to show, an earlier one the span from start to end.
    formatTenure: ({ isActive, activeFrom, activeTo }: CustomerRankingMember) =>
      isActive
        ? t('Since {{activeFrom}}', { activeFrom: formatDate(activeFrom) })
        : `${formatDate(activeFrom)} - ${formatDate(activeTo)}`,
    // Callers first check that the required days are known. The required number, not the actual
    // one, is the count for the plural: 1 of 30 gives "1/30 days".
    formatTenureCriteria: (ranking: CustomerRankingMember) =>
      t('{{actualDays}}/{{requiredDays}} days', {
        actualDays: getDaysHeld(ranking),
        requiredDays: ranking.promotionRequiredDays,
        count: ranking.promotionRequiredDays ?? undefined,
      }),
    formatVisitsCriteria: ({ totalVisitsCount, promotionRequiredVisits }: CustomerRankingMember) =>
      t('{{actualVisits}}/{{requiredVisits}} visits', {
        actualVisits: totalVisitsCount,
        requiredVisits: promotionRequiredVisits,
        count: promotionRequiredVisits ?? undefined,
      }),
  }
}
