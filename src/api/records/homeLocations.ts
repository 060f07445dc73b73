/** The home location that one of the member's accounts chose at a host. */
export type MemberHomeLocation = {
  memberId: number
  locationId: number
}
