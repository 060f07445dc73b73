/*
 * Shows a host's videos and courses as tabs with their counts, leaving out a tab that has nothing
 * to show.
 */
import { useHostEntitiesCount } from '@/host/tabs/useHostEntitiesCount'
import { CollapsibleBadgedTabBar } from '@/host/tabs/CollapsibleBadgedTabBar'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { HostOndemandTabs } from '@/navigation/hostTabs'
import type { SceneProps } from '@ui/tabs/tabRoute'

import { OndemandCourses } from './OndemandCourses'
import { OndemandVideos } from './OndemandVideos'

const { COURSES, VIDEOS } = HostOndemandTabs

/**
 * Defined outside the component, so it stays the same function between renders. Any key but
 * `VIDEOS` leads to the courses.
 */
const renderScene = ({ route: { key } }: SceneProps) =>
  key === VIDEOS ? <OndemandVideos /> : <OndemandCourses />

export function HostOndemand() {
  const { t } = useHostTranslation()
  const { data: counts, isLoading } = useHostEntitiesCount()
  // The filter drops 0 and undefined alike. With 4 videos and 0 courses only the videos remain,
  // and before the counts arrive the list is empty, so the bar also gets `isLoading` and an
  // estimated number of tabs.
  const tabs = [
    { key: VIDEOS, title: t('Videos'), count: counts?.ondemandVideosCount },
    { key: COURSES, title: t('Courses'), count: counts?.ondemandCoursesCount },
  ].filter(({ count }) => count)

  return (
    <CollapsibleBadgedTabBar
      tabRoutes={tabs}
      renderScene={renderScene}
      isLoading={isLoading}
      estimatedTabCount={2}
    />
  )
}
