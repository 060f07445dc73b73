/*
 * Shows the videos of one collection in a modal list, page by page, with the title and the
 * collection id taken from the screen's parameters. Choosing a video closes the list and puts that
 * video's detail screen in its place.
 */
import { StackActions, useNavigation } from '@react-navigation/native'

import type { CollectionVideoSummary } from '@/api/records/ondemand'
import { ModalListScreen } from '@/components/modals/ModalListScreen'
import { VideoCard } from '@/components/ondemand/VideoCard'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useCollectionVideos } from '@/ondemand/videoReads'
import { VideoCardSkeleton } from '@ui/cards/VideoCardSkeleton'

import { toListedVideoCard } from './toListedVideoCard'

/** All videos of a collection. */
export function VideoList() {
  const navigation = useNavigation()
  const { title, collectionId } = useScreenParams(Screens.VIDEO_LIST)
  const videos = useCollectionVideos(collectionId)

  const openVideo = ({ id, image }: CollectionVideoSummary) => {
    // A second tap while the list is closing finds it unfocused, and must not close another screen
    // or open a second video.
    if (!navigation.isFocused()) return
    // Closing comes before the push, so that going back from the new video doesn't return to the
    // list: [video 7, list] becomes [video 7, video 9].
    navigation.goBack()
    // The list may have been opened from another video, which stays below.
    navigation.dispatch(
      StackActions.push(Screens.COLLECTION_VIDEO_DETAIL, {
        videoId: id,
        hideNavigationSection: true,
        showHeroImageSkeleton: !!image,
      }),
    )
  }

  return (
    <ModalListScreen
      title={title}
      query={videos}
      items={videos.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: video }) => (
        <VideoCard
          {...toListedVideoCard(video)}
          horizontal
          withInnerPadding={false}
          onPress={() => openVideo(video)}
        />
      )}
      itemSpacing={16}
      loadingSkeleton={<VideoCardSkeleton horizontal />}
    />
  )
}
