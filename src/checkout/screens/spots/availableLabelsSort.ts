type Label = { text: string }

const getLetters = ({ text }: Label) => text.replace(/[^A-Za-z]/g, '')
/** Labels without a number come before numbered ones. */
const getNumber = ({ text }: Label) => Number.parseInt(text.replace(/\D/g, '') || '-1', 10)

/** In natural order: A2, A10, B1. */
export const availableLabelsSort = (a: Label, b: Label) => {
  const [letters, otherLetters] = [getLetters(a), getLetters(b)]
  if (letters !== otherLetters) return letters > otherLetters ? 1 : -1
  return Math.sign(getNumber(a) - getNumber(b))
}
