/*
 * Decides what a host's page shows: a retry screen, a header above an empty notice, or a header
 * above tabs with a floating selector. The hooks supply the host, its counts, the tab list and the
 * current index, and they all run before the first return so that their order stays the same on
 * each render. The tab bar sits in a second collapsible header provider, nested in the one around
 * this component and offset by that header's animated height. Scenes are looked up by the key of
 * the tab route.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { ScreenBoundary } from '@/components/screens/screenLayout'
import { usePreloadWhenIdle } from '@/components/screens/usePreloadWhenIdle'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHost } from '@/host/context/useHost'
import { useSetMemberHomeLocation } from '@/host/locations/useSetMemberHomeLocation'
import { HostFloatingSelector } from '@/hostPage/floatingSelector/HostFloatingSelector'
import { HostHeader } from '@/hostPage/header/HostHeader'
import { hostTabScenes, preloadSessions } from '@/hostPage/hostTabScenes'
import { useHostTabNavigator } from '@/host/tabs/HostTabNavigatorContext'
import { useHostEntitiesCount } from '@/host/tabs/useHostEntitiesCount'
import { useHostTabProps } from '@/host/tabs/useHostTabProps'
import { useHostTabs } from '@/host/tabs/useHostTabs'
import { HostTabs } from '@/navigation/hostTabs'
import { usePrefetchHostSessionsCount } from '@/sessions/schedule/useHostSessionsCount'
import {
  CollapsibleHeaderContextProvider,
  useCollapsibleHeader,
} from '@ui/collapsing-header/CollapsibleHeaderContext'
import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { createStyles } from '@ui/styles/createStyles'
import { ICON_TAB_BAR_HEIGHT, IconTabBar, type IconTabBarProps } from '@ui/tabs/IconTabBar'
import type { SceneProps } from '@ui/tabs/tabRoute'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { useHostNavigationBar } from './useHostNavigationBar'

/**
 * The element type admits undefined because `includes` is asked about `shownTab`, which is
 * undefined when no tab stands at the index; the answer is then false.
 */
const tabsWithLocations: readonly (string | undefined)[] = [HostTabs.SESSIONS, HostTabs.RETAIL_PRODUCTS]
const tabsWithChildren: readonly (string | undefined)[] = [
  HostTabs.MAIN,
  HostTabs.SESSIONS,
  HostTabs.ONDEMAND,
  HostTabs.MEMBERSHIPS,
]

/**
 * A Map answers undefined for a key without a scene, where a plain object could return an
 * inherited property.
 */
const scenes = new Map(Object.entries(hostTabScenes))

const renderScene = ({ route }: SceneProps) => {
  const Scene = scenes.get(route.key)
  return (
    Scene && (
      <ScreenBoundary>
        <Scene />
      </ScreenBoundary>
    )
  )
}

const renderNothing = () => null

export function HostRootContent() {
  const { t } = useTranslation()
  const { host, isError, refetch } = useHost()
  const { isLoading } = useHostTabs()
  const counts = useHostEntitiesCount()
  const { index, setIndex, isTabKnown } = useHostTabNavigator()
  const tabs = useHostTabProps()
  // Read from the provider around this component, not from the one rendered below, so it measures
  // the host header without the tab bar.
  const { totalAnimatedHeaderHeight } = useCollapsibleHeader()
  const { headerOpacityStyle } = useCollapsibleHeaderStyles()
  useHostNavigationBar()
  useSetMemberHomeLocation()
  usePreloadWhenIdle(preloadSessions)
  usePreloadWhenIdle(usePrefetchHostSessionsCount())

  // The main tab offers to ask for failed counts again; some hosts have none.
  const hasNoTabs = counts.isLoadingError && !tabs.some(({ key }) => key === HostTabs.MAIN)
  // An error alone doesn't replace the page: while a host is still at hand, a failed request
  // leaves it on screen.
  if ((isError && !host) || hasNoTabs) {
    // Both requests are repeated, whichever of them failed, since either can lead here.
    return <LoadFailed onRetry={() => void Promise.all([refetch(), counts.refetch()])} />
  }

  // With no tabs and failed counts, `hasNoTabs` has already led to the retry screen, so an empty
  // list here doesn't come from a failed first load of the counts.
  if (tabs.length === 0) {
    return (
      <View style={styles.page}>
        <HostHeader />
        <View style={styles.empty}>
          <ListEmptyComponent title={t('Nothing here yet...')} />
        </View>
      </View>
    )
  }

  const shownTab = tabs[index]?.key
  return (
    <View style={styles.page}>
      <HostHeader />
      <CollapsibleHeaderContextProvider
        topOffsetValue={totalAnimatedHeaderHeight}
        expectedHeight={ICON_TAB_BAR_HEIGHT}
      >
        <CollapsibleIconTabBar
          tabRoutes={tabs}
          // A tab shown only until the right one is known would flash.
          renderScene={isTabKnown ? renderScene : renderNothing}
          isLoading={isLoading}
          activeIndex={index}
          onIndexChange={setIndex}
          tabBarViewProps={{ style: headerOpacityStyle }}
        />
        <HostFloatingSelector
          offsetBottom={shownTab === HostTabs.SESSIONS}
          showLocations={tabsWithLocations.includes(shownTab)}
          showChildren={tabsWithChildren.includes(shownTab)}
        />
      </CollapsibleHeaderContextProvider>
    </View>
  )
}

/** The row of the host's tabs, which moves with the header above it. */
function CollapsibleIconTabBar(props: IconTabBarProps) {
  // This has to be a component of its own, rendered inside the inner provider: the same hook
  // called in HostRootContent reads the outer header's context instead.
  const { headerStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()

  return (
    <IconTabBar {...props} tabBarViewContainerProps={{ style: headerStyle, onLayout: handleHeaderLayout }} />
  )
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: COLORS.gray[100], overflow: 'hidden' },
  empty: { flex: 1, justifyContent: 'center', paddingHorizontal: SPACES[24] },
})
