/*
 * Declares the parameters of the on-demand routes and lists their screens, some for the root and
 * the others for a host. The declaration merges into `RouteParams`, so `useScreenParams` and
 * navigation calls can be checked against it. Components come from dynamic imports wrapped by
 * `lazyScreens`, where `pick` names the export to show. A new screen with parameters needs both
 * its entry in the interface and one in a list.
 */
import type { QuizQuestion } from '@/api/records/ondemand'
import { lazyScreens } from '@/components/screens/lazyScreens'
import type { HostScreen, RootScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'

import type { CourseItemVisit } from './courseItems/CourseItemView'
import type { WatchedContent } from './media/VideoPlayer'
import type { QuizAnswers } from './quiz/quizAnswers'

declare module '@/navigation/params' {
  interface RouteParams {
    /** A film or a sound, as a stream or a file. Without `watched` nobody hears how much of it was played. */
    [Screens.VIDEO_PLAYER]: { url: string; watched?: WatchedContent }
    [Screens.PDF_VIEWER]: { url: string }
    /**
     * `initialIndex` is a place in `imageUrls`, counted from 0.
     */
    [Screens.IMAGE_VIEWER]: { imageUrls: string[]; initialIndex?: number }
    [Screens.VIDEO_LIST]: { title: string; collectionId: number }
    [Screens.COLLECTION_VIDEO_DETAIL]: {
      videoId: number
      /** For who comes from the collection's list. */
      hideNavigationSection?: boolean
      showHeroImageSkeleton?: boolean
    }
    [Screens.COURSE_DETAIL]: { courseId: number; showHeroImageSkeleton?: boolean }
    /**
     * The screens of course items share `CourseItemVisit`, and each adds the id of its own kind of
     * item.
     */
    [Screens.COURSE_PDF_DETAIL]: CourseItemVisit & { pdfId: number }
    [Screens.COURSE_VIDEO_DETAIL]: CourseItemVisit & { videoId: number; showHeroImageSkeleton?: boolean }
    [Screens.COURSE_AUDIO_DETAIL]: CourseItemVisit & { audioId: number }
    [Screens.COURSE_QUIZ_DETAIL]: CourseItemVisit & { quizId: number }
    [Screens.COURSE_QUIZ]: { quizId: number }
    /**
     * The result is worked out on the device, so it takes the whole questions, with their options,
     * and not just ids.
     */
    [Screens.COURSE_QUIZ_RESULT]: { questions: QuizQuestion[]; answers: QuizAnswers }
    /**
     * `chosenIds` is this one question's part of the answers, and is empty if it was not answered.
     */
    [Screens.COURSE_QUIZ_QUESTION_REVIEW]: { question: QuizQuestion; chosenIds: number[] }
  }
}

/**
 * The three viewers have an import each, so that one can be loaded without the code of the others.
 */
const VideoPlayer = lazyScreens(() => import('./media/VideoPlayer')).pick('VideoPlayer')
const PDFViewer = lazyScreens(() => import('./media/PDFViewer')).pick('PDFViewer')
const ImageViewer = lazyScreens(() => import('./media/ImageViewer')).pick('ImageViewer')

/**
 * The player appears without a transition, and iOS may hide the home indicator while it is open.
 */
export const ondemandRootScreens: RootScreen[] = [
  {
    name: Screens.VIDEO_PLAYER,
    look: 'overlay',
    component: VideoPlayer,
    options: { animation: 'none', autoHideHomeIndicator: true },
  },
  { name: Screens.PDF_VIEWER, look: 'page', component: PDFViewer },
  { name: Screens.IMAGE_VIEWER, look: 'overlay', component: ImageViewer },
]

const VideoList = lazyScreens(() => import('./tab/VideoList')).pick('VideoList')
const CollectionVideoDetail = lazyScreens(() => import('./video/CollectionVideoDetail')).pick(
  'CollectionVideoDetail',
)
/**
 * One import serves the course screens. The names picked below must match the exports of that
 * module.
 */
const courses = lazyScreens(() => import('./courseScreens'))

/**
 * The result is opened from `COURSE_QUIZ` and later pops two screens at once, so a screen put
 * between them would change where the member ends up.
 */
export const ondemandHostScreens: HostScreen[] = [
  { name: Screens.VIDEO_LIST, look: 'modal', component: VideoList },
  { name: Screens.COLLECTION_VIDEO_DETAIL, look: 'detail', component: CollectionVideoDetail },
  { name: Screens.COURSE_DETAIL, look: 'detail', component: courses.pick('CourseDetail') },
  { name: Screens.COURSE_PDF_DETAIL, look: 'detail', component: courses.pick('CoursePDFDetail') },
  { name: Screens.COURSE_VIDEO_DETAIL, look: 'detail', component: courses.pick('CourseVideoDetail') },
  { name: Screens.COURSE_AUDIO_DETAIL, look: 'detail', component: courses.pick('CourseAudioDetail') },
  { name: Screens.COURSE_QUIZ_DETAIL, look: 'detail', component: courses.pick('CourseQuizDetail') },
  { name: Screens.COURSE_QUIZ, look: 'page', component: courses.pick('QuizContent') },
  { name: Screens.COURSE_QUIZ_RESULT, look: 'page', component: courses.pick('QuizResult') },
  {
    name: Screens.COURSE_QUIZ_QUESTION_REVIEW,
    look: 'page',
    component: courses.pick('QuizQuestionReview'),
  },
]
