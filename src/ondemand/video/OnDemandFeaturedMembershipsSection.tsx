import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { EntityType } from '@/api/enumerations/entities'
import { getVideoFeaturedMemberships } from '@/api/operations/hostMemberships'
import { QUERY_MEMBER_VIDEO_FEATURED_MEMBERSHIPS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { BadgeCollectionSectionSkeleton } from '@/components/detail/BadgeCollectionSectionSkeleton'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { FeaturedMembershipChips } from '@/host/memberships/featured/FeaturedMembershipChips'
import { Screens } from '@/navigation/screens'
import { TitledSection } from '@ui/cards/TitledSection'

/** The memberships that include the video. */
export function OnDemandFeaturedMembershipsSection({ videoId }: { videoId: number }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const { data, isPending, isLoadingError, refetch } = usePlavernInfiniteQuery(
    [QUERY_MEMBER_VIDEO_FEATURED_MEMBERSHIPS, { hostId, videoId }],
    getVideoFeaturedMemberships({ hostId, videoId, pageSize: DEFAULT_PAGE_SIZE }),
  )

  if (isPending) return <BadgeCollectionSectionSkeleton count={6} />
  if (isLoadingError) return <LoadFailed onRetry={() => void refetch()} />
  const [firstPage] = data?.pages ?? []
  if (!firstPage?.payload.length) return null

  return (
    <TitledSection title={t('Featured memberships')}>
      <FeaturedMembershipChips
        memberships={firstPage.payload}
        onPress={id => navigation.navigate(Screens.HOST_CHECKOUT, { entityType: EntityType.MEMBERSHIP, id })}
      />
    </TitledSection>
  )
}
