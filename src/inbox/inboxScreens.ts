/*
 * Registers the chat under two root routes, one as a plain page and one as a modal, and types
 * their params. Both draw on one lazily loaded module, which preloadChat can fetch ahead of time.
 */
import { getHostRouteId, type RootScreen } from '@/navigation/routes'
import { OWN_ARROW } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'
import { lazyScreens } from '@/components/screens/lazyScreens'

declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.INBOX_CHAT]: { hostId: number }
    [Screens.INBOX_CHAT_MODAL]: { hostId: number }
  }
}

const chat = lazyScreens(() => import('./chat/Chat'))

export const preloadChat = chat.preload

/**
 * Shared by both routes, so that they differ in name and options alone.
 */
const chatScreen = { look: 'page', component: chat.pick('Chat'), getId: getHostRouteId } as const

export const inboxRootScreens: RootScreen[] = [
  { name: Screens.INBOX_CHAT, ...chatScreen },
  // A page that is a modal covers all others but modal ones.
  {
    name: Screens.INBOX_CHAT_MODAL,
    ...chatScreen,
    options: { presentation: 'modal', ...OWN_ARROW },
  },
]
