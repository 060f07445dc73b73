import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

import { setCourseAudioWatchedSeconds, setCourseVideoWatchedSeconds } from '@/api/operations/courses'
import { setVideoWatchedSeconds } from '@/api/operations/videos'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { PROGRESS_INTERVAL_MS, VideoPlayerComponent } from '@ui/media/VideoPlayerComponent'

/** What the member's progress is kept for. */
export type WatchedContent = { hostId: number } & (
  | { kind: 'collectionVideo'; collectionVideoId: number }
  | { kind: 'courseVideo'; courseId: number; courseVideoId: number }
  | { kind: 'courseAudio'; courseAudioId: number }
)

/** Plays a film or a sound over the whole screen, and reports how much of it the member has watched. */
export function VideoPlayer() {
  const navigation = useNavigation()
  const { url, watched } = useScreenParams(Screens.VIDEO_PLAYER)
  const { mutate: reportWatched } = usePlavernMutation(setWatchedSeconds)

  useEffect(() => {
    if (!url) navigation.goBack()
  }, [url, navigation])

  if (!url) return null
  return (
    <VideoPlayerComponent
      url={url}
      onClose={navigation.goBack}
      onProgress={
        watched && (() => reportWatched({ ...watched, secondsWatched: PROGRESS_INTERVAL_MS / 1000 }))
      }
    />
  )
}

/** The server adds the seconds to those that the member has watched before. */
const setWatchedSeconds = ({ secondsWatched, ...watched }: WatchedContent & { secondsWatched: number }) => {
  switch (watched.kind) {
    case 'collectionVideo':
      return setVideoWatchedSeconds({ ...watched, secondsWatched })
    case 'courseVideo':
      return setCourseVideoWatchedSeconds({ ...watched, secondsWatched })
    case 'courseAudio':
      return setCourseAudioWatchedSeconds({ ...watched, secondsWatched })
  }
}
