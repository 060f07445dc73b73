/*
 * Plays a video in the browser's own video element, whose media events drive the two state flags,
 * while the ref lets the returned functions reach the element.
 */
import { useRef, useState } from 'react'

import type { Video, VideoEvents } from './types'

const viewStyle = { position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' } as const

/** Starts to play at once. */
export const useVideo = (url: string, { onEnd }: VideoEvents): Video => {
  const video = useRef<HTMLVideoElement>(null)
  const [isPlaying, setPlaying] = useState(false)
  const [hasFailed, setFailed] = useState(false)

  return {
    view: (
      <video
        ref={video}
        src={url}
        controls
        autoPlay
        playsInline
        style={viewStyle}
        onPlaying={() => setPlaying(true)}
        onWaiting={() => setPlaying(false)}
        onPause={() => setPlaying(false)}
        onEnded={onEnd}
        onLoadStart={() => setFailed(false)}
        onError={() => setFailed(true)}
      />
    ),
    isPlaying,
    hasFailed,
    // 0 until the element is mounted.
    getCurrentTime: () => video.current?.currentTime ?? 0,
    // Loading again fires loadstart, which clears hasFailed, and autoPlay then starts the video
    // once more.
    retry: () => video.current?.load(),
  }
}
