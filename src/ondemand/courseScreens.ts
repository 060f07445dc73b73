// The screens of a course, which are loaded together.
export { CourseDetail } from './course/CourseDetail'
export { CourseAudioDetail } from './courseItems/CourseAudioDetail'
export { CoursePDFDetail } from './courseItems/CoursePDFDetail'
export { CourseQuizDetail } from './courseItems/CourseQuizDetail'
export { CourseVideoDetail } from './courseItems/CourseVideoDetail'
export { QuizContent } from './quiz/QuizContent'
export { QuizQuestionReview } from './quiz/QuizQuestionReview'
export { QuizResult } from './quiz/QuizResult'
