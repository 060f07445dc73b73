/*
 * Decides which documents a purchase shows and which still need a signature. The waivers are
 * picked by what is bought and marked as accepted or not; that list then goes into the second
 * function, which drops the accepted ones and adds a membership's contract. The types in the
 * result are what a signature is later checked against.
 */
import { EntityType } from '@/api/enumerations/entities'
import { WaiverType } from '@/api/enumerations/wire'
import type { Host, MemberWaiversStatus } from '@/api/records/hosts'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'

export type CheckoutWaiver = { waiverType: WaiverType; waiverText: string; isWaiverAccepted: boolean }

export const OtherDocumentType = { MEMBERSHIP_CONTRACT: 'membership-contract' } as const
export type DocumentType = WaiverType | (typeof OtherDocumentType)[keyof typeof OtherDocumentType]
export type DocumentToSign = { text: string; type: DocumentType }

type WaiversInput = {
  /** Of what is bought, and of what is booked with it. */
  entityTypes: readonly EntityType[]
  host?: Pick<Host, 'membershipWaiver' | 'childWaiverText' | 'terms' | 'privacyPolicy'>
  status?: MemberWaiversStatus
  isChildMember: boolean
}

/** The host's documents that go with a purchase, also those accepted before. */
export const getWaiversToShow = ({ entityTypes, host, status, isChildMember }: WaiversInput) => {
  // Both can be true: a membership bought together with a session asks for the membership's terms
  // and the general waiver. With no types at all, only the privacy policy is left.
  const hasMembership = entityTypes.includes(EntityType.MEMBERSHIP)
  const hasOther = entityTypes.some(type => type !== EntityType.MEMBERSHIP)

  const candidates: [isShown: boolean, type: WaiverType, text?: string | null, isAccepted?: boolean][] = [
    [
      hasMembership,
      WaiverType.MEMBERSHIP_TERMS_AND_CONDITIONS,
      host?.membershipWaiver,
      status?.hasHostMembershipWaiverAccepted,
    ],
    [hasOther, WaiverType.WAIVER, host?.terms, status?.hasHostWaiverAccepted],
    [
      hasOther && isChildMember,
      WaiverType.CHILD_WAIVER,
      host?.childWaiverText,
      status?.hasHostChildWaiverAccepted,
    ],
    [true, WaiverType.PRIVACY_POLICY, host?.privacyPolicy, status?.hasHostPrivacyPolicyAccepted],
  ]
  // A document without text is left out even if its kind applies. While the status is unknown,
  // acceptance falls back to false, so the member is asked rather than passed over.
  return candidates.flatMap(
    ([isShown, waiverType, waiverText, isWaiverAccepted = false]): CheckoutWaiver[] =>
      isShown && waiverText ? [{ waiverType, waiverText, isWaiverAccepted }] : [],
  )
}

/** A membership's contract first, then what the account has not accepted yet. */
export const getAllRequiredDocumentsToSign = (
  entity: CheckoutEntity | undefined,
  waivers: readonly CheckoutWaiver[],
): DocumentToSign[] => {
  // No acceptance is looked up for the contract, so it is in the list at every purchase that has
  // one.
  const contract = entity?.type === EntityType.MEMBERSHIP ? entity.data.contractAgreement : undefined
  return [
    ...(contract ? [{ text: contract, type: OtherDocumentType.MEMBERSHIP_CONTRACT }] : []),
    ...waivers
      .filter(({ isWaiverAccepted }) => !isWaiverAccepted)
      .map(({ waiverText, waiverType }) => ({ text: waiverText, type: waiverType })),
  ]
}
