import { registerSheet } from 'react-native-actions-sheet'

import { Sheets } from '@/navigation/sheets'
import { registerSheetView } from '@/navigation/sheetViews'

import { SheetView } from './SheetView'

Object.values(Sheets).forEach(name => registerSheet(name, SheetView))

// Each sheet's view, loaded when it's first shown.
registerSheetView(Sheets.DESCRIPTION, () =>
  import('@/components/sheets/DescriptionSheet').then(({ DescriptionSheet }) => DescriptionSheet),
)
registerSheetView(Sheets.CONFIRMATION, () =>
  import('@/components/sheets/ConfirmationSheet').then(({ ConfirmationSheet }) => ConfirmationSheet),
)
registerSheetView(Sheets.SIGN_UP_HOST_SELECTOR, () =>
  import('@/auth/hostDiscovery/selection/SignUpHostSelectionSheet').then(
    ({ SignUpHostSelectionSheet }) => SignUpHostSelectionSheet,
  ),
)
registerSheetView(Sheets.BOOKING_CANCELLATION, () =>
  import('@/bookings/cancellation/BookingCancellationSheet').then(
    ({ BookingCancellationSheet }) => BookingCancellationSheet,
  ),
)
registerSheetView(Sheets.ADD_EDIT_REVIEW, () =>
  import('@/bookings/review/AddEditReviewSheet').then(({ AddEditReviewSheet }) => AddEditReviewSheet),
)
registerSheetView(Sheets.UNLOCK_KISI_LOCK, () =>
  import('@/host/page/locks/UnlockKisiLockSheet').then(({ UnlockKisiLockSheet }) => UnlockKisiLockSheet),
)
registerSheetView(Sheets.UNSUPPORTED_VERSION_WARNING, () =>
  import('@/app/versionChecks/UnsupportedVersionWarningSheet').then(
    ({ UnsupportedVersionWarningSheet }) => UnsupportedVersionWarningSheet,
  ),
)
registerSheetView(Sheets.OLD_VERSION_WARNING, () =>
  import('@/app/versionChecks/OldVersionWarningSheet').then(
    ({ OldVersionWarningSheet }) => OldVersionWarningSheet,
  ),
)
registerSheetView(Sheets.HOST_INFO, () =>
  import('@/host/page/info/HostInfoSheet').then(({ HostInfoSheet }) => HostInfoSheet),
)
registerSheetView(Sheets.REFER_AND_EARN, () =>
  import('@/components/standIn/StandInSheet').then(({ StandInSheet }) => StandInSheet),
)
registerSheetView(Sheets.TERMS_AGREEMENT, () =>
  import('@/app/prompts/AndroidTermsAgreementSheet').then(
    ({ AndroidTermsAgreementSheet }) => AndroidTermsAgreementSheet,
  ),
)
registerSheetView(Sheets.PUSH_NOTIFICATIONS_PROMPT, () =>
  import('@/app/push/PushNotificationsPromptSheet').then(
    ({ PushNotificationsPromptSheet }) => PushNotificationsPromptSheet,
  ),
)
registerSheetView(Sheets.ADD_PHONE_NUMBER, () =>
  import('@/app/prompts/AddPhoneNumberSheet').then(({ AddPhoneNumberSheet }) => AddPhoneNumberSheet),
)
registerSheetView(Sheets.MISSING_CARD_INFO, () =>
  import('@/app/prompts/MissingCardInfoSheet').then(({ MissingCardInfoSheet }) => MissingCardInfoSheet),
)
registerSheetView(Sheets.SELECTED_SPOT, () =>
  import('@/components/standIn/StandInSheet').then(({ StandInSheet }) => StandInSheet),
)
registerSheetView(Sheets.SINGLE_HOST_SELECTOR, () =>
  import('@/host/selector/HostSelectionSheet').then(({ HostSelectionSheet }) => HostSelectionSheet),
)
registerSheetView(Sheets.ADD_CHILD_ACCOUNT, () =>
  import('@/components/standIn/StandInSheet').then(({ StandInSheet }) => StandInSheet),
)
registerSheetView(Sheets.REGION_SELECTION, () =>
  import('@/host/selection/HostManagementSheet').then(({ HostManagementSheet }) => HostManagementSheet),
)
