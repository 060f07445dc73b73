/*
 * Shows a pdf of a course in the common item view, with a button that opens its link in the PDF
 * viewer.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useCoursePdf } from '@/ondemand/courseReads'
import { Button } from '@ui/buttons/Button'

import { CourseItemView } from './CourseItemView'

export function CoursePDFDetail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { pdfId, ...visit } = useScreenParams(Screens.COURSE_PDF_DETAIL)
  const pdf = useCoursePdf(pdfId)
  const url = pdf.data?.pdfLink

  // The button appears only once the loaded pdf has a link, so the viewer is never opened without
  // one from here.
  return (
    <CourseItemView
      descriptorText={t('PDF')}
      query={pdf}
      visit={visit}
      cta={
        url && (
          <Button onPress={() => navigation.navigate(Screens.PDF_VIEWER, { url })}>{t('View PDF')}</Button>
        )
      }
    />
  )
}
