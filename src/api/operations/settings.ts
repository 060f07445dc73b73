/*
 * Reads and changes two separate groups of settings. Privacy settings lie under the member's path,
 * while those for push notifications have a path without the user in it, so their handlers take
 * only the client. The changes hand back the put's whole response and not its data, and none of
 * them returns the new settings as a typed value.
 */
import { apiPath, memberPath } from '@/api/core/apiPath'
import { API_PRIVACY_SETTINGS, API_SETTINGS } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import type { MobileV3SettingsPushNotificationsTopicDtoTopic } from '@/api/enumerations/generated'

export type PrivacySettings = {
  /** Also from the lists of people in a session with a workout. */
  excludeFromWorkoutsLeaderboards: boolean
}

export const getPrivacySettings = () =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<PrivacySettings>(memberPath(user, API_PRIVACY_SETTINGS))
    return data
  })

/**
 * Sends the whole PrivacySettings object. A field added to the type is then required of all
 * callers.
 */
export const updatePrivacySettings = (settings: PrivacySettings) =>
  authenticatedRequest(({ api, user }) => api.put<unknown>(memberPath(user, API_PRIVACY_SETTINGS), settings))

/**
 * Switches exist on three levels: one for everything, one for each group of topics and one for
 * each topic.
 */
export type PushNotificationSettings = {
  isAllEnabled: boolean
  topicTypes: {
    isEnabled: boolean
    /** The server may know topics that this version doesn't. */
    topics: { topic: string; isEnabled: boolean }[]
  }[]
}

const PUSH_NOTIFICATIONS = 'push-notifications'

export const getSettingsPushNotifications = () =>
  authenticatedRequest(async ({ api }) => {
    const { data } = await api.get<PushNotificationSettings>(apiPath(API_SETTINGS, PUSH_NOTIFICATIONS))
    return data
  })

/**
 * Changes the switch for everything; a single topic goes through
 * updateSettingsPushNotificationsTopic.
 */
export const updateSettingsPushNotificationsAll = (request: { isEnabled: boolean }) =>
  authenticatedRequest(({ api }) =>
    api.put<unknown>(apiPath(API_SETTINGS, PUSH_NOTIFICATIONS, 'all'), request),
  )

/**
 * Narrower than what is read: the settings give a topic as any string, but a change takes only one
 * from the generated enumeration, so callers have to narrow it first.
 */
type TopicArgs = { topic: MobileV3SettingsPushNotificationsTopicDtoTopic; isEnabled: boolean }

export const updateSettingsPushNotificationsTopic = (request: TopicArgs) =>
  authenticatedRequest(({ api }) =>
    api.put<unknown>(apiPath(API_SETTINGS, PUSH_NOTIFICATIONS, 'topic'), request),
  )
