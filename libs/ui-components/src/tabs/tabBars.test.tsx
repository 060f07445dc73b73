/*
 * Tests when the two bars build their scenes, which scene they show and what they report. The test
 * scene does the watching: it logs its key in a mock when it mounts, and prints its own key beside
 * that of the tab shown. A text such as "days of days" therefore proves that a scene exists and
 * that its tab is the chosen one. Pressing that text calls jumpTo, which tries switching from
 * within a scene.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'

import { BadgedTabBar } from './BadgedTabBar'
import { IconTabBar } from './IconTabBar'
import type { SceneProps, TabRoute } from './tabRoute'
import { useTabView } from './TabView'

const days: TabRoute = { key: 'days', title: 'Day by day', count: 3 }
const courses: TabRoute = { key: 'courses', title: 'Courses', count: 0 }
const retreats = { key: 'retreats', title: 'Retreats' }

const built = jest.fn()
// The mock is shared by all tests here, and they compare its full list of calls.
beforeEach(() => built.mockClear())

function Scene({ route, jumpTo }: SceneProps) {
  const { route: shown } = useTabView()
  // Runs on mounting or for another key, not on a plain render, so a second entry for a key would
  // mean that its scene was rebuilt.
  useEffect(() => built(route.key), [route.key])
  return (
    <Text onPress={() => jumpTo('courses')}>
      {route.key} of {shown?.key}
    </Text>
  )
}
const renderScene = (scene: SceneProps) => <Scene {...scene} />

describe('the bar of pills', () => {
  it('builds a scene when its tab is first chosen, and keeps it', () => {
    const onIndexChange = jest.fn()
    render(
      <BadgedTabBar
        tabRoutes={[days, courses, retreats]}
        renderScene={renderScene}
        onIndexChange={onIndexChange}
      />,
    )
    // The other two tabs have no scene yet.
    expect(built.mock.calls).toEqual([['days']])

    fireEvent.press(screen.getByText('Courses'))
    fireEvent.press(screen.getByText('Day by day'))
    expect(onIndexChange.mock.calls).toEqual([[1], [0]])
    // Going back to the first tab adds no entry: its scene was kept.
    expect(built.mock.calls).toEqual([['days'], ['courses']])
    expect(screen.getByText('days of days')).toBeTruthy()
  })

  it('shows the last tab when the chosen one is gone', () => {
    render(
      <BadgedTabBar tabRoutes={[days, courses, retreats]} renderScene={renderScene} initialTabIndex={2} />,
    )
    // Index 2 is now past the end, so index 1, the last one left, is expected.
    screen.rerender(
      <BadgedTabBar tabRoutes={[days, courses]} renderScene={renderScene} initialTabIndex={2} />,
    )
    expect(screen.getByText('courses of courses')).toBeTruthy()
  })

  it('stays on the chosen tab when one before it is gone', () => {
    render(<BadgedTabBar tabRoutes={[days, courses, retreats]} renderScene={renderScene} />)
    fireEvent.press(screen.getByText('Courses'))

    // Courses moves from index 1 to 0. A bar that held on to the number would show retreats
    // instead.
    screen.rerender(<BadgedTabBar tabRoutes={[courses, retreats]} renderScene={renderScene} />)
    expect(screen.getByText('courses of courses')).toBeTruthy()
  })

  it('needs no row for a single tab, and shows no count of 0', () => {
    // Even loading brings up no row while there is just one tab.
    render(<BadgedTabBar tabRoutes={[days]} renderScene={renderScene} isLoading />)
    expect(screen.queryByRole('tablist')).toBeNull()

    screen.rerender(<BadgedTabBar tabRoutes={[days, courses]} renderScene={renderScene} />)
    expect(screen.getByText('3')).toBeTruthy()
    // The count of courses is 0, and that of days is the 3 found above.
    expect(screen.queryByText('0')).toBeNull()
  })
})

describe('the bar of icons', () => {
  const onIndexChange = jest.fn()
  // The active index stays 0 whatever is reported, so each switch to courses counts as a change.
  // Passing undefined picks the default tabs.
  const renderTabs = (tabRoutes = [days, courses], isLoading = false) => (
    <IconTabBar
      tabRoutes={tabRoutes}
      activeIndex={0}
      isLoading={isLoading}
      renderScene={renderScene}
      onIndexChange={onIndexChange}
    />
  )

  it('reports no change while it loads', () => {
    render(renderTabs(undefined, true))
    // Calls jumpTo('courses') from the scene, which is there even while the bar loads.
    fireEvent.press(screen.getByText('days of days'))
    expect(onIndexChange).not.toHaveBeenCalled()
    expect(screen.queryByTestId('icon-tab-bar-courses')).toBeNull()

    screen.rerender(renderTabs())
    fireEvent.press(screen.getByText('days of days'))
    fireEvent.press(screen.getByTestId('icon-tab-bar-courses'))
    // One call comes from the scene's jumpTo, the other from the tab itself.
    expect(onIndexChange.mock.calls).toEqual([[1], [1]])
  })

  it('keeps the open scene when other tabs come or go, and builds a new one when it goes itself', () => {
    render(renderTabs())
    screen.rerender(renderTabs([days, retreats, courses]))
    // The new tab went in behind days, which keeps both its index and its key.
    expect(built.mock.calls).toEqual([['days']])

    screen.rerender(renderTabs([retreats, courses]))
    // Index 0 now belongs to retreats, so that scene is built; courses was never shown.
    expect(built.mock.calls).toEqual([['days'], ['retreats']])
  })
})
