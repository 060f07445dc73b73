/** What the member's progress is kept for. */
export type WatchedContent = { hostId: number } & (
  | { kind: 'collectionVideo'; collectionVideoId: number }
  | { kind: 'courseVideo'; courseId: number; courseVideoId: number }
  | { kind: 'courseAudio'; courseAudioId: number }
)
