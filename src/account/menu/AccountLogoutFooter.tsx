/*
 * Draws a separator and the logout button, which shows a loading state from the press on.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useLogout } from '@/api/auth/useLogout'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Separator } from '@ui/cards/Separator'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function AccountLogoutFooter() {
  const { t } = useTranslation()
  const logout = useLogout()
  // Kept here because nothing outside the footer depends on it.
  const [isLeaving, setIsLeaving] = useState(false)

  // The flag is set first so that the button responds before the logout has done any work. Its
  // promise is deliberately not awaited.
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
