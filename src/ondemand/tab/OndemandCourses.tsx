/*
 * Shows courses as a list of cards that loads page by page. useCourses supplies the pages, whose
 * payloads are flattened into one list; before the first page arrives the items are undefined, and
 * the list has skeletons to show. Pressing a card opens the course's detail screen with its id.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { CourseSummary } from '@/api/records/ondemand'
import { CourseCard } from '@/components/ondemand/CourseCard'
import { formatDurationMinimal } from '@/components/ondemand/durations'
import { HostTabList } from '@/host/tabs/HostTabList'
import { Screens } from '@/navigation/screens'
import { useCourses } from '@/ondemand/courseReads'
import { formatItemCount } from '@/ondemand/formatItemCount'
import { CourseCardSkeleton } from '@ui/cards/CourseCardSkeleton'
import { Box } from '@ui/primitives/Box'
import { SPACES } from '@ui/theme/spaces'

export function OndemandCourses() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const courses = useCourses()

  // A duration that is missing or 0 gives no duration text. Whether a preview image exists goes
  // along to the detail screen, which can't know it before the course has loaded.
  return (
    <HostTabList
      query={courses}
      items={courses.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: course }) => (
        <Box paddingH={SPACES[8]}>
          <CourseCard
            title={course.title}
            descriptionText={formatItemCount(t, countItems(course), course.chapterCount)}
            durationText={
              course.durationInSeconds ? formatDurationMinimal(course.durationInSeconds) : undefined
            }
            imageUrl={course.previewImage}
            status={course.status}
            onPress={() =>
              navigation.navigate(Screens.COURSE_DETAIL, {
                courseId: course.id,
                showHeroImageSkeleton: !!course.previewImage,
              })
            }
          />
        </Box>
      )}
      initialSpace={24}
      loadingSkeleton={<CourseCardSkeleton />}
      loadingSkeletonCount={6}
    />
  )
}

/**
 * A missing count adds nothing: 3 videos and 2 PDFs without the other two counts make 5. Chapters
 * stay out of the sum and are passed to the text separately.
 */
const countItems = ({ videoCount = 0, pdfCount = 0, quizzesCount = 0, audioCount = 0 }: CourseSummary) =>
  videoCount + pdfCount + quizzesCount + audioCount
