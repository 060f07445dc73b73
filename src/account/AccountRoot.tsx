/*
 * Lays out the account tab as one scrolled column: a card with the signed-in user, the menu, and
 * the logout button. AccountRoot owns the navigation and hands the card its press handler, which
 * opens the profile form. The card and the footer get their data from the auth hooks themselves,
 * so nothing about the user passes through the root.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useAuth } from '@/api/auth/AuthContext'
import { useLogout } from '@/api/auth/useLogout'
import { formatFullName } from '@/components/formatting/formatFullName'
import { Screens } from '@/navigation/screens'
import { useCodePushInstallOnBackground } from '@/updates/useCodePushInstallOnBackground'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Pressable } from '@ui/buttons/Pressable'
import { Separator } from '@ui/cards/Separator'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { AccountMenu } from './AccountMenu'

/** The last tab: who is signed in, and what they can set up. */
export function AccountRoot() {
  const navigation = useNavigation()
  // The navigator hides the header for this screen, so the content has to keep clear of the
  // screen's edges itself. The insets are margins inside the scrolled area and move along with it.
  const { top, bottom } = useSafeAreaInsets()
  // Called for its effect alone; it is tied to this screen being mounted.
  useCodePushInstallOnBackground()

  return (
    <ScrolledScreenContent
      backgroundColor={COLORS.gray[100]}
      paddingH={SPACES[16]}
      showsVerticalScrollIndicator={false}
    >
      <VStack gap={SPACES[16]} marginTop={top} marginBottom={bottom} paddingV={SPACES[24]}>
        <AccountHeader onPress={() => navigation.navigate(Screens.ACCOUNT_EDIT_PROFILE)} />
        <AccountMenu />
        <AccountLogoutFooter />
      </VStack>
    </ScrolledScreenContent>
  )
}

/**
 * The whole card is one button. The text column may shrink, so a long name wraps beside the avatar
 * instead of pushing past the edge, and the email is cut to one line.
 */
function AccountHeader({ onPress }: { onPress: () => void }) {
  const { user } = useAuth()

  return (
    <Pressable namedByContent onPress={onPress} style={styles.card}>
      <Avatar size="xl" sourceUri={user.pictureUrl} />
      <VStack flexShrink={1} gap={SPACES[2]}>
        <Text variant="callout" role="heading">
          {formatFullName(user)}
        </Text>
        <Text variant="footnote" color={COLORS.blacks[100]} numberOfLines={1}>
          {user.email}
        </Text>
      </VStack>
    </Pressable>
  )
}

function AccountLogoutFooter() {
  const { t } = useTranslation()
  const logout = useLogout()
  // Local to the footer, so a press redraws the button without redrawing the menu.
  const [isLeaving, setIsLeaving] = useState(false)

  // The loading state is set before the logout starts, so the button reacts at once. The promise
  // is not awaited, which void makes explicit.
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

const styles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACES[16],
    paddingHorizontal: SPACES[16],
    paddingVertical: SPACES[12],
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.white,
  },
})
