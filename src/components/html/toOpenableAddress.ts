/** Nothing for an address that could do anything but show a page or start a message or a call. */
export const toOpenableAddress = (address: string | undefined) => {
  const trimmed = address?.trim()
  return trimmed && /^(https?|mailto|tel):/i.test(trimmed) ? trimmed : undefined
}
