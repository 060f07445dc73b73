/*
 * Loads one ranking of the member by the id in the screen parameters and shows it in full, from
 * badge and name to the way to the next ranking. Until the ranking is there, BaseDetailView is
 * told that it is loading; a failed load replaces the whole view with a retry.
 */
import { useTranslation } from 'react-i18next'

import { BaseDetailView } from '@/components/detail/BaseDetailView'
import { DetailDescriptionSection } from '@/components/detail/DetailDescriptionSection'
import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { CalendarDayIcon } from '@ui/icons/semanticIcons'
import { PropertiesSectionItem } from '@ui/notes/PropertiesSectionItem'
import { Box } from '@ui/primitives/Box'
import { SPACES } from '@ui/theme/spaces'

import { CustomerRankingBadge } from './CustomerRankingBadge'
import { RankingPromotionSection } from './RankingPromotionSection'
import { useCustomerRanking } from './useCustomerRankings'
import { useCustomerRankingTexts } from './useCustomerRankingTexts'

export function CustomerRankingDetail() {
  const { t } = useTranslation()
  const { formatTenure } = useCustomerRankingTexts()
  // This identifies the member's own holding of the ranking, the id that the cards pass on, and
  // not the ranking as the host defines it.
  const { customerRankingMemberId } = useScreenParams(Screens.CUSTOMER_RANKING_DETAIL)
  const { data: ranking, isLoadingError, refetch } = useCustomerRanking(customerRankingMemberId)

  // Has to come before the view below, which takes a missing ranking for one still loading and
  // would never show the failure.
  if (isLoadingError) return <DetailLoadFailed onRetry={() => void refetch()} />
  // RankingPromotionSection is rendered without a condition, since it returns nothing for an
  // inactive ranking or one without promotion.
  return (
    <BaseDetailView isLoading={!ranking}>
      {ranking && (
        <>
          <Box marginTop={SPACES[16]}>
            <CustomerRankingBadge color={ranking.customerRankingColorHex} />
          </Box>
          <DetailTitleSection title={ranking.customerRankingName} />
          <PropertiesSectionItem iconName={CalendarDayIcon} text={formatTenure(ranking)} />
          {!!ranking.customerRankingDescription && (
            <DetailDescriptionSection
              title={t('Description')}
              description={ranking.customerRankingDescription}
            />
          )}
          <RankingPromotionSection memberRanking={ranking} />
        </>
      )}
    </BaseDetailView>
  )
}
