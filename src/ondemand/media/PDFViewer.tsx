import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Linking, Platform } from 'react-native'

import { toOpenableAddress } from '@/components/html/toOpenableAddress'
import { LoadFailed } from '@/components/states/LoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { PdfView } from '@/platform/pdf/PdfView'
import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

/** Shows a PDF. Its header hands the document on to the system. */
export function PDFViewer() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { showError } = useToast()
  const { url } = useScreenParams(Screens.PDF_VIEWER)
  const [hasFailed, setFailed] = useState(false)

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <OpenOutsideButton url={url} /> })
  }, [navigation, url])

  const openLink = (link: string) => {
    const address = toOpenableAddress(link)
    const showRefusal = () => showError(t("Sorry! We're unable to open this link"))
    if (address) Linking.openURL(address).catch(showRefusal)
    else showRefusal()
  }

  if (hasFailed) return <LoadFailed onRetry={() => setFailed(false)} />
  return <PdfView url={url} onPressLink={openLink} onError={() => setFailed(true)} />
}

function OpenOutsideButton({ url }: { url: string }) {
  const { t } = useTranslation()
  const address = toOpenableAddress(url)

  return (
    <Pressable
      role="link"
      aria-label={t('Open')}
      onPress={() => address && void Linking.openURL(address)}
      style={styles.button}
    >
      <Icon name={PlavernIcon.ExternalLinkOutline_20} color={COLORS.black} />
    </Pressable>
  )
}

const styles = createStyles({
  // The phones' own headers have a margin.
  button: Platform.select({ web: { marginRight: SPACES[16] }, default: {} }),
})
