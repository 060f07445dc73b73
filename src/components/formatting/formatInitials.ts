/**
 * Spreading splits by code points, so a first character outside the basic plane stays whole;
 * missing names add nothing.
 */
const getInitial = (name: string | null | undefined) => [...(name ?? '')][0]?.toUpperCase() ?? ''

export const formatInitials = (firstName?: string | null, lastName?: string | null) =>
  getInitial(firstName) + getInitial(lastName)
