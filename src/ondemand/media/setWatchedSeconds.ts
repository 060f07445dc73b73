/*
 * Sends newly watched seconds to the operation that fits the kind of content, so that callers need
 * only one function.
 */
import { setCourseAudioWatchedSeconds, setCourseVideoWatchedSeconds } from '@/api/operations/courses'
import { setVideoWatchedSeconds } from '@/api/operations/videos'

import type { WatchedContent } from './WatchedContent'

/** The server adds the seconds to those that the member has watched before. */
export const setWatchedSeconds = ({
  secondsWatched,
  ...watched
}: WatchedContent & { secondsWatched: number }) => {
  // The switch narrows the union, so each operation gets the ids of its own kind. `kind` itself
  // goes along in the spread.
  switch (watched.kind) {
    case 'collectionVideo':
      return setVideoWatchedSeconds({ ...watched, secondsWatched })
    case 'courseVideo':
      return setCourseVideoWatchedSeconds({ ...watched, secondsWatched })
    case 'courseAudio':
      return setCourseAudioWatchedSeconds({ ...watched, secondsWatched })
  }
}
