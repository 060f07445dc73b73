/*
 * Decides whether the signed-in member still has to accept the terms, from the phone's system and
 * a flag stored for each member. Once canShowSheet is true, the check hands decide either a prompt
 * or undefined. The state that comes of it is returned, so that the next checker can wait for it.
 */
import { useEffect, useEffectEvent } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { type SheetCheck, useSheetCheck } from '@/app/versionChecks/useSheetCheck'
import { Sheets } from '@/navigation/sheets'
import { showPrompt } from '@/navigation/showSheet'
import { phoneSystem } from '@/platform/device/device'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

/**
 * No stored agreements, or none for this member, counts as not accepted.
 */
const hasAcceptedTerms = async (memberId: number) =>
  // On an iPhone the store has asked already.
  phoneSystem === 'ios' || Boolean((await storage.read(StorageKey.AGREEMENTS))?.[memberId])

/** Asks each member of an Android phone once to accept the terms. */
export const useAndroidTermsAgreementChecker = ({ canShowSheet }: { canShowSheet: boolean }): SheetCheck => {
  const { memberId } = useAuth().user
  const { isLoading, isShowingSheet, decide } = useSheetCheck()

  const check = useEffectEvent(async () => {
    const isAccepted = await hasAcceptedTerms(memberId)
    await decide(isAccepted ? undefined : () => showPrompt(Sheets.TERMS_AGREEMENT))
  })
  // A change of member runs the check again, since the flag belongs to one member.
  useEffect(() => {
    if (canShowSheet) void check()
  }, [canShowSheet, memberId])

  return { isLoading, isShowingSheet }
}
