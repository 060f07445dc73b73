/*
 * Supplies the texts by which documents are called in titles and row labels. Each getter first
 * looks for a single type: exactly one document is named by its kind, and any other number gets a
 * general text.
 */
import { useTranslation } from 'react-i18next'

import { WaiverType } from '@/api/enumerations/wire'
import { type DocumentToSign, type DocumentType, OtherDocumentType } from '@/checkout/core/documents/waivers'

/** The end of a translation's id, for each kind of document. */
const names: Record<DocumentType, string> = {
  [WaiverType.MEMBERSHIP_TERMS_AND_CONDITIONS]: 'termsConditions',
  [WaiverType.PRIVACY_POLICY]: 'privacyPolicy',
  [OtherDocumentType.MEMBERSHIP_CONTRACT]: 'contractAgreement',
  [WaiverType.WAIVER]: 'waiver',
  [WaiverType.CHILD_WAIVER]: 'waiver',
}

/**
 * Only the type is read, so callers can pass full documents or bare types.
 */
type Documents = readonly Pick<DocumentToSign, 'type'>[]

/** What documents are called: one by its kind, several as agreements. */
export const useDocumentTypeTitle = () => {
  const { t } = useTranslation()
  // An empty list gives undefined just as several documents do.
  const getOnlyType = (documents: Documents) => (documents.length === 1 ? documents[0]?.type : undefined)

  return {
    getDocumentsTypeTitle: (documents: Documents) => {
      const type = getOnlyType(documents)
      if (!type) return t('host.checkout.agreementsGroup.title')
      // The type itself serves as the translation key here, and a child waiver borrows the
      // waiver's.
      return t(type === WaiverType.CHILD_WAIVER ? WaiverType.WAIVER : type)
    },
    getDocumentsSignatureActionLabel: (documents: Documents) => {
      const type = getOnlyType(documents)
      // A lone privacy policy gives 'host.checkout.agreements.sign.privacyPolicy'; two documents
      // give 'host.checkout.agreements.sign.other'.
      return t(`host.checkout.agreements.sign.${type ? names[type] : 'other'}`)
    },
    getDocumentsShowLabel: (documents: Documents) => {
      const type = getOnlyType(documents)
      return t(type ? `host.checkout.agreements.show.${names[type]}` : 'host.checkout.agreements.sign.other')
    },
  }
}
