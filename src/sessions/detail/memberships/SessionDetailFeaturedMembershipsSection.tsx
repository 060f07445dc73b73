/*
 * Offers memberships on the session's page, from the first page of those that fit the session.
 * While that page loads a skeleton stands in, a failed load can be retried, and an empty result
 * removes the section. A press on a chip opens the checkout with the session's id, so that it gets
 * booked too; "See all" leads to the whole list.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { BadgeCollectionSectionSkeleton } from '@/components/detail/BadgeCollectionSectionSkeleton'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHost } from '@/host/context/useHost'
import { FeaturedMembershipChips } from '@/host/memberships/featured/FeaturedMembershipChips'
import { Screens } from '@/navigation/screens'
import { useSessionDetail } from '@/sessions/detail/SessionDetailContext'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { VStack } from '@ui/primitives/Stack'

import { useFirstMembershipsForSession } from '@/host/memberships/featured/useFeaturedMemberships'

import { useBuyMembershipForSession } from './useBuyMembershipForSession'

/** The first of the memberships that could pay for the session. */
export function SessionDetailFeaturedMembershipsSection() {
  const { t } = useTranslation()
  const { id: sessionId } = useSessionDetail().basicSession
  const { host } = useHost()
  const navigation = useNavigation()
  // This and the other hooks have to stay above the early returns, since React needs the same
  // hooks in each render.
  const buyMembership = useBuyMembershipForSession(sessionId)
  const { data, isLoading, isLoadingError, refetch } = useFirstMembershipsForSession(sessionId)

  if (isLoading) {
    return <BadgeCollectionSectionSkeleton count={6} widthMin={120} widthMax={160} widthMinIndex={3} />
  }
  if (isLoadingError) return <LoadFailed onRetry={() => void refetch()} />
  // Missing data gives an empty list, so firstPage is undefined and the section renders nothing.
  const [firstPage] = data?.pages ?? []
  if (!firstPage?.payload.length) return null

  // A total equal to SMALL_PAGE_SIZE shows no link, as the first page then holds them all.
  const hasMore = firstPage.pagination.totalCount > SMALL_PAGE_SIZE
  // An empty custom title counts as none and gives way to the translated one.
  return (
    <VStack>
      <SectionHeader
        title={host?.customization?.checkoutEventPacksText || t('Available Memberships')}
        linkText={hasMore ? t('See all') : undefined}
        linkOnPress={() =>
          navigation.navigate(Screens.SESSION_DETAIL_FEATURED_MEMBERSHIP_SELECT, { sessionId })
        }
      />
      <FeaturedMembershipChips memberships={firstPage.payload} onPress={buyMembership} />
    </VStack>
  )
}
