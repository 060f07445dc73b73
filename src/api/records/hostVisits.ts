/** How often the member was at a host. A missing counter is 0. */
export type HostVisits = {
  totalVisits?: number
  appointmentVisits?: number
  sessionVisits?: number
}
