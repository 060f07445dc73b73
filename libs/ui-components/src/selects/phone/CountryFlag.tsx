import { Text } from '@ui/text/Text'

const FIRST_LETTER = 'A'.charCodeAt(0)
const FIRST_FLAG_LETTER = 0x1f1e6

/** Two flag letters side by side make a country's flag. */
export function CountryFlag({ country }: { country: string }) {
  const letters = Array.from(country, letter => FIRST_FLAG_LETTER + letter.charCodeAt(0) - FIRST_LETTER)
  return <Text aria-hidden>{String.fromCodePoint(...letters)}</Text>
}
