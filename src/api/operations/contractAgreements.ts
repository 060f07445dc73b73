/*
 * Signs the contract of a bought membership, by typed name or by hand, and confirms it by reading
 * that membership again.
 */
import { onlyOnce } from '@/api/clients/onlyOnce'
import { memberPath } from '@/api/core/apiPath'
import { API_MEMBERSHIPS_CONTRACT_AGREEMENTS } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import type { HandwrittenSignature } from '@/api/records/signature'

import { getMemberBoughtMembership } from './boughtMemberships'

type ContractSignature = {
  boughtMembershipId: number
  /** The typed full name. */
  signature?: string
  handwrittenSignature?: HandwrittenSignature
}

export const signContractAgreement = onlyOnce(
  (request: ContractSignature) =>
    authenticatedRequest(async ({ api, user }) => {
      const { data } = await api.post<unknown>(memberPath(user, API_MEMBERSHIPS_CONTRACT_AGREEMENTS), request)
      return data
    }),
  ({ boughtMembershipId }) =>
    async connection => {
      const bought = await getMemberBoughtMembership({ boughtMembershipId })(connection)
      // Both flags are needed: a contract that was signed but has changed since reads as signed
      // yet not up to date, and must not count as done.
      return bought.isContractAgreementSigned && bought.isContractAgreementUpToDate
    },
)
