type Named = { firstName?: string | null; lastName?: string | null }

/** Not everybody has given both names. */
export const formatFullName = ({ firstName, lastName }: Named) =>
  [firstName, lastName].filter(Boolean).join(' ')
