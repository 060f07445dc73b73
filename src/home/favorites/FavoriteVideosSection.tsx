/*
 * Shows the first page of favourite videos as a section of the home page, with a link to the full
 * list if there is more. It tells apart a list known to be empty, which hides the section, from
 * one not known yet, which shows a skeleton, a retry or a note.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { mapCollectionVideoDtoToVideoCard } from '@/components/ondemand/mapCollectionVideoDtoToVideoCard'
import { VideoCard } from '@/components/ondemand/VideoCard'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Screens } from '@/navigation/screens'
import { VideoCardSkeleton } from '@ui/cards/VideoCardSkeleton'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { Section } from '@ui/lists/Section'
import { SPACES } from '@ui/theme/spaces'

import { useFirstFavoriteVideos } from './useFavoriteVideos'
import { useOpenFavoriteVideo } from './useOpenFavoriteVideo'

/** The first of the member's favourite videos. Who has none sees no heading either. */
export function FavoriteVideosSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const openVideo = useOpenFavoriteVideo()
  // The videos aren't read before there are host ids, and a query that hasn't started doesn't
  // count as loading. Without this flag the note for an empty list could flash up while the hosts
  // are still on their way.
  const { isHostLoading } = useMemberHosts()
  // The loading error stands for a failed first read. If a later one fails, the videos already
  // read stay in place.
  const { data, isLoading, isLoadingError, hasNextPage, refetch } = useFirstFavoriteVideos()
  const videos = data?.pages[0]?.payload

  // Undefined must not end up here: it also means a read that is running or has failed, and hiding
  // the section then would take the skeleton and the retry with it.
  if (videos?.length === 0) return null
  return (
    <Section
      title={t('Favorite videos')}
      headerMarginLeft={SPACES[24]}
      headerMarginRight={SPACES[24]}
      initialSpace={24}
      linkText={t('See all')}
      linkOnPress={
        hasNextPage ? () => navigation.navigate(Screens.ALL_MEMBER_FAVORITE_VIDEOS_LIST) : undefined
      }
      isLoading={isLoading || isHostLoading}
      loadingSkeleton={<VideoCardSkeleton />}
      ListEmptyComponent={
        isLoadingError ? (
          <LoadFailed onRetry={() => void refetch()} />
        ) : (
          <ListEmptyComponent
            icon={PlavernIcon.StarOutline_20}
            title={t('No favorite videos yet')}
            description={t('Press “Favorite video” button on the video page and it will appear here.')}
          />
        )
      }
      data={videos}
      renderItem={({ item: video }) => (
        <VideoCard
          {...mapCollectionVideoDtoToVideoCard(video, openVideo)}
          showHostInfo
          withInnerPadding={false}
        />
      )}
    />
  )
}
