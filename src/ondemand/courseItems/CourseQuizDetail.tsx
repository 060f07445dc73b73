/*
 * Introduces a quiz of a course in the common item view, with its number of questions, and leads
 * on to the screen where it is taken. That screen receives only the quiz id.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useQuiz } from '@/ondemand/courseReads'
import { Button } from '@ui/buttons/Button'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { PropertiesSectionItem } from '@ui/notes/PropertiesSectionItem'

import { CourseItemView } from './CourseItemView'

export function CourseQuizDetail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { quizId, ...visit } = useScreenParams(Screens.COURSE_QUIZ_DETAIL)
  const quiz = useQuiz(quizId)
  // Zero while the quiz loads as well as for a quiz without questions; the line is left out in
  // both cases. Comparing with 0 below yields false, where a bare count would hand the number 0 to
  // React Native to render.
  const count = quiz.data?.questions.length ?? 0

  return (
    <CourseItemView
      descriptorText={t('Quiz')}
      query={quiz}
      visit={visit}
      properties={
        count > 0 && (
          <PropertiesSectionItem
            iconName={PlavernIcon.FaqOutline_20}
            text={t('{{count}} questions', { count })}
          />
        )
      }
      cta={
        <Button
          leadingIcon={PlavernIcon.StaffTasksOutline_20}
          onPress={() => navigation.navigate(Screens.COURSE_QUIZ, { quizId })}
        >
          {t('Start the quiz')}
        </Button>
      }
    />
  )
}
