import { useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { splashTextColor } from '@/components/splash/splashBackground'
import { SplashScreen } from '@/components/splash/SplashScreen'
import { showFirstScreen } from '@/platform/splash/firstScreen'
import { ProgressBar } from '@ui/notes/ProgressBar'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { useCodePushContext } from './CodePushContext'

/** Stands in place of the signed-in app while a mandatory update downloads. */
export function CodePushBlockingUpdate() {
  const { t } = useTranslation()
  const { bottom } = useSafeAreaInsets()
  const { downloadProgress } = useCodePushContext()

  // At a start there is no navigation yet whose first screen would do it.
  useLayoutEffect(showFirstScreen, [])

  return (
    <SplashScreen>
      <View style={[styles.status, { bottom }]}>
        <Text color={splashTextColor} textAlign="center">
          {t('Updating the App')}
        </Text>
        <ProgressBar value={downloadProgress} color={splashTextColor} />
      </View>
    </SplashScreen>
  )
}

const styles = createStyles({
  status: { position: 'absolute', left: 0, right: 0, gap: SPACES[12], padding: SPACES[24] },
})
