import type { BasicSession } from '@/api/records/sessions'

/** How to join the stream. The online half of a hybrid class has its own meeting. */
export const getStreamInfo = ({
  onlineSession,
  zoomLink,
  password,
}: Pick<BasicSession, 'onlineSession' | 'zoomLink' | 'password'>) => ({
  zoomLink: onlineSession?.zoomLink || zoomLink,
  password: onlineSession?.password || password,
})
