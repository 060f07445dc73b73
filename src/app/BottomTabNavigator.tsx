/*
 * Renders the bottom tab bar with its four tabs. One table gives each tab its pair of icon names,
 * and makeOptions turns a tab's name, translated label and badge flag into the options of that
 * tab. The unread flag is read here, so a change in it renders the navigator again, and it is
 * passed on for the inbox tab alone. The navigator's shared options work out each scene's style
 * from the navigation state.
 */
import { type BottomTabBarButtonProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useTranslation } from 'react-i18next'
import { PlatformPressable } from '@react-navigation/elements'

import { AccountNavigator } from '@/account/AccountNavigator'
import { screenLayout } from '@/components/screens/screenLayout'
import { usePreloadWhenIdle } from '@/components/screens/usePreloadWhenIdle'
import { Feed, preloadFeed } from '@/feed/Feed'
import { Home } from '@/home/Home'
import { ChatList } from '@/inbox/ChatList'
import { useHasUnreadMessages } from '@/inbox/useConversations'
import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'
import { createStyles } from '@ui/styles/createStyles'
import { TabBarIconBadged } from '@ui/tabs/TabBarIconBadged'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { hiddenScene, shiftScene } from './tabScenes'

const Tab = createBottomTabNavigator<RootParamList>()

/**
 * The order within a pair matters: makeOptions takes index 1 for the focused tab and index 0
 * otherwise, so the first tab shows 'home-selected' while it is open and 'home' after the member
 * leaves it.
 */
const tabIcons = {
  [Screens.HOME]: ['home', 'home-selected'],
  [Screens.FEED]: ['feed', 'feed-selected'],
  [Screens.INBOX_CHAT_LIST]: ['inbox', 'inbox-selected'],
  [Screens.ACCOUNT]: ['profile', 'profile-selected'],
} as const
/**
 * Taken from the table, so makeOptions can't be called for a screen that has no icons.
 */
type TabName = keyof typeof tabIcons

export function BottomTabNavigator() {
  const { t } = useTranslation()
  const hasUnreadMessages = useHasUnreadMessages()
  usePreloadWhenIdle(preloadFeed)

  // A badge can only be seen, so with showBadge the accessibility label says it too, as in "Inbox,
  // Unread messages". Without a badge it stays undefined.
  const makeOptions = (name: TabName, label: string, showBadge = false) => ({
    title: label,
    tabBarAccessibilityLabel: showBadge ? `${label}, ${t('Unread messages')}` : undefined,
    tabBarIcon: ({ focused }: { focused: boolean }) => (
      <TabBarIconBadged
        iconName={tabIcons[name][focused ? 1 : 0]}
        color={focused ? COLORS.primary[500] : COLORS.gray[500]}
        showBadge={showBadge}
      />
    ),
    tabBarLabel: ({ focused }: { focused: boolean }) => (
      <Text variant="caption3" color={focused ? COLORS.primary[500] : COLORS.gray[500]} style={styles.label}>
        {label}
      </Text>
    ),
  })

  return (
    <Tab.Navigator
      screenLayout={screenLayout}
      initialRouteName={Screens.HOME}
      screenOptions={({ navigation, route }) => {
        // This runs for each route: only the one whose key equals that of the route at index is
        // focused and goes without hiddenScene.
        const { routes, index } = navigation.getState()
        return {
          headerShown: false,
          animation: 'shift',
          sceneStyleInterpolator: shiftScene,
          sceneStyle: routes[index]?.key === route.key ? undefined : hiddenScene,
          tabBarButton: TabButton,
        }
      }}
    >
      <Tab.Screen name={Screens.HOME} component={Home} options={makeOptions(Screens.HOME, t('Home'))} />
      <Tab.Screen name={Screens.FEED} component={Feed} options={makeOptions(Screens.FEED, t('Feed'))} />
      <Tab.Screen
        name={Screens.INBOX_CHAT_LIST}
        component={ChatList}
        options={makeOptions(Screens.INBOX_CHAT_LIST, t('Inbox'), hasUnreadMessages)}
      />
      <Tab.Screen
        name={Screens.ACCOUNT}
        component={AccountNavigator}
        options={makeOptions(Screens.ACCOUNT, t('Account'))}
      />
    </Tab.Navigator>
  )
}

/** A tab gives no feedback while it's pressed: its icon changes at once. */
function TabButton(props: BottomTabBarButtonProps) {
  return <PlatformPressable {...props} pressOpacity={1} pressColor="transparent" />
}

const styles = createStyles({ label: { fontWeight: '500' } })
