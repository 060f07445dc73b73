import { View } from 'react-native'

import { LoadFailed } from '@/components/states/LoadFailed'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

import { useDetailHeader } from './useDetailHeader'

/** Fills a detail screen whose record could not be loaded. */
export function DetailLoadFailed({ onRetry }: { onRetry: () => void }) {
  // The screen may have waited for a picture, under white icons.
  useDetailHeader({ ground: 'page' })

  return (
    <View style={styles.page}>
      <LoadFailed onRetry={onRetry} />
    </View>
  )
}

const styles = createStyles({ page: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.white } })
