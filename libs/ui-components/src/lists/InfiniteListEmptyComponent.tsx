/*
 * Centres a caption below a top padding of 30; the text is shown as given and the caller decides
 * when it appears.
 */
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'

export function InfiniteListEmptyComponent({ text }: { text: string }) {
  return (
    <View style={styles.box}>
      <Text variant="caption2" textAlign="center">
        {text}
      </Text>
    </View>
  )
}

const styles = createStyles({
  box: { alignItems: 'center', justifyContent: 'center', paddingTop: 30 },
})
