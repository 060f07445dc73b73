import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { getHostCourses } from '@/api/operations/courses'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_HOST_COURSES } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import type { CourseSummary } from '@/api/records/ondemand'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { toListPaging } from '@/components/lists/toListPaging'
import { CourseCard } from '@/components/ondemand/CourseCard'
import { formatDurationMinimal } from '@/components/ondemand/formatDurationMinimal'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { Screens } from '@/navigation/screens'
import { formatItemCount } from '@/ondemand/formatItemCount'
import { CourseCardSkeleton } from '@ui/cards/CourseCardSkeleton'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { Box } from '@ui/primitives/Box'
import { SPACES } from '@ui/theme/spaces'

/** The chooser of children and locations floats over the list's end. */
const BOTTOM_SPACE = 80

/** The host's courses. */
export function OndemandCourses() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const { ref, ...list } = useHostTabList()
  const courses = usePlavernInfiniteQuery([QUERY_HOST_COURSES, hostId], getHostCourses({ hostId }), {
    // The server's own page size: none is asked for.
    getNextPageParam: nextPageWhileFull(DEFAULT_PAGE_SIZE),
  })

  return (
    <InfiniteList
      ref={ref}
      {...list}
      {...toListPaging(courses)}
      data={courses.data?.pages.flatMap(({ payload }) => payload)}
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
      ListHeaderComponent={CollapsibleListPaddingHeader}
      ListEmptyComponent={courses.isLoadingError && <LoadFailed onRetry={() => void courses.refetch()} />}
      emptyComponentText={courses.isLoadingError ? undefined : t('No items to display')}
      loadingSkeleton={<CourseCardSkeleton />}
      loadingSkeletonCount={6}
      safeAreaBottom
      extraBottomSpace={BOTTOM_SPACE}
    />
  )
}

const countItems = ({ videoCount = 0, pdfCount = 0, quizzesCount = 0, audioCount = 0 }: CourseSummary) =>
  videoCount + pdfCount + quizzesCount + audioCount
