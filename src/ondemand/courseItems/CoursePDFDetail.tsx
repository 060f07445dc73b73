import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { getPdf } from '@/api/operations/courses'
import { QUERY_HOST_COURSE_PDF } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Button } from '@ui/buttons/Button'

import { CourseItemView } from './CourseItemView'

export function CoursePDFDetail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const { pdfId, ...visit } = useScreenParams(Screens.COURSE_PDF_DETAIL)
  const pdf = usePlavernQuery([QUERY_HOST_COURSE_PDF, pdfId], getPdf({ hostId, pdfId }))
  const url = pdf.data?.pdfLink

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
