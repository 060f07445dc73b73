import { useIsFocused } from '@react-navigation/native'

import { getFeedsByAuthor } from '@/api/operations/feed'
import { nextFeedPage } from '@/api/queries/nextPageRules'
import { QUERY_FEED } from '@/api/queries/queryKeys'
import { useLongListQuery } from '@/api/queries/useLongListQuery'
import { toListPaging } from '@/components/lists/toListPaging'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

const PAGE_SIZE = 3

/** The posts of the followed hosts, and what their list needs to page and refresh. */
export const useFeed = () => {
  const isFocused = useIsFocused()
  const { allowedFollowingHosts, isHostLoading, isHostFailed, retryHosts } = useMemberHosts()
  const { blockedHosts } = useHostChoices()
  // The posts of blocked hosts aren't asked for: whole pages could be theirs.
  const hostIds = allowedFollowingHosts.map(({ id }) => id).filter(id => !blockedHosts.includes(id))

  const feed = useLongListQuery(
    [QUERY_FEED, { hostIds }],
    getFeedsByAuthor({ hostIds, pageSize: PAGE_SIZE }),
    {
      enabled: isFocused && hostIds.length > 0,
      keepPreviousData: true,
      getItems: ({ data }) => data,
      getNextPageParam: ({ items, lastPage, hasShrunk }) => {
        const next = nextFeedPage(lastPage)
        const nextByCount = Math.floor(items.length / PAGE_SIZE) + 1
        // Posts that came or went since have moved the others to later or earlier pages.
        return next && (hasShrunk ? nextByCount : Math.max(next, nextByCount))
      },
    },
  )

  const areHostsMissing = hostIds.length === 0 && isHostFailed

  return {
    ...toListPaging(feed),
    onRefresh: feed.beginAnew,
    posts: feed.items?.filter(({ hostId }) => !blockedHosts.includes(hostId)) ?? [],
    isFailed: feed.isLoadingError || areHostsMissing,
    retry: areHostsMissing ? retryHosts : () => void feed.refetch(),
    isLoading: isHostLoading || (hostIds.length > 0 && feed.isPending),
  }
}
