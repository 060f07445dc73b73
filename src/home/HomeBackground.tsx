import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

/** Shows behind the page when it is pulled past its ends: white above, grey below, as the page is there. */
export function HomeBackground() {
  return (
    <View style={styles.background}>
      <View style={styles.upper} />
      <View style={styles.lower} />
    </View>
  )
}

const styles = createStyles({
  background: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  upper: { flex: 1, backgroundColor: COLORS.white },
  lower: { flex: 1, backgroundColor: COLORS.gray[100] },
})
