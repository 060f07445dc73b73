/**
 * Holds the tab keys of a host's page and of the tab bars within it, as constant objects with a
 * union type of the same name derived from each. A new entry therefore widens its type by itself.
 * Values are unique only within one object: 'ondemand', 'main', 'schedule' and 'courses' each
 * occur in two.
 */
export const HostTabs = {
  MAIN: 'main',
  SESSIONS: 'sessions',
  APPOINTMENTS: 'appointments',
  WORKOUTS: 'workouts',
  CUSTOMER_RANKINGS: 'customer-ranking',
  ONDEMAND: 'ondemand',
  MEMBERSHIPS: 'memberships',
  LOCKS: 'locks',
  RETAIL_PRODUCTS: 'retail-products',
  GIFT_CARDS: 'gift-cards',
} as const
export type HostTabs = (typeof HostTabs)[keyof typeof HostTabs]

export const HostSessionsTabs = {
  SCHEDULE: 'schedule',
  SEMESTERS: 'semesters',
  COURSES: 'courses',
  WORKSHOPS: 'workshops',
  RETREATS: 'retreats',
} as const
export type HostSessionsTabs = (typeof HostSessionsTabs)[keyof typeof HostSessionsTabs]

/**
 * The order here doesn't set the order on screen; `HostMemberships` lists its tabs itself.
 */
export const HostMembershipsTabs = {
  ALL: 'all',
  SUBSCRIPTIONS: 'subscriptions',
  PACKAGES: 'packages',
  ONDEMAND: 'ondemand',
  OFFERS: 'offers',
} as const
export type HostMembershipsTabs = (typeof HostMembershipsTabs)[keyof typeof HostMembershipsTabs]

export const HostOndemandTabs = {
  VIDEOS: 'videos',
  COURSES: 'courses',
} as const
export type HostOndemandTabs = (typeof HostOndemandTabs)[keyof typeof HostOndemandTabs]

export const HostWorkoutsTabs = {
  MAIN: 'main',
  SCHEDULE: 'schedule',
  RECORDS: 'records',
} as const
export type HostWorkoutsTabs = (typeof HostWorkoutsTabs)[keyof typeof HostWorkoutsTabs]
