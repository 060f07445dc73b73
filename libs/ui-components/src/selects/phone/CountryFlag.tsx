import { Platform } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

const FIRST_LETTER = 'A'.charCodeAt(0)
const FIRST_FLAG_LETTER = 0x1f1e6

/** A country's flag; in browsers its two letters, since Windows and many others have no flags to draw. */
export function CountryFlag({ country }: { country: string }) {
  if (Platform.OS === 'web') {
    return (
      <Text
        variant="caption1Caps"
        textAlign="center"
        color={COLORS.gray[600]}
        style={styles.letters}
        aria-hidden
      >
        {country}
      </Text>
    )
  }
  // Two flag letters side by side make a flag.
  const letters = Array.from(country, letter => FIRST_FLAG_LETTER + letter.charCodeAt(0) - FIRST_LETTER)
  return <Text aria-hidden>{String.fromCodePoint(...letters)}</Text>
}

const styles = createStyles({
  letters: {
    minWidth: SPACES[28],
    paddingVertical: SPACES[2],
    borderRadius: RADIUS_PX.sm,
    backgroundColor: COLORS.gray[200],
  },
})
