/*
 * Lays out the screen that audios, videos, pdfs and quizzes of a course share. The caller passes
 * its query and the course details from the route; this view picks between failure, loading and
 * content. Whatever it doesn't use itself, such as the button and the hero image, goes on to
 * BaseDetailView unchanged.
 */
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import { BaseDetailView } from '@/components/detail/BaseDetailView'
import { DetailDescriptionSection } from '@/components/detail/DetailDescriptionSection'
import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import { HostedBySection } from '@/components/detail/HostedBySection'
import { NavigationSection } from '@/ondemand/NavigationSection'

/** What a course item's screen shows of its course. */
export type CourseItemVisit = {
  hostName: string
  hostImage: string
  /** Names the link back to the course. */
  courseTitle?: string
}

interface CourseItemViewProps {
  /** What kind of item it is. */
  descriptorText: string
  /**
   * Only the part of a query result that is needed here, so the queries of all four kinds fit.
   */
  query: {
    data?: { title: string; description: string | null }
    isLoadingError: boolean
    refetch: () => unknown
  }
  visit: CourseItemVisit
  cta?: ReactNode
  heroImageComponent?: ReactNode
  heroImageAspectRatio?: number
  showHeroImageSkeleton?: boolean
  /** Facts under the title. */
  properties?: ReactNode
  children?: ReactNode
}

/** What the screens of all kinds of course items have in common. */
export function CourseItemView({
  descriptorText,
  query: { data: item, isLoadingError, refetch },
  visit: { courseTitle, hostName, hostImage },
  properties,
  children,
  ...frame
}: CourseItemViewProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  // Goes back rather than navigating to the course, so it relies on the course being the screen
  // beneath. The focus check makes a second quick tap harmless: once this screen is being left,
  // another goBack would close the course as well.
  const goToCourse = () => {
    if (navigation.isFocused()) navigation.goBack()
  }

  // Concerns a failed first load only; if a later read fails, the item already there stays
  // visible.
  if (isLoadingError) return <DetailLoadFailed onRetry={() => void refetch()} />
  return (
    <BaseDetailView isLoading={!item} {...frame}>
      {item && (
        <>
          <DetailTitleSection title={item.title} descriptorText={descriptorText} />
          {properties}
          <HostedBySection hostName={hostName} hostImage={hostImage} />
          {!!item.description && <DetailDescriptionSection description={item.description} />}
          {children}
          {!!courseTitle && (
            <NavigationSection title={t('Course')} buttonText={courseTitle} onPress={goToCourse} />
          )}
        </>
      )}
    </BaseDetailView>
  )
}
