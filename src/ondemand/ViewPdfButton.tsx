/*
 * Renders a button that hands the given link to the PDF viewer screen. It doesn't check the link,
 * so callers render it only once they have one, as CourseVideoDetail does.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { Screens } from '@/navigation/screens'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'

/** Opens the document that comes with a video. */
export function ViewPdfButton({ url }: { url: string }) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return (
    <Button
      variant={ButtonVariant.SUBTLE}
      schema="secondary"
      onPress={() => navigation.navigate(Screens.PDF_VIEWER, { url })}
    >
      {t('View PDF')}
    </Button>
  )
}
