import { useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { logoutLocally } from '@/api/auth/logoutLocally'
import { LoadFailed } from '@/components/states/LoadFailed'
import { showFirstScreen } from '@/platform/splash/firstScreen'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { createStyles } from '@ui/styles/createStyles'

/** The member is signed in, but what the whole app needs couldn't be loaded, or can't be shown. */
export function AppFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation()

  // At a start there is no navigation yet whose first screen would do it.
  useLayoutEffect(showFirstScreen, [])

  return (
    <View style={styles.screen}>
      <LoadFailed onRetry={onRetry} />
      <Button variant={ButtonVariant.LINK} onPress={logoutLocally}>
        {t('Log out')}
      </Button>
    </View>
  )
}

const styles = createStyles({
  screen: { flex: 1, justifyContent: 'center', alignItems: 'center' },
})
