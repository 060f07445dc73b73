/*
 * Draws the document at the route's `url` and tracks in `attempt` how reading it went. An error
 * replaces the view with a retry page, and a retry mounts a new `PdfView` that is told to read
 * anew. Links within the document and the button in the header both go through `useOpenLink`.
 */
import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useOpenLink } from '@/components/html/useOpenLink'
import { HeaderButton } from '@/components/screens/HeaderButton'
import { LoadFailed } from '@/components/states/LoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { PdfView } from '@/platform/pdf/PdfView'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { COLORS } from '@ui/theme/colors'

/** Shows a PDF. Its header hands the document on to the system. */
export function PDFViewer() {
  const navigation = useNavigation()
  const openLink = useOpenLink()
  const { url } = useScreenParams(Screens.PDF_VIEWER)
  // Goes from 'first' to 'failed' and on to 'anew', from where it can fail again. It does not
  // return to 'first', so every retry sets `isReadAnew`.
  const [attempt, setAttempt] = useState<'first' | 'failed' | 'anew'>('first')

  // A layout effect runs before the paint, so the button need not pop into a header that is
  // already visible.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <OpenOutsideButton url={url} /> })
  }, [navigation, url])

  if (attempt === 'failed') return <LoadFailed onRetry={() => setAttempt('anew')} />
  return (
    <PdfView
      url={url}
      isReadAnew={attempt === 'anew'}
      onPressLink={openLink}
      onError={() => setAttempt('failed')}
    />
  )
}

function OpenOutsideButton({ url }: { url: string }) {
  const { t } = useTranslation()
  const openLink = useOpenLink()

  return (
    <HeaderButton role="link" aria-label={t('Open')} onPress={() => openLink(url)}>
      <Icon name={PlavernIcon.ExternalLinkOutline_20} color={COLORS.black} />
    </HeaderButton>
  )
}
