import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'
import { Platform, View } from 'react-native'

import type { RootParamList } from '@/navigation/params'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

import { ShareButton, type ShareInfo } from './ShareButton'

type DetailHeader = {
  /** What lies under the header: the picture, the empty top of the page, or its scrolled text. */
  ground: 'hero' | 'page' | 'text'
  shareInfo?: ShareInfo
}

const backgrounds = {
  hero: () => <View style={styles.shade} />,
  page: undefined,
  text: () => <View style={styles.cover} />,
}

/** Keeps the icons of the screen's transparent header readable on what lies under it. */
export const useDetailHeader = ({ ground, shareInfo }: DetailHeader) => {
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const { title, url } = shareInfo?.content ?? {}

  useLayoutEffect(() => {
    const tint = ground === 'hero' ? COLORS.white : COLORS.black

    navigation.setOptions({
      headerTintColor: tint,
      headerBackground: backgrounds[ground],
      headerRight:
        title !== undefined && url !== undefined
          ? () => <ShareButton title={title} url={url} color={tint} />
          : undefined,
    })
  }, [navigation, ground, title, url])
}

const gradient = 'linear-gradient(to bottom, rgba(0, 0, 0, 1), rgba(0, 0, 0, 0))'

const styles = createStyles({
  cover: { flex: 1, backgroundColor: COLORS.white },
  // White icons stay readable on a bright picture.
  shade: {
    flex: 1,
    opacity: 0.25,
    ...Platform.select({
      web: { backgroundImage: gradient },
      default: { experimental_backgroundImage: gradient },
    }),
  },
})
