import type { HandwrittenSignature } from '@/api/records/signature'

export type ContractAgreementParams = {
  boughtMembershipId: number
  contractAgreementText: string
  /** The typed name of the signature on record. */
  signature?: string
  realSignature: HandwrittenSignature | null
  signedAt?: string
  /** Nothing is signed yet, or an older version. */
  shouldCollectSignature: boolean
}
