/*
 * Shows the posts of the followed hosts under a collapsing header with the title and the host
 * selector. useFeed supplies the posts, the paging and the failure state, while the member's hosts
 * supply the name and logo for each post. Scroll events go from the list to the shared scroll
 * value, and the measured header height comes back to place the refresh spinner. A tap on a post
 * opens its detail screen, whose code is preloaded beforehand.
 */
import { useNavigation, useScrollToTop } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { LayoutChangeEvent } from 'react-native'

import { useOpenHost } from '@/bookings/memberEvents/useOpenHost'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { LargeTitle } from '@/components/screens/LargeTitle'
import { usePreloadWhenIdle } from '@/components/screens/usePreloadWhenIdle'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { HostSelector } from '@/host/selector/HostSelector'
import { useOpenHostSearch } from '@/host/selector/useOpenHostSearch'
import { Screens } from '@/navigation/screens'
import { useScrollSharedValue } from '@ui/collapsing-header/ScrollSharedValueContext'
import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { useScrollUpOnEmptyData } from '@ui/collapsing-header/useScrollUpOnEmptyData'
import { FeedIcon } from '@ui/icons/semanticIcons'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { ListItemLineSeparator } from '@ui/lists/ListItemLineSeparator'
import type { ListViewHandle } from '@ui/platform/scroll/listViewTypes'
import { AnimatedView } from '@ui/primitives/AnimatedView'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { preloadPost } from '../feedScreens'
import { PostSkeleton } from '../post/PostSkeleton'
import { FeedItem } from './FeedItem'
import { useFeed } from './useFeed'

/** The member's hosts over the list of their posts. */
export function FeedContent() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostsMap } = useMemberHosts()
  const openHost = useOpenHost()
  const openHostSearch = useOpenHostSearch()
  // The rest object holds the loading, refreshing and paging props and is spread onto the list as
  // it is. Whatever useFeed returns beyond the three names taken out here reaches InfiniteList as
  // a prop.
  const { posts, isFailed, retry, ...paging } = useFeed()

  // One ref serves both the list and useScrollToTop, which scrolls it up when the active tab is
  // pressed again.
  const list = useRef<ListViewHandle>(null)
  useScrollToTop(list)
  usePreloadWhenIdle(preloadPost)
  const { handleScroll } = useScrollSharedValue()
  const { headerStyle, headerOpacityStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()
  // Zero until the first layout, after which the spinner offset follows the real height.
  const [headerHeight, setHeaderHeight] = useState(0)
  // Empty also covers the case where every loaded post belongs to a blocked host, as useFeed
  // filters those out.
  useScrollUpOnEmptyData(posts.length === 0)

  // The view has a single onLayout, so this passes the event on to the collapsing styles and also
  // keeps the height for the list. Dropping either call would leave one of the two without a
  // measurement.
  const handleLayout = (event: LayoutChangeEvent) => {
    handleHeaderLayout(event)
    setHeaderHeight(event.nativeEvent.layout.height)
  }

  // The failure notice sits in the empty component, so a failed request never hides posts that are
  // already there. The host may be undefined when the map doesn't hold the post's host, and
  // FeedItem accepts that.
  return (
    <ScreenContent safeAreaBottom={false} backgroundColor={COLORS.white} overflow="hidden">
      <AnimatedView style={headerStyle} onLayout={handleLayout}>
        <AnimatedView style={headerOpacityStyle}>
          <LargeTitle>{t('Feed')}</LargeTitle>
          <HostSelector followingHostsOnly onPress={openHost} onHostSearchPress={openHostSearch} />
        </AnimatedView>
      </AnimatedView>
      <InfiniteList
        ref={list}
        {...paging}
        data={posts}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: post }) => (
          <FeedItem
            post={post}
            host={hostsMap[post.hostId]}
            onPress={() => navigation.navigate(Screens.POST_DETAIL, { hostId: post.hostId, postId: post.id })}
          />
        )}
        ItemSeparatorComponent={ListItemLineSeparator}
        itemSpacing={0}
        noInitialSpace
        onScroll={handleScroll}
        progressViewOffset={headerHeight}
        ListHeaderComponent={
          <CollapsibleListPaddingHeader>
            <Text variant="headline" role="heading" style={styles.heading}>
              {t('Posts')}
            </Text>
          </CollapsibleListPaddingHeader>
        }
        loadingSkeleton={<PostSkeleton showHost />}
        ListEmptyComponent={
          isFailed ? (
            <LoadFailed onRetry={retry} />
          ) : (
            <ListEmptyComponent
              icon={FeedIcon}
              title={t('No posts yet')}
              description={t('Come back later to see posts from your hosts.')}
              marginH={SPACES[24]}
              marginTop={SPACES[16]}
            />
          )
        }
      />
    </ScreenContent>
  )
}

/**
 * The horizontal padding matches that of FeedItem, which lines the heading up with the posts.
 */
const styles = createStyles({ heading: { paddingTop: SPACES[24], paddingHorizontal: SPACES[24] } })
