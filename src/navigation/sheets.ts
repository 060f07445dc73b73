/**
 * Names the sheets and the contexts that can hold them, and maps each sheet to its contexts.
 * `showSheet` takes the first context of a sheet unless the caller passes another, then looks for
 * a mounted host of that context; if there is none, the sheet doesn't open and the answer is
 * undefined.
 */
export const SheetProviderContexts = {
  GLOBAL: 'global',
  HOST: 'host',
  CHECKOUT_MODAL: 'checkout-modal',
  LIST_MODAL: 'list-modal',
  HOST_DISCOVERY_MODAL: 'host-discovery-modal',
} as const
export type SheetProviderContexts = (typeof SheetProviderContexts)[keyof typeof SheetProviderContexts]

/**
 * The values, not the property names, key `sheetContexts` and the registered views. The two can
 * differ in spelling: SIGN_UP_HOST_SELECTOR stands for 'signup-host-selector'.
 */
export const Sheets = {
  BOOKING_CANCELLATION: 'booking-cancellation',
  SELECTED_SPOT: 'selected-spot',
  MEMBERSHIP_OVERBOOKING: 'membership-overbooking',
  ADD_EDIT_REVIEW: 'add-edit-review',
  ADD_CHILD_ACCOUNT: 'add-child-account',
  ACCOUNT_DELETION_CONFIRMATION: 'account-deletion-confirmation',
  PUSH_NOTIFICATIONS_PROMPT: 'push-notifications-prompt',
  ADD_PHONE_NUMBER: 'add-phone-number',
  MISSING_CARD_INFO: 'missing-card-info',
  TERMS_AGREEMENT: 'terms-agreement',
  UNSUPPORTED_VERSION_WARNING: 'unsupported-version-warning',
  OLD_VERSION_WARNING: 'old-version-warning',
  REFER_AND_EARN: 'refer-and-earn',
  APTS_TIME_SLOT_STAFF: 'apts-time-slot-staff',
  DESCRIPTION: 'description',
  APTS_ADDONS: 'apts-addons',
  APTS_SERVICE_CATEGORIES: 'apts-service-categories',
  REGION_SELECTION: 'region-selection',
  SINGLE_HOST_SELECTOR: 'single-host-selector',
  SIGN_UP_HOST_SELECTOR: 'signup-host-selector',
  CONFIRMATION: 'confirmation',
  HOST_INFO: 'host-info',
  UNLOCK_KISI_LOCK: 'unlock-kisi-lock',
} as const
/**
 * Because `sheetContexts` is a record over this union, a sheet added above without its contexts
 * fails type checking.
 */
export type Sheets = (typeof Sheets)[keyof typeof Sheets]

/**
 * Short names for the table below, where order matters. 'add-child-account' lists GLOBAL before
 * CHECKOUT_MODAL, so it opens in GLOBAL unless the call names the checkout context, whereas
 * 'membership-overbooking' goes to CHECKOUT_MODAL without being told. The tuple type demands at
 * least one entry, which keeps the default from being undefined.
 */
const { GLOBAL, HOST, CHECKOUT_MODAL, LIST_MODAL, HOST_DISCOVERY_MODAL } = SheetProviderContexts

/** The hosts a sheet may appear in, the default one first. */
export const sheetContexts: Record<Sheets, readonly [SheetProviderContexts, ...SheetProviderContexts[]]> = {
  'booking-cancellation': [GLOBAL, LIST_MODAL],
  'selected-spot': [GLOBAL],
  'membership-overbooking': [CHECKOUT_MODAL],
  'add-edit-review': [GLOBAL],
  'add-child-account': [GLOBAL, CHECKOUT_MODAL],
  'account-deletion-confirmation': [GLOBAL],
  'push-notifications-prompt': [GLOBAL],
  'add-phone-number': [GLOBAL],
  'missing-card-info': [GLOBAL],
  'terms-agreement': [GLOBAL],
  'unsupported-version-warning': [GLOBAL],
  'old-version-warning': [GLOBAL],
  'refer-and-earn': [HOST],
  'apts-time-slot-staff': [GLOBAL],
  description: [GLOBAL],
  'apts-addons': [GLOBAL],
  'apts-service-categories': [GLOBAL],
  'region-selection': [GLOBAL],
  'single-host-selector': [GLOBAL],
  'signup-host-selector': [GLOBAL, HOST_DISCOVERY_MODAL],
  confirmation: [GLOBAL, HOST_DISCOVERY_MODAL],
  'host-info': [HOST],
  'unlock-kisi-lock': [HOST],
}
