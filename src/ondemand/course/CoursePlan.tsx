/*
 * Lists the items of a course under their chapters, with a summary of count and duration on top.
 * The course goes through getCoursePlan to become ordered groups; the flattened groups feed
 * useItemLock, which decides row by row whether an item opens. A press on an open row goes to
 * useOpenCourseItem, which picks the screen.
 */
import { useTranslation } from 'react-i18next'

import type { Course } from '@/api/records/ondemand'
import { formatDurationMinimal } from '@/components/ondemand/durations'
import { formatItemCount } from '@/ondemand/formatItemCount'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { getCoursePlan } from './coursePlan'
import { CoursePlanRow } from './CoursePlanRow'
import { useItemLock } from './useItemLock'
import { useOpenCourseItem } from './useOpenCourseItem'

/** The items of a course, by chapter. */
export function CoursePlan({ course }: { course: Course }) {
  const { t } = useTranslation()
  const openItem = useOpenCourseItem(course)
  const groups = getCoursePlan(course)
  // The order matters here: a quiz in a dripped course opens with the item before it in this list,
  // which may belong to the previous chapter.
  const items = groups.flatMap(group => group.items)
  const isUnlocked = useItemLock(course, items)
  const { durationInSeconds, chapters, videos, audios, pdfs, quizzes } = course
  const itemCount = videos.length + audios.length + pdfs.length + quizzes.length

  // Row keys join kind and id because ids are unique only within a kind: video 3 and audio 3 can
  // stand in one group. A duration of 0 or null leaves its line out.
  return (
    <VStack style={styles.card}>
      <VStack>
        <Text variant="headline" role="heading">
          {t('Course Plan')}
        </Text>
        <Text variant="caption1" color={COLORS.blacks[100]}>
          {formatItemCount(t, itemCount, chapters.length)}
        </Text>
        {!!durationInSeconds && (
          <Text variant="caption1" color={COLORS.blacks[100]}>
            {formatDurationMinimal(durationInSeconds)}
          </Text>
        )}
      </VStack>
      {groups.map(group => (
        <VStack key={group.id} gap={SPACES[16]}>
          {!!group.title && (
            <Text variant="footnoteBold" role="heading">
              {group.title}
            </Text>
          )}
          {group.items.map(item => (
            <CoursePlanRow
              key={`${item.kind}-${item.id}`}
              item={item}
              isUnlocked={isUnlocked(item)}
              onPress={() => openItem(item)}
            />
          ))}
        </VStack>
      ))}
    </VStack>
  )
}

const styles = createStyles({
  card: {
    gap: SPACES[16],
    padding: SPACES[16],
    marginBottom: SPACES[24],
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.gray[100],
  },
})
