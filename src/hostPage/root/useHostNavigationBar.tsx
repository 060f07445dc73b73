/*
 * Sets the title and the right-hand button of the screen's native navigation bar from within the
 * page. The title takes its opacity from the collapsible header's animated style, and the button
 * opens the host information sheet. The hook must run below both a navigator's screen and the
 * collapsible header provider, as it reads the context of each.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { type ReactNode, useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'

import { HostTitleContent } from '@/hostPage/header/HostTitleContent'
import type { RootParamList } from '@/navigation/params'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Pressable } from '@ui/buttons/Pressable'
import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** Puts the host's name into the navigation bar as its header leaves, and the way to its info sheet. */
export const useHostNavigationBar = () => {
  const { t } = useTranslation()
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const { navBarTitleOpacityStyle } = useCollapsibleHeaderStyles()
  // Translated outside the effect, so that the dependency is a plain string: the options are set
  // again when the text differs, for example after a change of language.
  const infoLabel = t('Host information')

  // A layout effect runs before the browser or phone paints, which keeps the bar from first
  // appearing without its title and button.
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

/**
 * The label is required because the child is only an icon, which gives a screen reader nothing to
 * read.
 */
interface NavigationBarButtonContainerProps {
  'aria-label': string
  onPress: () => void
  children: ReactNode
}

/** The frame of an icon that can be pressed in the navigation bar. */
function NavigationBarButtonContainer(props: NavigationBarButtonContainerProps) {
  return <Pressable {...props} style={styles.frame} />
}

const styles = createStyles({
  frame: {
    width: 34,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    // The phones' own headers have a margin.
    ...Platform.select({ web: { marginRight: SPACES[12] }, default: {} }),
  },
})
