/*
 * Serves a member's addresses, leaderboard privacy, push notification switches and referrals. The
 * switches and the privacy choice live in world, so a change made by a put route is seen by the
 * next read. Referred friends are a constant list built when the module loads.
 */
import {
  MobileV3SettingsPushNotificationsTopicDtoTopic as Topic,
  PushNotificationTopicType as TopicType,
} from '@/api/enumerations/generated'

import { flag, integer, oneOf, optional, record } from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import { accountApi, memberApi } from '../http/routes'
import { HOST } from '../world/hosts'
import { ACCOUNT } from '../world/people'
import { stranger } from '../world/strangers'

/**
 * Taken from the enum, so a new topic joins the all switch and the accepted values without a
 * change here. It still needs a place in one of the groups to be listed.
 */
const TOPICS = Object.values(Topic)

/**
 * The reward starts at exactly 50: a spend of 74 earns it and 28 does not. The referrals route
 * sends the same 50 as spendingThreshold, so change both together.
 */
const friend = (receivingMemberFirstName: string, receivingMemberLastName: string, spent: number) => ({
  hostId: HOST.HARBOUR_YOGA,
  receivingMemberFirstName,
  receivingMemberLastName,
  receivingMemberTotalSpend: spent,
  givingMemberRewarded: spent >= 50,
})

/** More than one page of them. */
const FRIENDS = [
  friend('Hana', 'Lund', 74),
  friend('Ivo', 'Park', 28),
  ...Array.from({ length: 22 }, (_, index) => {
    // The formulas give repeatable but varied friends. Index 5 spends 85 and is rewarded, while
    // index 6 gives 102 % 90 = 12 and is not.
    const { firstName, lastName } = stranger(index * 5 + 3)
    return friend(firstName, lastName, (index * 17) % 90)
  }),
]

/**
 * Other members get an empty list, which lets the empty state be seen too.
 */
const friendsOf = (memberId: number) => (memberId === ACCOUNT.ROBIN ? FRIENDS : [])

export const settingsRoutes = [
  memberApi.get('addresses', {}, ({ world, member }) => ({
    addresses: world.addresses
      .filter(({ memberId }) => memberId === member.memberId)
      .map(({ memberId, ...address }) => address),
  })),
  memberApi.get('privacy-settings', {}, ({ world, member }) => ({
    excludeFromWorkoutsLeaderboards: world.hiddenFromLeaderboards.has(member.memberId),
  })),
  memberApi.put(
    'privacy-settings',
    { body: record({ excludeFromWorkoutsLeaderboards: flag }) },
    ({ world, member, body }) => {
      // Membership in the set is the setting itself, so sending the same value twice changes
      // nothing.
      if (body.excludeFromWorkoutsLeaderboards) world.hiddenFromLeaderboards.add(member.memberId)
      else world.hiddenFromLeaderboards.delete(member.memberId)
    },
  ),

  accountApi.get('settings/push-notifications', {}, ({ world }) => {
    // A topic that was never set counts as on. The map has to keep an explicit false, since
    // deleting the entry would switch the topic back on.
    const isOn = (topic: Topic) => world.pushTopics.get(topic) ?? true
    // A group shows as on when at least one of its topics is, and isAllEnabled follows the same
    // rule over all topics.
    const group = (topicType: TopicType, topics: Topic[]) => ({
      topicType,
      isEnabled: topics.some(isOn),
      topics: topics.map(topic => ({ topic, isEnabled: isOn(topic) })),
    })
    return {
      isAllEnabled: TOPICS.some(isOn),
      topicTypes: [
        group(TopicType.TRANSACTIONAL, [Topic.INBOX_NEW_MESSAGE, Topic.CUSTOMER_REVIEW_REQUEST]),
        group(TopicType.MARKETING, [Topic.SPOTFILLER_OFFER]),
      ],
    }
  }),
  accountApi.put(
    'settings/push-notifications/all',
    { body: record({ isEnabled: flag }) },
    ({ world, body }) => {
      // Overwrites each topic's own choice, so switching everything off and on again does not
      // bring back the earlier mix.
      TOPICS.forEach(topic => world.pushTopics.set(topic, body.isEnabled))
    },
  ),
  accountApi.put(
    'settings/push-notifications/topic',
    { body: record({ topic: oneOf(...TOPICS), isEnabled: flag }) },
    ({ world, body }) => {
      world.pushTopics.set(body.topic, body.isEnabled)
    },
  ),

  memberApi.get('referrals/link', { query: { hostId: integer } }, ({ member, query }) => ({
    referralLink: `https://plavern.example/join/${query.hostId}?from=${member.memberId}`,
  })),
  memberApi.get(
    'referrals/list',
    { query: { ...pageQuery, hostId: optional(integer) } },
    ({ world, member, query }) =>
      toPage(
        friendsOf(member.memberId)
          .filter(({ hostId }) => !query.hostId || hostId === query.hostId)
          .map(({ hostId, ...friend }) => {
            // The optional reads below let a friend whose host is absent from world stay in the
            // list, without a name or currency.
            const host = world.hosts.find(({ id }) => id === hostId)
            return { ...friend, spendingThreshold: 50, hostName: host?.name, hostCurrency: host?.currency }
          }),
        query,
      ),
  ),
]
