/*
 * Lists all favourite videos in a modal, page by page, and opens the one that is pressed within
 * its host. The query goes to the list screen whole, next to the items taken from its pages.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { ModalListScreen } from '@/components/modals/ModalListScreen'
import { mapCollectionVideoDtoToVideoCard } from '@/components/ondemand/mapCollectionVideoDtoToVideoCard'
import { VideoCard } from '@/components/ondemand/VideoCard'
import { VideoCardSkeleton } from '@ui/cards/VideoCardSkeleton'

import { useAllFavoriteVideos } from './useFavoriteVideos'
import { useOpenFavoriteVideo } from './useOpenFavoriteVideo'

export function AllFavoriteVideosList() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const openVideo = useOpenFavoriteVideo()
  const videos = useAllFavoriteVideos()

  // The pages are joined in the order they were read. Before the first one arrives the items are
  // undefined, which differs from an empty list.
  return (
    <ModalListScreen
      title={t('Favorite Videos')}
      query={videos}
      items={videos.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: video }) => (
        <VideoCard
          {...mapCollectionVideoDtoToVideoCard(video, pressed => {
            // The modal is closed first, so that going back from the video doesn't lead to this
            // list again.
            navigation.goBack()
            openVideo(pressed)
          })}
          horizontal
          withInnerPadding={false}
        />
      )}
      itemSpacing={16}
      loadingSkeleton={<VideoCardSkeleton horizontal />}
    />
  )
}
