/*
 * Checks which tabs a host shows, and in which order, for different members and states of loading.
 * Each case changes one or two fields of a follower who may see everything, and names the tabs
 * left over.
 */
import { getHostTabs } from './getHostTabs'

const host = { appSettings: { hideMainTab: false }, giftCardsCheckoutSettings: { enabled: true } }
/**
 * No courses but two videos: one of the two counts is enough for the ondemand tab.
 */
const counts = {
  sessionsCount: 3,
  appointmentBoardsCount: 1,
  isWorkoutsAddonEnabled: true,
  isCustomerRankingVisible: true,
  ondemandCoursesCount: 0,
  ondemandVideosCount: 2,
  membershipsCount: 4,
  kisiLocksCount: 1,
  productsCount: 5,
}
/**
 * The base of the cases, which spread it and override only what they are about.
 */
const follower = { host, counts, isFollowing: true, isStoreReviewer: false }

it.each([
  [
    'a follower everything that there is',
    follower,
    'main sessions appointments workouts customer-ranking ondemand memberships locks retail-products gift-cards',
  ],
  [
    'others no workouts, rankings and locks',
    { ...follower, isFollowing: false },
    'main sessions appointments ondemand memberships retail-products gift-cards',
  ],
  [
    'store reviewers no videos and memberships',
    { ...follower, isStoreReviewer: true },
    'main sessions appointments workouts customer-ranking locks retail-products gift-cards',
  ],
  ['what needs no counts when they are missing', { ...follower, counts: undefined }, 'main gift-cards'],
  [
    'no main tab where it is hidden',
    { ...follower, host: { appSettings: { hideMainTab: true } }, counts: {} },
    '',
  ],
  ['the main tab before the host has loaded', { ...follower, host: undefined, counts: undefined }, 'main'],
])('shows %s', (_, args, tabs) => {
  // Joined into one string, the tabs are compared with their order; an empty string means that no
  // tab is left.
  expect(getHostTabs(args).join(' ')).toBe(tabs)
})
