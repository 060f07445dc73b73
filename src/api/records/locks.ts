import type { CompatibleBoughtMembership } from './payments'

export type GeoPosition = { latitude: number; longitude: number }

/** A door lock of a host. */
export type KisiLock = {
  id: number
  name: string
  /** Empty or missing: it opens without payment. */
  visitTypes?: unknown[] | null
  /** Where the member must be to open it. Null: anywhere. */
  geofence?: { location: GeoPosition; radiusMeters: number } | null
}

export type LockVisitType = {
  visitTypeId: number
  visitTypeName: string
  priceInEventCredits: number
  isAvailable: boolean
  compatibleMemberships: CompatibleBoughtMembership[]
}

/** How a visit through a lock can be paid. */
export type LockPurchaseInfo = {
  visitTypes: LockVisitType[]
  /** Until then the last paid visit opens it again. */
  canRetryUntil: string | null
}

export type VisitPurchaseDetails = {
  priceInEventCredits: number
  boughtMembershipId: number
  openAreaVisitTypeId: number
}
