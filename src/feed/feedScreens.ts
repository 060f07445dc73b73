/*
 * Registers the post and comments screens with their route parameters, each loaded from its own
 * lazy import.
 */
import { lazyScreens } from '@/components/screens/lazyScreens'
import type { RootScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'

/**
 * Merges into the shared RouteParams, which types the parameters wherever these screens are
 * opened.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.POST_DETAIL]: { hostId: number; postId: number }
    [Screens.POST_COMMENTS]: { postId: number }
  }
}

const post = lazyScreens(() => import('./post/PostDetail'))
const PostComments = lazyScreens(() => import('./comments/PostComments')).pick('PostComments')

/**
 * FeedContent calls this when idle, ahead of the first tap.
 */
export const preloadPost = post.preload

export const feedRootScreens: RootScreen[] = [
  { name: Screens.POST_DETAIL, look: 'page', component: post.pick('PostDetail') },
  { name: Screens.POST_COMMENTS, look: 'page', component: PostComments },
]
