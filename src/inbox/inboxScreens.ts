import { getHostRouteId, type RootScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { lazyScreens } from '@/components/screens/lazyScreens'

declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.INBOX_CHAT]: { hostId: number }
  }
}

const chat = lazyScreens(() => import('./chat/Chat'))

export const preloadChat = chat.preload

export const inboxRootScreens: RootScreen[] = [
  { name: Screens.INBOX_CHAT, look: 'page', component: chat.pick('Chat'), getId: getHostRouteId },
]
