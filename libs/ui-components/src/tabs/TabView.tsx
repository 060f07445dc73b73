import { createContext, use, useState, type ReactNode } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import type { SceneProps, TabNavigationState, TabRoute } from './tabRoute'

interface TabViewProps {
  navigationState: TabNavigationState
  renderScene: (scene: SceneProps) => ReactNode
  /** Renders the bar above the scenes for the tab that is shown. */
  renderTabBar?: (shown: TabNavigationState) => ReactNode
  onIndexChange: (index: number) => void
  sceneStyle?: StyleProp<ViewStyle>
}

interface TabViewValue {
  navigationState: TabNavigationState
  /** The tab that is shown; absent only while there are no tabs. */
  route: TabRoute | undefined
}

export const TabViewContext = createContext<TabViewValue | undefined>(undefined)

/** Shows one scene at a time. A scene is built when its tab is first shown, and stays from then on. */
export function TabView({
  navigationState,
  renderScene,
  renderTabBar,
  onIndexChange,
  sceneStyle,
}: TabViewProps) {
  const { routes } = navigationState
  // The list of tabs can have become shorter than the tab that was chosen.
  const index = Math.max(0, Math.min(navigationState.index, routes.length - 1))
  const route = routes[index]

  const [openedKeys, setOpenedKeys] = useState<readonly string[]>([])
  if (route && !openedKeys.includes(route.key)) setOpenedKeys([...openedKeys, route.key])

  const jumpTo = (key: string) => {
    const next = routes.findIndex(candidate => candidate.key === key)
    if (next >= 0 && next !== index) onIndexChange(next)
  }

  return (
    <TabViewContext value={{ navigationState: { index, routes }, route }}>
      <View style={styles.view}>
        {renderTabBar?.({ index, routes })}
        <View style={styles.scenes}>
          {routes
            .filter(({ key }) => openedKeys.includes(key))
            .map(opened => (
              <Scene key={opened.key} isShown={opened === route} style={sceneStyle}>
                {renderScene({ route: opened, jumpTo })}
              </Scene>
            ))}
        </View>
      </View>
    </TabViewContext>
  )
}

interface SceneFrameProps {
  isShown: boolean
  style: StyleProp<ViewStyle>
  children: ReactNode
}

/** A scene out of sight keeps its size, so that its lists keep their place. */
function Scene({ isShown, style, children }: SceneFrameProps) {
  return (
    <View
      aria-hidden={!isShown}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, !isShown && styles.hidden, style]}
    >
      {children}
    </View>
  )
}

export const useTabView = () => {
  const context = use(TabViewContext)
  if (!context) throw new Error('useTabView must be used within a TabViewContextProvider')
  return context
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  scenes: { flex: 1, overflow: 'hidden' },
  hidden: {
    opacity: 0,
    // Keeps the keyboard's focus out as well.
    ...Platform.select({ web: { visibility: 'hidden' } as object }),
  },
})
