/**
 * Two string enumerations with equal values, so TypeScript accepts a member of either where the
 * other is expected.
 */
export const MemberEventsType = {
  UPCOMING: 'upcoming',
  PAST: 'past',
} as const
export type MemberEventsType = (typeof MemberEventsType)[keyof typeof MemberEventsType]

export const BookingType = {
  UPCOMING: 'upcoming',
  PAST: 'past',
} as const
export type BookingType = (typeof BookingType)[keyof typeof BookingType]
