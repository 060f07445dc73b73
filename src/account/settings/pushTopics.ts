/*
 * Filters the push topics for display and computes the settings that a switch will lead to. The
 * switching functions return new objects and leave the given settings as they are, as a cached
 * value requires.
 */
import { MobileV3SettingsPushNotificationsTopicDtoTopic as Topic } from '@/api/enumerations/generated'
import type { PushNotificationSettings } from '@/api/operations/settings'

/**
 * Widened to strings so that includes accepts a topic name the enumeration lacks.
 */
const known: readonly string[] = Object.values(Topic)

const isSupportedTopic = (topic: string): topic is Topic => known.includes(topic)

/** The topics that this version has words for. */
export const getSupportedTopics = ({ topicTypes }: PushNotificationSettings) =>
  topicTypes.flatMap(({ topics }) =>
    topics.flatMap(({ topic, isEnabled }) => (isSupportedTopic(topic) ? [{ topic, isEnabled }] : [])),
  )

/** The settings as they will be. */
export const switchAll = (
  settings: PushNotificationSettings,
  isEnabled: boolean,
): PushNotificationSettings => ({
  isAllEnabled: isEnabled,
  topicTypes: settings.topicTypes.map(group => ({
    ...group,
    isEnabled,
    topics: group.topics.map(topic => ({ ...topic, isEnabled })),
  })),
})

/**
 * Changes only the matching topic; isAllEnabled and the groups' own flags stay as they were.
 * Unsupported topics are kept too.
 */
export const switchTopic = (
  settings: PushNotificationSettings,
  switched: Topic,
  isEnabled: boolean,
): PushNotificationSettings => ({
  ...settings,
  topicTypes: settings.topicTypes.map(group => ({
    ...group,
    topics: group.topics.map(({ topic, isEnabled: wasEnabled }) => ({
      topic,
      isEnabled: topic === switched ? isEnabled : wasEnabled,
    })),
  })),
})
