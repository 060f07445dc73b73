import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'
import { Platform, View } from 'react-native'

import type { RootParamList } from '@/navigation/params'
import { COLORS, createStyles } from '@ui'

import { ShareButton, type ShareInfo } from './ShareButton'

type DetailHeader = { hasHero: boolean; shareInfo?: ShareInfo }

/** Fits the screen's transparent header to what lies under it: a picture or a white page. */
export const useDetailHeader = ({ hasHero, shareInfo }: DetailHeader) => {
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const { title, url } = shareInfo?.content ?? {}

  useLayoutEffect(() => {
    const tint = hasHero ? COLORS.white : COLORS.black

    navigation.setOptions({
      headerTintColor: tint,
      headerBackground: hasHero ? () => <View style={styles.shade} /> : undefined,
      headerRight:
        title !== undefined && url !== undefined
          ? () => <ShareButton title={title} url={url} color={tint} />
          : undefined,
    })
  }, [navigation, hasHero, title, url])
}

const gradient = 'linear-gradient(to bottom, rgba(0, 0, 0, 1), rgba(0, 0, 0, 0))'

const styles = createStyles({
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
