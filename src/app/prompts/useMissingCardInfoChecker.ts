/*
 * Looks up the hosts with a renewing membership but no card, leaves out those dismissed earlier
 * and prompts for the rest. The query waits for the stored dismissals and for the member's hosts.
 * When its data is there and canShowSheet is true, check filters the list and passes ask to
 * decide. The answer then either opens the card screen or adds the hosts to the member's
 * dismissals in storage.
 */
import { useEffect, useEffectEvent, useState } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { getMemberMissingCardInfo } from '@/api/operations/cards'
import { QUERY_MEMBER_CARDS_MISSING_INFO } from '@/api/queries/queryKeys'
import { STALE_TIME_1HOUR } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { MissingCardInfo } from '@/api/records/cards'
import { useSheetCheck } from '@/app/versionChecks/useSheetCheck'
import { IS_GENERIC_APP } from '@/config/whitelabel'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { navigationRef } from '@/navigation/navigationRef'
import { Screens } from '@/navigation/screens'
import { Sheets } from '@/navigation/sheets'
import { showPrompt } from '@/navigation/showSheet'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

/** The card screen opens once the sheet is out of its way. */
const CARD_SCREEN_DELAY_MS = 100

/**
 * Tells the member of memberships that will renew without a card to pay for them. Hosts that the member
 * dismissed stay silent from the next start on.
 */
export const useMissingCardInfoChecker = ({ canShowSheet }: { canShowSheet: boolean }) => {
  const { memberId } = useAuth().user
  const { hostIds, isHostLoading, isHostSuccess } = useMemberHosts()
  const { decide } = useSheetCheck()
  const dismissedHostIds = useDismissedHosts(memberId)

  // The host ids are an argument of the request, so it must not start before the hosts are loaded.
  // The generic app passes undefined in their place.
  const { data } = usePlavernQuery(
    QUERY_MEMBER_CARDS_MISSING_INFO,
    getMemberMissingCardInfo({ hostIds: IS_GENERIC_APP ? undefined : hostIds }),
    {
      enabled: dismissedHostIds !== undefined && isHostSuccess && !isHostLoading,
      staleTime: STALE_TIME_1HOUR,
    },
  )

  const ask = async (missingCards: MissingCardInfo[]) => {
    const answer = await showPrompt(Sheets.MISSING_CARD_INFO, { payload: { missingCards } })
    if (answer === 'add') {
      const hostIds = missingCards.map(({ hostId }) => hostId)
      setTimeout(() => navigationRef.navigate(Screens.UPDATE_MEMBER_CARDS, { hostIds }), CARD_SCREEN_DELAY_MS)
    }
    // Only storage changes here, while the list held in state stays as it was read.
    if (answer === 'dismiss') await dismissHosts(memberId, missingCards)
  }
  const check = useEffectEvent((missing: MissingCardInfo[], dismissed: number[]) => {
    // With hosts 3 and 5 missing a card and 3 dismissed, only 5 is left to ask about.
    const missingCards = missing.filter(({ hostId }) => !dismissed.includes(hostId))
    // With no host left decide isn't called at all, which holds up nobody, as usePostLoginSheets
    // lets no other checker wait for this one.
    if (missingCards.length > 0) void decide(() => ask(missingCards))
  })
  useEffect(() => {
    // An empty list of dismissals is truthy and passes, so only a list that hasn't been read yet
    // holds the check back.
    if (canShowSheet && data && dismissedHostIds) check(data, dismissedHostIds)
  }, [canShowSheet, data, dismissedHostIds])
}

/** As they were when the app started; undefined until they are read. */
const useDismissedHosts = (memberId: number) => {
  const [hostIds, setHostIds] = useState<number[]>()

  useEffect(() => {
    // A member without an entry gets an empty list, not undefined, which would keep the query
    // disabled.
    void storage.read(StorageKey.ADD_CARD_PROMPT).then(dismissed => setHostIds(dismissed?.[memberId] ?? []))
  }, [memberId])

  return hostIds
}

/**
 * The new hosts go behind the member's earlier ones: { 7: [3] } becomes { 7: [3, 5] } when member
 * 7 dismisses host 5. The defaults cover the first dismissal, and other members' lists are kept.
 */
const dismissHosts = (memberId: number, missingCards: MissingCardInfo[]) =>
  storage.update(StorageKey.ADD_CARD_PROMPT, (dismissed = {}) => ({
    ...dismissed,
    [memberId]: [...(dismissed[memberId] ?? []), ...missingCards.map(({ hostId }) => hostId)],
  }))
