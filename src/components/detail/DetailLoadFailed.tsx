import { View } from 'react-native'

import { LoadFailed } from '@/components/states/LoadFailed'
import { COLORS, createStyles } from '@ui'

/** Fills a detail screen whose record could not be loaded. */
export function DetailLoadFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <LoadFailed onRetry={onRetry} />
    </View>
  )
}

const styles = createStyles({ page: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.white } })
