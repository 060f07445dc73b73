/*
 * Centres a title on a white page and marks it as a header for screen readers; it reads no
 * navigation state, so the caller must pass the title.
 */
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

/** Stands where a screen is still to be built. */
export function PlaceholderScreen({ title }: { title: string }) {
  return (
    <View style={styles.screen}>
      <Text variant="title2" accessibilityRole="header">
        {title}
      </Text>
    </View>
  )
}

const styles = createStyles({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
})
