/*
 * Brings together the account's number, the member's hosts and their SMS contacts, and prompts
 * when needsPhoneNumber finds a number lacking. The check waits until canShowSheet is true and the
 * contacts are loaded. Its state is returned, so that the region checker can wait for it.
 */
import { useEffect, useEffectEvent } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { getMemberSmsContacts, type SmsContact } from '@/api/operations/account'
import { QUERY_MEMBER_SMS_CONTACTS } from '@/api/queries/queryKeys'
import { STALE_TIME_1HOUR } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { type SheetCheck, useSheetCheck } from '@/app/versionChecks/useSheetCheck'
import { config, IS_CORPORATE_APP } from '@/config/whitelabel'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Sheets } from '@/navigation/sheets'
import { showPrompt } from '@/navigation/showSheet'

import { needsPhoneNumber } from './needsPhoneNumber'

/**
 * A configured list counts from two hosts on; one host, or no list at all, makes it an app of one
 * host unless it's corporate.
 */
const IS_APP_OF_SEVERAL_HOSTS = IS_CORPORATE_APP || (config.HOSTS?.length ?? 0) > 1

/** Asks for the phone number that a host needs, once for each start. */
export const usePhoneNumberChecker = ({ canShowSheet }: { canShowSheet: boolean }): SheetCheck => {
  const { phoneNumber, memberId } = useAuth().user
  const { hosts, hostIds } = useMemberHosts()
  const { isLoading, isShowingSheet, decide } = useSheetCheck()
  const {
    data: smsContacts,
    isSuccess,
    isFetching,
  } = usePlavernQuery([QUERY_MEMBER_SMS_CONTACTS, hostIds], getMemberSmsContacts(hostIds), {
    enabled: hostIds.length > 0,
    staleTime: STALE_TIME_1HOUR,
  })

  // As an effect event it sees the latest hosts and phone number without a change in them starting
  // another check.
  const check = useEffectEvent((contacts: SmsContact[]) => {
    const isAsked = needsPhoneNumber({
      phoneNumber,
      memberId,
      hosts,
      smsContacts: contacts,
      isAppOfSeveralHosts: IS_APP_OF_SEVERAL_HOSTS,
    })
    void decide(isAsked ? () => showPrompt(Sheets.ADD_PHONE_NUMBER) : undefined)
  })
  // isLoading belongs to the sheet check, not to the query, and keeps a later refetch from asking
  // again once the decision is made. Without the test of isFetching, cached contacts could decide
  // while newer ones are on their way.
  const isReady = canShowSheet && isLoading && isSuccess && !isFetching
  useEffect(() => {
    if (isReady) check(smsContacts)
  }, [isReady, smsContacts])

  return { isLoading, isShowingSheet }
}
