import { MembershipTypes } from '@/api/enumerations/wire'

import { useMembershipTypeText } from '../useMembershipTypeText'

/** These screens always speak of a subscription, whatever kind the record has. */
export const useSubscriptionText = () => {
  const text = useMembershipTypeText({ membershipType: MembershipTypes.SUBSCRIPTION })
  return { subscriptionTitle: text, membershipType: text.toLowerCase() }
}
