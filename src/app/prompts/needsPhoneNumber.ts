import type { SmsContact } from '@/api/operations/account'

type PhoneSituation = {
  phoneNumber?: string | null
  hostIds: number[]
  /** The numbers under which the hosts reach the member. */
  smsContacts: SmsContact[]
  /** In the app of several hosts a member isn't everyone's customer. */
  isAppOfSeveralHosts: boolean
}

/** Whether the member, or one of the hosts, is without the member's phone number. */
export const needsPhoneNumber = ({
  phoneNumber,
  hostIds,
  smsContacts,
  isAppOfSeveralHosts,
}: PhoneSituation) => {
  const isReachedBy = (hostId: number) => smsContacts.some(contact => contact.hostId === hostId)

  return (
    !phoneNumber ||
    smsContacts.some(({ number }) => !number) ||
    (!isAppOfSeveralHosts && !hostIds.every(isReachedBy))
  )
}
