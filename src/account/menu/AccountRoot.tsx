/*
 * Stacks the profile header, the menu and the logout footer in one scrolling page. The header
 * opens profile editing from here, while the menu handles its own navigation.
 */
import { useNavigation } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Screens } from '@/navigation/screens'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { AccountHeader } from './AccountHeader'
import { AccountLogoutFooter } from './AccountLogoutFooter'
import { AccountMenu } from './AccountMenu'

/** The last tab: who is signed in, and what they can set up. */
export function AccountRoot() {
  const navigation = useNavigation()
  // The insets become margins inside the scrolled content, so the first and last parts clear the
  // device's edges while the page still scrolls as a whole.
  const { top, bottom } = useSafeAreaInsets()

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
