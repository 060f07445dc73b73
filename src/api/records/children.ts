export type MemberChild = {
  /** The account's member id. */
  id: number
  firstName: string
  lastName: string
  pictureUrl: string | null
}

/** One of the accounts a member books for: the own one or a child's. */
export type MemberAccount = MemberChild & { isChildAccount: boolean }

export type ChildAccountRequest = {
  firstName: string
  lastName: string
  customerFields: { id: number; value: string }[]
} & ({ autoGenerateEmail: true } | { autoGenerateEmail: false; email: string })
