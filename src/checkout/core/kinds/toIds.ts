/** Of price rules. */
export const toIds = (rules?: readonly { id: number }[] | null) => rules?.map(({ id }) => id) ?? []
