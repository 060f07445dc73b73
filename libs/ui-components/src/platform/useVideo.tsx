import { useEvent } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { StyleSheet } from 'react-native'

import type { Video } from './types'

/** Starts to play at once. */
export const useVideo = (url: string): Video => {
  const player = useVideoPlayer(url, newPlayer => newPlayer.play())
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing })
  const { status } = useEvent(player, 'statusChange', { status: player.status })

  return {
    view: <VideoView player={player} contentFit="contain" nativeControls style={StyleSheet.absoluteFill} />,
    isPlaying,
    hasFailed: status === 'error',
    getCurrentTime: () => player.currentTime,
    retry: () => void player.replaceAsync(url).then(() => player.play()),
  }
}
