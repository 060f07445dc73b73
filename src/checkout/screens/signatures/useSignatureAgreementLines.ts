/*
 * Derives the sentences a member agrees to from the types of the documents to sign. Documents are
 * counted by type, and each count above zero adds its sentence.
 */
import { useTranslation } from 'react-i18next'

import { WaiverType } from '@/api/enumerations/wire'
import { type DocumentToSign, type DocumentType, OtherDocumentType } from '@/checkout/core/checkoutValue'

/** What the member accepts by signing: one sentence for each kind of document. */
export const useSignatureAgreementLines = (documentsToSign: readonly Pick<DocumentToSign, 'type'>[]) => {
  const { t } = useTranslation()
  const count = (...types: DocumentType[]) =>
    documentsToSign.filter(({ type }) => types.includes(type)).length
  // Added up so that two waivers make one plural sentence rather than two sentences.
  const waiverCount = count(WaiverType.WAIVER, WaiverType.CHILD_WAIVER)

  // A count of zero leaves false in its place, which the filter removes; the order of the rest
  // stays as written.
  return [
    count(OtherDocumentType.MEMBERSHIP_CONTRACT) > 0 && t('host.checkout.agreements.acceptContract'),
    waiverCount > 0 && t('host.checkout.agreements.acceptWaiver', { count: waiverCount }),
    count(WaiverType.MEMBERSHIP_TERMS_AND_CONDITIONS) > 0 && t('host.checkout.agreements.acceptTerms'),
    count(WaiverType.PRIVACY_POLICY) > 0 && t('host.checkout.agreements.acceptPrivacyPolicy'),
  ].filter(line => line !== false)
}
