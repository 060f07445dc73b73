/*
 * Sets the title and the right button of the stack's header from within a screen. The title fades
 * through the animated style it shares with the collapsible header, so scrolling needs no new
 * options. The button opens the host's info sheet.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'

import { HostTitleContent } from '@/host/page/header/HostTitleContent'
import { NavigationBarButtonContainer } from '@/host/page/header/NavigationBarButtonContainer'
import type { RootParamList } from '@/navigation/params'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { COLORS } from '@ui/theme/colors'

/** Puts the host's name into the navigation bar as its header leaves, and the way to its info sheet. */
export const useHostNavigationBar = () => {
  const { t } = useTranslation()
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const { navBarTitleOpacityStyle } = useCollapsibleHeaderStyles()
  const infoLabel = t('Host information')

  // A layout effect runs before the screen is painted, so the header doesn't first appear without
  // its title and button. It runs again when one of the three dependencies changes; infoLabel is
  // among them so that a new translation reaches the button.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <HostTitleContent animatedStyle={navBarTitleOpacityStyle} />,
      headerRight: () => (
        <NavigationBarButtonContainer aria-label={infoLabel} onPress={() => void showSheet(Sheets.HOST_INFO)}>
          <Icon name={PlavernIcon.InfoOutline_20} size="lg" color={COLORS.black} />
        </NavigationBarButtonContainer>
      ),
    })
  }, [navigation, navBarTitleOpacityStyle, infoLabel])
}
