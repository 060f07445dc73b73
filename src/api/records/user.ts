import type { UserRoleTypes } from '@/api/enumerations/entities'

export type UserRole = {
  type: UserRoleTypes
  memberId?: number | null
}

export type User = {
  id: number
  /** The {memberId} of every member path, and the id of the member's own account among the member accounts. */
  memberId: number
  email: string
  firstName: string
  lastName: string
  phoneNumber?: string | null
  pictureUrl?: string | null
  userRoles: UserRole[]
}
