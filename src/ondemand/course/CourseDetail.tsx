/*
 * Shows one course, read by the id in the route's parameters, inside the common detail frame. The
 * same query result drives everything: the loading state, the retry after a failed first load, the
 * buy button and, once there is data, the sections with the course plan. The buy button gets the
 * whole query, because it has to wait for a new answer before it lets anyone buy.
 */
import { useNavigation } from '@react-navigation/native'

import { EntityType } from '@/api/enumerations/entities'
import { BaseDetailView } from '@/components/detail/BaseDetailView'
import { DetailDescriptionSection } from '@/components/detail/DetailDescriptionSection'
import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import { HostedBySection } from '@/components/detail/HostedBySection'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { BuyButton } from '@/ondemand/BuyButton'
import { useCourse } from '@/ondemand/courseReads'

import { CoursePlan } from './CoursePlan'

const PICTURE_RATIO = 1.5

/** A course: what it is about, and its items as they open for the member. */
export function CourseDetail() {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  // The opener says whether a picture is to be expected; the skeleton is shown only while the
  // course is pending.
  const { courseId, showHeroImageSkeleton } = useScreenParams(Screens.COURSE_DETAIL)
  const query = useCourse(courseId)
  const { data: course, isPending } = query

  // Missing auth counts as no access, so the buy button appears then too. It stays away until a
  // course has loaded, since access is unknown before.
  return (
    <BaseDetailView
      isLoading={isPending}
      heroImageUrl={course?.previewImage}
      heroImageAspectRatio={PICTURE_RATIO}
      showHeroImageSkeleton={isPending && showHeroImageSkeleton}
      cta={
        course &&
        !course.auth?.isAuthorized && (
          <BuyButton
            query={query}
            onPress={() =>
              navigation.navigate(Screens.HOST_CHECKOUT, {
                entityType: EntityType.ONDEMAND_COURSE,
                id: courseId,
              })
            }
          />
        )
      }
    >
      {query.isLoadingError && <LoadFailed onRetry={() => void query.refetch()} />}
      {course && (
        <>
          <DetailTitleSection title={course.title} descriptorText={t('Course', { wording: ['course'] })} />
          <HostedBySection hostName={course.host.name} hostImage={course.host.profileImage} />
          {!!course.description && <DetailDescriptionSection description={course.description} />}
          <CoursePlan course={course} />
        </>
      )}
    </BaseDetailView>
  )
}
