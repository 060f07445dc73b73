/*
 * Turns an item of the course plan into a navigation call. Host name and picture travel along as
 * parameters, so the item's screen can show them without reading the course again.
 */
import { useNavigation } from '@react-navigation/native'

import type { Course } from '@/api/records/ondemand'
import { Screens } from '@/navigation/screens'

import type { CoursePlanItem } from './coursePlan'

/** Opens an item of a course's plan on the screen of its kind. */
export const useOpenCourseItem = ({ title: courseTitle, host }: Course) => {
  const navigation = useNavigation()
  const visit = { hostName: host.name, hostImage: host.profileImage }

  return ({ kind, id, image }: CoursePlanItem) => {
    switch (kind) {
      case 'video':
        // The video's screen gets no courseTitle, so CourseItemView shows no link back there. A
        // missing or empty image means no skeleton.
        return navigation.navigate(Screens.COURSE_VIDEO_DETAIL, {
          ...visit,
          videoId: id,
          showHeroImageSkeleton: !!image,
        })
      case 'audio':
        return navigation.navigate(Screens.COURSE_AUDIO_DETAIL, { ...visit, courseTitle, audioId: id })
      case 'pdf':
        return navigation.navigate(Screens.COURSE_PDF_DETAIL, { ...visit, courseTitle, pdfId: id })
      case 'quiz':
        return navigation.navigate(Screens.COURSE_QUIZ_DETAIL, { ...visit, courseTitle, quizId: id })
    }
  }
}
