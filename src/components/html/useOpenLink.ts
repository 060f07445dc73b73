import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'

import { useToast } from '@ui/toast/toastContext'

import { toOpenableAddress } from './toOpenableAddress'

/** Opens a link that somebody else has written, and says so when that can't be done. */
export const useOpenLink = () => {
  const { t } = useTranslation()
  const { showError } = useToast()

  return (link: string) => {
    const address = toOpenableAddress(link)
    const showRefusal = () => showError(t("Sorry! We're unable to open this link"))
    if (address) Linking.openURL(address).catch(showRefusal)
    else showRefusal()
  }
}
