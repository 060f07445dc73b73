import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { PROGRESS_INTERVAL_MS, VideoPlayerComponent } from '@ui/media/VideoPlayerComponent'

import { setWatchedSeconds } from './setWatchedSeconds'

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
