/*
 * Lists the documents of the current checkout with their texts and takes one signature for all of
 * them. The signature is edited as a local draft that starts from the stored one, and it reaches
 * the checkout state only through the primary button, which then closes the screen. The agreement
 * sentences beside the input are derived from the kinds of documents listed.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { WaiverType } from '@/api/enumerations/wire'
import { HtmlText } from '@/components/html/HtmlText'
import { useHtml } from '@/components/html/useHtml'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { type DocumentToSign, type DocumentType, OtherDocumentType } from '@/checkout/core/documents/waivers'
import { useCheckout } from '@/checkout/core/useCheckout'
import { isSignatureValid } from '@/host/signature/signature'
import { SignatureInput } from '@/host/signature/SignatureInput'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { useDocumentTypeTitle } from './useDocumentTypeTitle'

/** Shows the documents to accept. Leaving without "Sign" changes nothing. */
export function SignaturesScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const documentsToSign = useCheckout(({ derivedData }) => derivedData.documentsToSign)
  const { signature: storedSignature, setSignature: storeSignature } = useCheckout(
    ({ documentsSignatureState }) => documentsSignatureState,
  )
  // useState reads the stored value on the first render only. Edits stay in this copy, so going
  // back by another route drops them.
  const [signature, setSignature] = useState(storedSignature)
  const { getDocumentsTypeTitle } = useDocumentTypeTitle()
  const agreementLines = useSignatureAgreementLines(documentsToSign)

  // Runs only with a signature that isSignatureValid accepts, as the button is disabled otherwise.
  // The draft is stored before the screen goes back.
  const handleSign = () => {
    storeSignature(signature)
    navigation.goBack()
  }

  return (
    <ModalScreenLayout
      title={getDocumentsTypeTitle(documentsToSign)}
      navigation={navigation}
      primaryButtonLabel={t('Sign')}
      primaryButtonDisabled={!isSignatureValid(signature)}
      primaryButtonOnPressAction={handleSign}
    >
      <VStack gap={SPACES[24]} paddingV={SPACES[16]}>
        {documentsToSign.map(documentToSign => (
          <Document key={documentToSign.type} documentToSign={documentToSign} />
        ))}
        <SignatureInput signature={signature} setSignature={setSignature} agreementLines={agreementLines} />
      </VStack>
    </ModalScreenLayout>
  )
}

/**
 * A component of its own because useHtml is a hook: it has to run once per document, and hooks
 * cannot be called inside the map above. The title helper takes a list, hence the array of one.
 */
function Document({ documentToSign }: { documentToSign: DocumentToSign }) {
  const { getDocumentsTypeTitle } = useDocumentTypeTitle()
  const html = useHtml(documentToSign.text)

  return (
    <VStack gap={SPACES[8]}>
      <Text variant="caption1Caps">{getDocumentsTypeTitle([documentToSign])}</Text>
      <HtmlText html={html} />
    </VStack>
  )
}

/** What the member accepts by signing: one sentence for each kind of document. */
const useSignatureAgreementLines = (documentsToSign: DocumentToSign[]) => {
  const { t } = useTranslation()
  // Counts the documents whose type is among those given; none gives 0.
  const count = (...types: DocumentType[]) =>
    documentsToSign.filter(({ type }) => types.includes(type)).length
  // Both kinds of waiver share one sentence, and the count lets the translation choose its plural.
  // One waiver and one child waiver give 2.
  const waiverCount = count(WaiverType.WAIVER, WaiverType.CHILD_WAIVER)

  // Each entry is a sentence or false, and the filter drops the false ones. The order is fixed
  // here and does not follow the order of the documents; without documents the list is empty.
  return [
    count(OtherDocumentType.MEMBERSHIP_CONTRACT) > 0 && t('host.checkout.agreements.acceptContract'),
    waiverCount > 0 && t('host.checkout.agreements.acceptWaiver', { count: waiverCount }),
    count(WaiverType.MEMBERSHIP_TERMS_AND_CONDITIONS) > 0 && t('host.checkout.agreements.acceptTerms'),
    count(WaiverType.PRIVACY_POLICY) > 0 && t('host.checkout.agreements.acceptPrivacyPolicy'),
  ].filter(line => line !== false)
}
