/*
 * Draws the line as the top border of an empty view, inside a padded band whose white background
 * also fills the space at both ends of the line.
 */
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** The thin line between rows that touch. */
export function ListItemLineSeparator() {
  return (
    <View style={styles.band}>
      <View style={styles.line} />
    </View>
  )
}

const styles = createStyles({
  band: { backgroundColor: COLORS.white, paddingHorizontal: SPACES[16] },
  line: { borderTopWidth: SPACES['0.5'], borderColor: COLORS.darkGrayAlpha[500] },
})
