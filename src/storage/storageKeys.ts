export const StorageKey = {
  AUTH_DATA: 'AUTH_DATA',
  DEVICE_TOKEN: 'DEVICE_TOKEN',
  AGREEMENTS: 'AGREEMENTS',
  USER_LOCALE: 'USER_LOCALE',
  ACCOUNT_DELETION_REQUESTS: 'ACCOUNT_DELETION_REQUESTS',
  BLOCKED_USERS: 'BLOCKED_USERS',
  SELECTED_LOCATIONS_MAP: 'SELECTED_LOCATIONS_MAP',
  ADD_CARD_PROMPT: 'ADD_CARD_PROMPT',
  UPDATE_TIMESTAMP: 'UPDATE_TIMESTAMP',
  NEXT_POSSIBLE_APP_REVIEW_AT: 'NEXT_POSSIBLE_APP_REVIEW_AT',
  BOOKINGS_MADE_COUNT: 'BOOKINGS_MADE_COUNT',
  NEXT_POSSIBLE_PUSH_NOTIFICATIONS_PROMPT_AT: 'NEXT_POSSIBLE_PUSH_NOTIFICATIONS_PROMPT_AT',
  LAST_BACKGROUND_AT: 'LAST_BACKGROUND_AT',
  SELECTED_HOSTS_REGION_ID: 'SELECTED_HOSTS_REGION_ID',
} as const
export type StorageKey = (typeof StorageKey)[keyof typeof StorageKey]

export const HOST_FILTER_PREFIX = 'HOST_FILTER'
type HostFilterKey = `${typeof HOST_FILTER_PREFIX}_${number}`

/** Key of the session filter that the member keeps for one host. */
export const hostFilterKey = (hostId: number): HostFilterKey => `${HOST_FILTER_PREFIX}_${hostId}`

/** Times are ISO texts in UTC; ids used as object keys are their decimal texts. */
export type StoredValues = {
  /** Token set of earlier app versions. */
  AUTH_DATA: Record<'accessToken' | 'refreshToken' | 'accessTokenExpiresAt' | 'refreshTokenExpiresAt', string>
  /** The push token last registered with the server. */
  DEVICE_TOKEN: string
  /** Members who accepted the terms. */
  AGREEMENTS: Record<string, true>
  USER_LOCALE: string
  /** Members who asked for the deletion of their account. */
  ACCOUNT_DELETION_REQUESTS: number[]
  /** Ids of blocked hosts. */
  BLOCKED_USERS: number[]
  /** Host id -> chosen locations. */
  SELECTED_LOCATIONS_MAP: Record<string, number[]>
  /** Member id -> hosts whose missing-card prompt was dismissed. */
  ADD_CARD_PROMPT: Record<string, number[]>
  /** When the member last hid the sheet about a newer version. */
  UPDATE_TIMESTAMP: string
  NEXT_POSSIBLE_APP_REVIEW_AT: string
  BOOKINGS_MADE_COUNT: number
  NEXT_POSSIBLE_PUSH_NOTIFICATIONS_PROMPT_AT: string
  LAST_BACKGROUND_AT: string
  /** Member id -> chosen region. */
  SELECTED_HOSTS_REGION_ID: Record<string, number>
} & { [key in HostFilterKey]: unknown }

type Form = (value: unknown) => boolean

const isText: Form = value => typeof value === 'string'
const isNumber: Form = value => typeof value === 'number'
const isRecord: Form = value => value instanceof Object && !Array.isArray(value)
const isRecordOfLists: Form = value => isRecord(value) && Object.values(Object(value)).every(Array.isArray)

/** What an entry must be to be of use to its readers. */
export const STORED_FORMS: Record<StorageKey, Form> & { [key in HostFilterKey]?: Form } = {
  AUTH_DATA: isRecord,
  DEVICE_TOKEN: isText,
  AGREEMENTS: isRecord,
  USER_LOCALE: isText,
  ACCOUNT_DELETION_REQUESTS: Array.isArray,
  BLOCKED_USERS: Array.isArray,
  SELECTED_LOCATIONS_MAP: isRecordOfLists,
  ADD_CARD_PROMPT: isRecordOfLists,
  UPDATE_TIMESTAMP: isText,
  NEXT_POSSIBLE_APP_REVIEW_AT: isText,
  BOOKINGS_MADE_COUNT: isNumber,
  NEXT_POSSIBLE_PUSH_NOTIFICATIONS_PROMPT_AT: isText,
  LAST_BACKGROUND_AT: isText,
  SELECTED_HOSTS_REGION_ID: isRecord,
}
