/*
 * Explains how an active ranking leads to the next one: a sentence on what is required, then a
 * progress bar for days, visits or both. The promotion criterion picks the sentence, and whether
 * promotion is automatic picks its variant. The bars depend on the checks in
 * customerRankingPromotion, which also ask for a known required number, so a sentence may stand
 * without its bar.
 */
import { MobileV3MembersHostsCustomerRankingMemberExtendedDtoPromotionCriteria as PromotionCriteria } from '@/api/enumerations/generated'
import type { CustomerRankingMember } from '@/api/records/customerRankings'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { ProgressBar } from '@ui/notes/ProgressBar'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import {
  getDaysHeld,
  getPromotionProgress,
  shouldShowTenureCustomerRankingPromotion,
  shouldShowVisitsCustomerRankingPromotion,
} from './customerRankingPromotion'
import { useCustomerRankingTexts } from './useCustomerRankingTexts'

// Translation keys. A newer server may know other criteria.
const explanations: Partial<Record<PromotionCriteria, { automatic: string; eligible: string }>> = {
  VISITS_COUNT: {
    automatic: 'You will be automatically promoted once you reach the required number of visits',
    eligible: 'You will be eligible for promotion once you reach the required number of visits',
  },
  TENURE_DAYS: {
    automatic: 'You will be automatically promoted once you reach number of days with this ranking',
    eligible: 'You will be eligible for promotion once you reach number of days with this ranking',
  },
  VISITS_COUNT_AND_TENURE_DAYS: {
    automatic: 'You will be automatically promoted once you reach the required number of visits and days',
    eligible: 'You will be eligible for promotion once you reach the required number of visits and days',
  },
  VISITS_COUNT_OR_TENURE_DAYS: {
    automatic: 'You will be automatically promoted once you reach the required number of visits or days',
    eligible: 'You will be eligible for promotion once you reach the required number of visits or days',
  },
}

/** How the member gets from this ranking to the next one. */
export function RankingPromotionSection({ memberRanking }: { memberRanking: CustomerRankingMember }) {
  const { t } = useHostTranslation()
  const { formatTenureCriteria, formatVisitsCriteria } = useCustomerRankingTexts()
  const { isActive, promotionCriteria, enableAutoPromotion } = memberRanking
  // An earlier ranking can't be promoted any more, and NONE means there is no way up, so not even
  // the heading is shown.
  if (!isActive || promotionCriteria === PromotionCriteria.NONE) return null
  // Undefined for a criterion that isn't in the table. The checks below don't match such a
  // criterion either, so the heading then stands alone.
  const explanation = explanations[promotionCriteria]

  // Only the sentences for TENURE_DAYS mention the ranking itself, hence the wording option for
  // that criterion alone. As for the bars, 12 of 30 days gives a value of 0.4, and a required
  // number of 0 passes the checks and gives a full bar.
  return (
    <VStack gap={SPACES[12]}>
      <Text variant="headline" role="heading">
        {t('Promotion')}
      </Text>
      {explanation && (
        <Text variant="footnote">
          {t(enableAutoPromotion ? explanation.automatic : explanation.eligible, {
            wording: promotionCriteria === PromotionCriteria.TENURE_DAYS ? ['ranking'] : undefined,
          })}
        </Text>
      )}
      {shouldShowTenureCustomerRankingPromotion(memberRanking) && (
        <Progress
          value={getPromotionProgress(getDaysHeld(memberRanking), memberRanking.promotionRequiredDays)}
          text={formatTenureCriteria(memberRanking)}
        />
      )}
      {shouldShowVisitsCustomerRankingPromotion(memberRanking) && (
        <Progress
          value={getPromotionProgress(memberRanking.totalVisitsCount, memberRanking.promotionRequiredVisits)}
          text={formatVisitsCriteria(memberRanking)}
        />
      )}
    </VStack>
  )
}

/**
 * The value is a share of 1, not a percentage. It can exceed 1 when the member has more than is
 * required: 15 visits of 10 arrive here as 1.5.
 */
function Progress({ value, text }: { value: number; text: string }) {
  return (
    <VStack gap={SPACES[4]}>
      <Box borderWidth={SPACES[1]} borderColor={COLORS.gray[300]} borderRadius={RADIUS_PX.full}>
        <ProgressBar value={value} height={SPACES[12]} color={COLORS.primary[500]} />
      </Box>
      <Text variant="caption1" color={COLORS.blacks[100]}>
        {text}
      </Text>
    </VStack>
  )
}
