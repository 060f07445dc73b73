import type { SmsContact } from '@/api/operations/account'

type PhoneSituation = {
  phoneNumber?: string | null
  memberId: number
  hosts: { id: number; memberId?: number }[]
  /** The numbers under which the hosts reach the member. */
  smsContacts: SmsContact[]
  /** In the app of several hosts a member isn't everyone's customer. */
  isAppOfSeveralHosts: boolean
}

/** Whether the member, or one of the hosts, is without the member's phone number. */
export const needsPhoneNumber = ({
  phoneNumber,
  memberId,
  hosts,
  smsContacts,
  isAppOfSeveralHosts,
}: PhoneSituation) => {
  const lacksContact = (host: { id: number; memberId?: number }) =>
    host.memberId === memberId && !smsContacts.some(({ hostId }) => hostId === host.id)

  return (
    !phoneNumber ||
    smsContacts.some(({ number }) => !number) ||
    (!isAppOfSeveralHosts && hosts.some(lacksContact))
  )
}
