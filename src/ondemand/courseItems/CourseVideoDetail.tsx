/*
 * Shows a video of a course in the common item view, with its still as hero image and a link to an
 * attached pdf, if there is one. The still and the button share one handler, which opens the
 * player and then invalidates the cached course.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { QUERY_HOST_COURSE_DETAIL } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { VIDEO_STILL_RATIO, VideoDetailHeroImage } from '@/components/ondemand/VideoDetailHeroImage'
import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useCourseVideo } from '@/ondemand/courseReads'
import { ViewPdfButton } from '@/ondemand/ViewPdfButton'
import { WatchButton } from '@/ondemand/WatchButton'

import { CourseItemView } from './CourseItemView'

export function CourseVideoDetail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const invalidate = useInvalidateQueries()
  const { hostId } = useHostContext()
  const { videoId, showHeroImageSkeleton, ...visit } = useScreenParams(Screens.COURSE_VIDEO_DETAIL)
  const query = useCourseVideo(videoId)
  const video = query.data

  const watch = () => {
    // Both the query and the video file may be missing, and a press does nothing then. Past this
    // check the video is known to be loaded.
    const url = video?.videoFile?.url
    if (!url) return
    // The course id comes from the video, as the route's parameters don't carry it.
    const { courseId } = video
    navigation.navigate(Screens.VIDEO_PLAYER, {
      url,
      watched: { kind: 'courseVideo', hostId, courseId, courseVideoId: videoId },
    })
    // The key has to match the one useCourse reads under, or the course would not be refreshed.
    void invalidate([QUERY_HOST_COURSE_DETAIL, { hostId, courseId }])
  }

  return (
    <CourseItemView
      descriptorText={t('Video')}
      query={query}
      visit={visit}
      heroImageAspectRatio={VIDEO_STILL_RATIO}
      showHeroImageSkeleton={!video && showHeroImageSkeleton}
      heroImageComponent={
        video?.thumbnailLink && (
          <VideoDetailHeroImage uri={video.thumbnailLink} alt={video.title} hasAccess onPress={watch} />
        )
      }
      cta={<WatchButton onPress={watch} />}
    >
      {!!video?.pdfAttachment && <ViewPdfButton url={video.pdfAttachment} />}
    </CourseItemView>
  )
}
