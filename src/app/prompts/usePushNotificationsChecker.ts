/*
 * Offers push notifications when the permission is 'denied' and the last reminder is long enough
 * ago. The earliest time for the next one lives in storage, where isReminderDue reads it and
 * remind moves it forward. The check hands decide either remind or undefined.
 */
import dayjs from 'dayjs'
import { useEffect, useEffectEvent } from 'react'

import { usePushNotificationContext } from '@/permissions/PushNotificationContext'
import { type SheetCheck, useSheetCheck } from '@/app/versionChecks/useSheetCheck'
import { Sheets } from '@/navigation/sheets'
import { showPrompt } from '@/navigation/showSheet'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

const DAYS_BETWEEN_REMINDERS = 15

const isReminderDue = async () => {
  const nextPossibleAt = await storage.read(StorageKey.NEXT_POSSIBLE_PUSH_NOTIFICATIONS_PROMPT_AT)
  // Nothing stored means that no reminder has been given yet, which counts as due.
  return nextPossibleAt === undefined || dayjs(nextPossibleAt).isBefore(dayjs())
}

const remind = async () => {
  // A reminder on 1 March allows the next one after the same time on 16 March.
  const nextPossibleAt = dayjs().add(DAYS_BETWEEN_REMINDERS, 'day').toISOString()
  // Written before the sheet opens, so a member who quits the app with the sheet still open isn't
  // asked again at the next start.
  await storage.write(StorageKey.NEXT_POSSIBLE_PUSH_NOTIFICATIONS_PROMPT_AT, nextPossibleAt)
  await showPrompt(Sheets.PUSH_NOTIFICATIONS_PROMPT)
}

/** Offers push notifications now and then, as long as the system would still ask for the permission. */
export const usePushNotificationsChecker = ({ canShowSheet }: { canShowSheet: boolean }): SheetCheck => {
  const { permissionStatus } = usePushNotificationContext()
  const { isLoading, isShowingSheet, decide } = useSheetCheck()

  const check = useEffectEvent(async () => {
    // Storage is read only if the status is 'denied'; any other status settles the matter at once.
    const isReminded = permissionStatus === 'denied' && (await isReminderDue())
    await decide(isReminded ? remind : undefined)
  })
  useEffect(() => {
    // The status is null until the provider's first check is done, and nothing can be decided
    // before that.
    if (canShowSheet && permissionStatus) void check()
  }, [canShowSheet, permissionStatus])

  return { isLoading, isShowingSheet }
}
