import { type RouteProp, useRoute } from '@react-navigation/native'

import type { RootParamList } from '@/navigation/params'
import type { Screens } from '@/navigation/screens'

import { SessionDetailContent } from './SessionDetailContent'
import { SessionDetailContextProvider } from './SessionDetailContextProvider'

/** One session of the host, and the next step that fits the member's standing. */
export function SessionDetail() {
  const { params } = useRoute<RouteProp<RootParamList, typeof Screens.SESSION_DETAIL>>()

  return (
    <SessionDetailContextProvider {...params}>
      <SessionDetailContent />
    </SessionDetailContextProvider>
  )
}
