/*
 * Sums up one ranking of the member on a pressable card: badge, name, category, when it was held
 * and how far the next promotion is. The promotion checks decide which progress texts apply, and
 * useCustomerRankingTexts words them. The card is used for current and earlier rankings alike, and
 * the parent decides what a press does.
 */
import type { CustomerRankingMember } from '@/api/records/customerRankings'
import { Card } from '@ui/cards/Card'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { CustomerRankingBadge } from './CustomerRankingBadge'
import {
  shouldShowTenureCustomerRankingPromotion,
  shouldShowVisitsCustomerRankingPromotion,
} from './customerRankingPromotion'
import { useCustomerRankingTexts } from './useCustomerRankingTexts'

interface CustomerRankingCardProps {
  item: CustomerRankingMember
  onPress: () => void
}

export function CustomerRankingCard({ item, onPress }: CustomerRankingCardProps) {
  const { formatTenure, formatTenureCriteria, formatVisitsCriteria } = useCustomerRankingTexts()
  // A check that fails leaves false in the array, and the filter drops it. With both criteria, 12
  // of 30 days and 4 of 10 visits give "12/30 days • 4/10 visits"; if the required days are null,
  // only the visits remain.
  const progress = [
    shouldShowTenureCustomerRankingPromotion(item) && formatTenureCriteria(item),
    shouldShowVisitsCustomerRankingPromotion(item) && formatVisitsCriteria(item),
  ].filter(Boolean)

  // Progress is shown for an active ranking only, as an earlier one no longer leads to a
  // promotion.
  return (
    <Card onPress={onPress} alignItems="center" gap={SPACES[8]}>
      <CustomerRankingBadge color={item.customerRankingColorHex} />
      <Text variant="headline" textAlign="center" numberOfLines={1}>
        {item.customerRankingName}
      </Text>
      <Text variant="footnote" textAlign="center" numberOfLines={1}>
        {item.customerRankingCategoryName}
      </Text>
      <Text variant="caption1" color={COLORS.blacks[100]} textAlign="center">
        {formatTenure(item)}
      </Text>
      {item.isActive && progress.length > 0 && (
        <Text variant="caption1" color={COLORS.blacks[100]} textAlign="center">
          {progress.join(' • ')}
        </Text>
      )}
    </Card>
  )
}

/**
 * The bars stand for the badge, name, category and tenure. Progress has none, because not every
 * card shows it.
 */
export function CustomerRankingCardSkeleton() {
  return (
    <Card alignItems="center" gap={SPACES[8]}>
      <Skeleton width={SPACES[64]} height={SPACES[64]} borderRadius={RADIUS_PX['2xl']} />
      <Skeleton width="60%" height={SPACES[22]} borderRadius={RADIUS_PX.lg} />
      <Skeleton width="45%" height={SPACES[18]} borderRadius={RADIUS_PX.lg} />
      <Skeleton width="35%" height={SPACES[16]} borderRadius={RADIUS_PX.lg} />
    </Card>
  )
}
