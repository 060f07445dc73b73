/*
 * Holds the three tabs of the host's workouts and picks the content for each by its route key. The
 * chosen day lives here, above the tabs, because two of them work with it: the schedule shows and
 * changes it, and the overview sets it before it jumps there.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { CollapsibleBadgedTabBar } from '@/host/tabs/CollapsibleBadgedTabBar'
import { HostWorkoutsTabs } from '@/navigation/hostTabs'
import type { SceneProps } from '@ui/tabs/tabRoute'

import { WorkoutComponentsList } from './WorkoutComponentsList'
import { WorkoutsMain } from './WorkoutsMain'
import { WorkoutsSchedule } from './WorkoutsSchedule'

const { MAIN, SCHEDULE, RECORDS } = HostWorkoutsTabs

/** The host's workouts: today's, those of any day, and the member's records. */
export function HostWorkouts() {
  const { t } = useTranslation()
  // The function runs at the first render only; later the day changes only through setDate.
  const [date, setDate] = useState<Dayjs>(() => dayjs())

  const renderScene = ({ route, jumpTo }: SceneProps) => {
    switch (route.key) {
      case SCHEDULE:
        return <WorkoutsSchedule date={date} onDateSelect={setDate} />
      case RECORDS:
        return <WorkoutComponentsList />
      // Covers MAIN and any key without a case of its own.
      default:
        return <WorkoutsMain setDate={setDate} jumpTo={jumpTo} />
    }
  }

  return (
    <CollapsibleBadgedTabBar
      tabRoutes={[
        { key: MAIN, title: t('Overview') },
        { key: SCHEDULE, title: t('Schedule') },
        { key: RECORDS, title: t('My records') },
      ]}
      renderScene={renderScene}
    />
  )
}
