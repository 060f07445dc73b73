/*
 * Wraps the feed list, whose code is loaded on demand, in the contexts that its scrolling and
 * collapsing header share.
 */
import { lazyScreens } from '@/components/screens/lazyScreens'
import { useCodePushInstallOnBackground } from '@/updates/useCodePushInstallOnBackground'
import { CollapsibleHeaderContextProvider } from '@ui/collapsing-header/CollapsibleHeaderContext'
import { ScrollSharedValueContextProvider } from '@ui/collapsing-header/ScrollSharedValueContext'

const feed = lazyScreens(() => import('./list/FeedContent'))
const FeedContent = feed.pick('FeedContent')

/**
 * Lets other code load the list's chunk ahead of the first render.
 */
export const preloadFeed = feed.preload

/** The second tab: what the member's hosts write. */
export function Feed() {
  useCodePushInstallOnBackground()

  // FeedContent calls useScrollSharedValue, so it has to render below these providers.
  return (
    <ScrollSharedValueContextProvider>
      <CollapsibleHeaderContextProvider>
        <FeedContent />
      </CollapsibleHeaderContextProvider>
    </ScrollSharedValueContextProvider>
  )
}
