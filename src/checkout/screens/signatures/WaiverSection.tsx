/*
 * Shows one row for the host's documents that leads to the signatures screen. The documents and
 * the signed flag come from the checkout state, and a host setting decides whether the row asks to
 * sign or just offers to show.
 */
import { useNavigation } from '@react-navigation/native'

import { useCheckout } from '@/checkout/core/useCheckout'
import { useHost } from '@/host/context/useHost'
import { Screens } from '@/navigation/screens'

import { ContractRow } from './ContractRow'
import { useDocumentTypeTitle } from './useDocumentTypeTitle'

/** The host's documents: to accept before paying, or only to read. */
export function WaiverSection() {
  const navigation = useNavigation()
  const { host } = useHost()
  const documentsToSign = useCheckout(({ derivedData }) => derivedData.documentsToSign)
  const isSigned = useCheckout(({ documentsSignatureState }) => documentsSignatureState.isWaiverAccepted)
  const { getDocumentsSignatureActionLabel, getDocumentsShowLabel } = useDocumentTypeTitle()
  // While host is undefined, the label for showing is used.
  const getText = host?.showWaiverCheckbox ? getDocumentsSignatureActionLabel : getDocumentsShowLabel

  return (
    <ContractRow
      text={getText(documentsToSign)}
      isSigned={isSigned}
      navigateToDetail={() => navigation.navigate(Screens.HOST_CHECKOUT_SIGNATURES)}
    />
  )
}
