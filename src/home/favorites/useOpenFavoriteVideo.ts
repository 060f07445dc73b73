/*
 * Turns a pressed video into a nested navigation: to the host first, then to the video's screen
 * inside it, telling that screen whether to expect an image.
 */
import { useNavigation } from '@react-navigation/native'

import type { PressedVideo } from '@/components/ondemand/mapCollectionVideoDtoToVideoCard'
import { Screens } from '@/navigation/screens'

/** Opens a video within its host. */
export const useOpenFavoriteVideo = () => {
  const navigation = useNavigation()

  return ({ hostId, videoId, hasImage }: PressedVideo) =>
    navigation.navigate(Screens.HOST, {
      hostId,
      screen: Screens.COLLECTION_VIDEO_DETAIL,
      params: { videoId, showHeroImageSkeleton: hasImage },
    })
}
