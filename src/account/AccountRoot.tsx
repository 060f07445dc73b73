import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { useAuth } from '@/api/auth/AuthContext'
import { useLogout } from '@/api/auth/useLogout'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function AccountRoot() {
  const { t } = useTranslation()
  const { user } = useAuth()
  const logout = useLogout()
  const [isLeaving, setIsLeaving] = useState(false)

  const handleLogout = () => {
    setIsLeaving(true)
    void logout()
  }

  return (
    <ScreenContent safeAreaTop>
      <View style={styles.screen}>
        <Text variant="title1" accessibilityRole="header">{`${user.firstName} ${user.lastName}`}</Text>
        <Text color={COLORS.gray[600]}>{user.email}</Text>
        <Button variant={ButtonVariant.SUBTLE} loading={isLeaving} onPress={handleLogout}>
          {t('Log out')}
        </Button>
      </View>
    </ScreenContent>
  )
}

const styles = createStyles({ screen: { flex: 1, padding: SPACES[24], gap: SPACES[16] } })
