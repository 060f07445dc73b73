import type { ChangeChoices } from '@/checkout/core/cart/checkoutChoices'
import { isSignatureValid, type Signature } from '@/host/signature/signature'

import type { DocumentToSign, DocumentType } from './waivers'

export type DocumentsSignatureState = {
  signature: Signature
  setSignature: (signature: Signature) => void
  isWaiverAccepted: boolean
}

type SignatureInput = {
  signature: Signature
  /** What was on the page that was signed. */
  signedDocuments: readonly DocumentType[]
  change: ChangeChoices
  documentsToSign: readonly DocumentToSign[]
}

/** One signature counts for all documents that were on the page. One that has come since must be signed, too. */
export const getDocumentsSignatureState = ({
  signature,
  signedDocuments,
  change,
  documentsToSign,
}: SignatureInput): DocumentsSignatureState => {
  const types = documentsToSign.map(({ type }) => type)
  return {
    signature,
    setSignature: newSignature => change({ signature: newSignature, signedDocuments: types }),
    isWaiverAccepted: isSignatureValid(signature) && types.every(type => signedDocuments.includes(type)),
  }
}
