import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { setCourseAudioWatchedSeconds, setCourseVideoWatchedSeconds } from '@/api/operations/courses'
import { setVideoWatchedSeconds } from '@/api/operations/videos'
import { QUERY_MEMBER_COURSE_VIEWS } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { DOUBLE_TAP_MS } from '@/components/screens/useIsAtRest'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { PROGRESS_INTERVAL_MS, VideoPlayerComponent } from '@ui/media/VideoPlayerComponent'
import { Box } from '@ui/primitives/Box'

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
  const invalidate = useInvalidateQueries()
  const { mutate: reportWatched } = usePlavernMutation(setWatchedSeconds, {
    // It may arrive after the member has come back to the course, where it opens the next item.
    onSuccess: (_, { kind, hostId }) => {
      if (kind !== 'collectionVideo') void invalidate([QUERY_MEMBER_COURSE_VIEWS, { hostId }])
    },
  })

  useEffect(() => {
    if (!url) navigation.goBack()
  }, [url, navigation])

  const [isClosing, setClosing] = useState(false)
  useEffect(() => {
    if (!isClosing) return
    const timer = setTimeout(navigation.goBack, DOUBLE_TAP_MS)
    return () => clearTimeout(timer)
  }, [isClosing, navigation])

  if (!url) return null
  // The page below shows at once, but its own back button lies where a second tap would go.
  if (isClosing) return <Box flex={1} />
  return (
    <VideoPlayerComponent
      url={url}
      onClose={() => setClosing(true)}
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
