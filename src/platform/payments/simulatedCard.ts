/** In a browser no card reaches a payment service: its well-known test numbers play the outcomes. */
const REFUSALS = new Map<string, string | undefined>([
  ['4242424242424242', undefined],
  ['4000000000000002', 'Your card was declined.'],
])

const NO_TEST_CARD = 'Your card was declined. Payments are simulated here, and this is no test card.'

export const getRefusal = (cardNumber: string) =>
  REFUSALS.has(cardNumber) ? REFUSALS.get(cardNumber) : NO_TEST_CARD

export type CardParts = { number: string; expiry: string; code: string }

const digitsOf = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most)

/** What was typed, in the groups that are printed on a card. */
export const formatPart: Record<keyof CardParts, (text: string) => string> = {
  number: text => digitsOf(text, 16).replace(/(.{4})(?=.)/g, '$1 '),
  expiry: text => digitsOf(text, 4).replace(/^(..)(?=.)/, '$1/'),
  code: text => digitsOf(text, 4),
}

export const isValidCard = ({ number, expiry, code }: CardParts, now = new Date()) => {
  const [month = 0, year = 0] = expiry.split('/').map(Number)
  // A card is good until the end of its month.
  const isCurrent = month >= 1 && month <= 12 && new Date(2000 + year, month) > now
  return number.length === 19 && expiry.length === 5 && isCurrent && code.length >= 3
}

let cardInField: CardParts | undefined

/** The payment service reads the field by itself; nothing when the field has gone. */
export const fieldReader = {
  read: () => cardInField,
  hold: (card: CardParts | undefined) => {
    cardInField = card && { ...card, number: card.number.replaceAll(' ', '') }
  },
}
