import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { SessionDetailContent } from './SessionDetailContent'
import { SessionDetailContextProvider } from './SessionDetailContextProvider'

/** One session of the host, and the next step that fits the member's standing. */
export function SessionDetail() {
  const params = useScreenParams(Screens.SESSION_DETAIL)

  return (
    <SessionDetailContextProvider {...params}>
      <SessionDetailContent />
    </SessionDetailContextProvider>
  )
}
