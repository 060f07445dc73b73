/*
 * Plays a video through an expo-video player: the hook owns the player, turns its events into
 * render state, and hands out the view together with the functions that act on it.
 */
import { useEvent, useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { StyleSheet } from 'react-native'

import type { Video, VideoEvents } from './types'

/** Starts to play at once. */
export const useVideo = (url: string, { onEnd }: VideoEvents): Video => {
  const player = useVideoPlayer(url, newPlayer => newPlayer.play())
  // The player's present state serves until the first event comes.
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing })
  useEventListener(player, 'playToEnd', onEnd)
  const { status } = useEvent(player, 'statusChange', { status: player.status })

  return {
    view: <VideoView player={player} contentFit="contain" nativeControls style={StyleSheet.absoluteFill} />,
    isPlaying,
    hasFailed: status === 'error',
    getCurrentTime: () => player.currentTime,
    // Loading the same address anew does not start it, so play follows once the source is
    // replaced.
    retry: () => void player.replaceAsync(url).then(() => player.play()),
  }
}
