import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useLogout } from '@/api/auth/useLogout'
import { Button, ButtonVariant, COLORS, PlavernIcon, Separator, SPACES, VStack } from '@ui'

export function AccountLogoutFooter() {
  const { t } = useTranslation()
  const logout = useLogout()
  const [isLeaving, setIsLeaving] = useState(false)

  const handleLogout = () => {
    setIsLeaving(true)
    void logout()
  }

  return (
    <VStack gap={SPACES[16]}>
      <Separator color={COLORS.gray[400]} />
      <Button
        variant={ButtonVariant.SUBTLE}
        schema="secondary"
        trailingIcon={PlavernIcon.LogoutOutline_20}
        loading={isLeaving}
        onPress={handleLogout}
      >
        {t('Log out')}
      </Button>
    </VStack>
  )
}
