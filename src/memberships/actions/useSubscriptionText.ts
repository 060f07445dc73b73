import { MembershipTypes } from '@/api/enumerations/wire'

import { useMembershipTypeNoun, useMembershipTypeText } from '../useMembershipTypeText'

/** These screens always speak of a subscription, whatever kind the record has. */
const SUBSCRIPTION = { membershipType: MembershipTypes.SUBSCRIPTION }

export const useSubscriptionText = () => ({
  subscriptionTitle: useMembershipTypeText(SUBSCRIPTION),
  membershipType: useMembershipTypeNoun(SUBSCRIPTION),
})
