import { UserRoleTypes } from '@/api/enumerations/entities'
import type { MemberChild } from '@/api/records/children'
import type { User } from '@/api/records/user'

import { PICTURES } from './pictures'

/** What a booking is made for: the member or a child. */
export type Account = MemberChild

/** An account and what only the server knows of it. */
export type Member = User & {
  password: string
  followedHostIds: number[]
  isDeletionRequested: boolean
  children: Account[]
}

export const DEMO_MEMBER = { email: 'robin@plavern.test', password: 'Welcome1' }

/** Member ids: of the demo member, the children, and the other sign-ins. */
export const ACCOUNT = { ROBIN: 101, MILA: 111, THEO: 112, NOA: 102, STAFF: 103, KIM: 104 } as const

const account = (id: number, own: Pick<Member, 'email' | 'password' | 'firstName' | 'lastName'>): Member => ({
  id,
  memberId: 100 + id,
  ...own,
  phoneNumber: null,
  pictureUrl: null,
  userRoles: [{ type: UserRoleTypes.MEMBER, memberId: 100 + id }],
  followedHostIds: [],
  isDeletionRequested: false,
  children: [],
})

const child = (id: number, firstName: string, lastName: string): Account => ({
  id,
  firstName,
  lastName,
  pictureUrl: PICTURES.portrait(`${firstName} ${lastName}`),
})

export const createPeople = (): Member[] => [
  {
    ...account(1, { ...DEMO_MEMBER, firstName: 'Robin', lastName: 'Hale' }),
    phoneNumber: '+442079460123',
    pictureUrl: PICTURES.portrait('Robin Hale'),
    followedHostIds: [1, 2, 3, 4],
    children: [child(ACCOUNT.MILA, 'Mila', 'Hale'), child(ACCOUNT.THEO, 'Theo', 'Hale')],
  },
  // Follows nobody yet and has no phone number: what a member sees just after signing up.
  account(2, { email: 'new@plavern.test', password: 'Welcome1', firstName: 'Noa', lastName: 'Lind' }),
  {
    ...account(3, {
      email: 'staff@plavern.test',
      password: 'Welcome1',
      firstName: 'Sam',
      lastName: 'Ortega',
    }),
    userRoles: [{ type: UserRoleTypes.HOST_FRONTDESK, memberId: null }],
  },
  // Follows every host and has no children.
  {
    ...account(4, { email: 'kim@plavern.test', password: 'Welcome1', firstName: 'Kim', lastName: 'Sato' }),
    phoneNumber: '+442079460777',
    pictureUrl: PICTURES.portrait('Kim Sato'),
    followedHostIds: [1, 2, 3, 4, 5, 6],
  },
]

export const findByEmail = (people: Member[], email: string) =>
  people.find(member => member.email.toLowerCase() === email.trim().toLowerCase())

const FIRST_NEW_ID = 500

export const addMember = (
  people: Member[],
  details: Pick<Member, 'email' | 'password' | 'firstName' | 'lastName'> & { phoneNumber: string | null },
) => {
  const id = Math.max(FIRST_NEW_ID, ...people.map(member => member.id)) + 1
  const member = { ...account(id, details), phoneNumber: details.phoneNumber }
  people.push(member)
  return member
}

export const toUser = ({ password, followedHostIds, isDeletionRequested, children, ...user }: Member): User =>
  user

/** The accounts a member books for: the own one first, then the children's. */
export const accountsOf = (member: Member): Account[] => [
  {
    id: member.memberId,
    firstName: member.firstName,
    lastName: member.lastName,
    pictureUrl: member.pictureUrl ?? null,
  },
  ...member.children,
]
