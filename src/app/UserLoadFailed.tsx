import { useTranslation } from 'react-i18next'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { logoutLocally } from '@/api/auth/logoutLocally'
import { LoadFailed } from '@/components/states/LoadFailed'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { createStyles } from '@ui/styles/createStyles'
import { View } from 'react-native'

/** The member is signed in, but their own record couldn't be loaded: without it nothing else can work. */
export function UserLoadFailed() {
  const { t } = useTranslation()
  const { retryUser } = useAuthWithNullableUser()

  return (
    <View style={styles.screen}>
      <LoadFailed onRetry={retryUser} />
      <Button variant={ButtonVariant.LINK} onPress={logoutLocally}>
        {t('Log out')}
      </Button>
    </View>
  )
}

const styles = createStyles({
  screen: { flex: 1, justifyContent: 'center', alignItems: 'center' },
})
