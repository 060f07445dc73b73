/*
 * Offers the memberships that include a video as chips, each leading to its checkout. A skeleton
 * stands in during the first load, and a retry if that load fails.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { BadgeCollectionSectionSkeleton } from '@/components/detail/BadgeCollectionSectionSkeleton'
import { LoadFailed } from '@/components/states/LoadFailed'
import { FeaturedMembershipChips } from '@/host/memberships/featured/FeaturedMembershipChips'
import { Screens } from '@/navigation/screens'
import { useMembershipsForVideo } from '@/ondemand/videoReads'
import { TitledSection } from '@ui/cards/TitledSection'

/** The memberships that include the video. */
export function OnDemandFeaturedMembershipsSection({ videoId }: { videoId: number }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { data, isPending, isLoadingError, refetch } = useMembershipsForVideo(videoId)

  if (isPending) return <BadgeCollectionSectionSkeleton count={6} />
  if (isLoadingError) return <LoadFailed onRetry={() => void refetch()} />
  // Only the first page is shown, and the section asks for no others. An empty page removes the
  // whole section, so that no title stands without chips beneath it.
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
