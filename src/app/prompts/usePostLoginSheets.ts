/*
 * Chains the checkers by passing the state of each one on as the next one's canShowSheet. All the
 * hooks run on every render, so the order comes from these flags and not from the calls alone.
 */
import type { SheetCheck } from '@/app/versionChecks/useSheetCheck'
import { useOldVersionChecker } from '@/app/versionChecks/useOldVersionChecker'
import { useUnsupportedVersionWarningChecker } from '@/app/versionChecks/useUnsupportedVersionWarningChecker'

import { useAndroidTermsAgreementChecker } from './useAndroidTermsAgreementChecker'
import { useMissingCardInfoChecker } from './useMissingCardInfoChecker'
import { usePhoneNumberChecker } from './usePhoneNumberChecker'
import { usePushNotificationsChecker } from './usePushNotificationsChecker'
import { useRegionSelectionChecker } from './useRegionSelectionChecker'

/**
 * Both flags must be false: the first holds the next checker back until there is a decision, the
 * second for as long as the sheet is open.
 */
const after = ({ isLoading, isShowingSheet }: SheetCheck) => ({ canShowSheet: !isLoading && !isShowingSheet })

/** What a member is told and asked after signing in: one sheet at a time, in this order. */
export const usePostLoginSheets = () => {
  // Nothing comes before this one, so it takes no canShowSheet.
  const unsupportedVersion = useUnsupportedVersionWarningChecker()
  const oldVersion = useOldVersionChecker(after(unsupportedVersion))
  const terms = useAndroidTermsAgreementChecker(after(oldVersion))
  const pushNotifications = usePushNotificationsChecker(after(terms))
  const phoneNumber = usePhoneNumberChecker(after(pushNotifications))
  const region = useRegionSelectionChecker(after(phoneNumber))
  useMissingCardInfoChecker(after(region))
}
