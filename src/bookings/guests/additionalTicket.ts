/** A guest whom the member brings along. */
export type AdditionalTicket = {
  firstName: string
  lastName: string
  /** Trimmed, in lower case: no two guests of one booking share it. */
  email: string
  /** Asked for only where age matters. */
  dateOfBirth?: string
  /** Who already has an account at the host, goes by it. */
  existingMemberId: number | null
}
