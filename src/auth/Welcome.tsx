/*
 * Draws the splash art with the sign-up and login buttons over its lower edge, and clears the
 * values of an earlier sign-up when it mounts. In test builds a long press on the logo brings up
 * the environment selector. The look of the login button is worked out once, when the module
 * loads, from how well two candidate colours stand out from the splash.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { isTest } from '@/api/environments/buildVariant'
import { lazyScreens } from '@/components/screens/lazyScreens'
import { hasBadContrastWithSplashBackground, splashTextColor } from '@/components/splash/splashBackground'
import { SplashScreen } from '@/components/splash/SplashScreen'
import { Screens } from '@/navigation/screens'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import { useSignUp } from './signUp/SignUpContext'

/**
 * Lazy, so its code is imported only when the selector is first rendered, after the long press.
 */
const EnvironmentSelector = lazyScreens(() => import('./EnvironmentSelector')).pick('EnvironmentSelector')

/** The first screen of a signed-out person: the splash art with the two ways in. */
export function Welcome() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const { clearContext } = useSignUp()
  const [isEnvironmentShown, setIsEnvironmentShown] = useState(false)

  // Runs on mount only. Welcome stays mounted under the screens opened from it, so going back from
  // a sign-up step doesn't clear the values; a fresh Welcome does. The effect event keeps
  // clearContext out of the dependencies.
  const forgetEarlierSignUp = useEffectEvent(clearContext)
  useEffect(() => forgetEarlierSignUp(), [])

  // Outside test builds the logo gets no handler, so isEnvironmentShown stays false. The empty
  // view at the end lifts the buttons above the bottom inset, which the absolutely placed
  // container doesn't heed itself.
  return (
    <SplashScreen onLongPressLogo={isTest ? () => setIsEnvironmentShown(true) : undefined}>
      <View style={styles.actions}>
        {isEnvironmentShown && <EnvironmentSelector />}
        <Button
          size={ButtonSize.LARGE}
          variant={ButtonVariant.SUBTLE}
          schema="gray"
          textColor={COLORS.black}
          onPress={() => navigation.navigate(Screens.SIGN_UP_EMAIL)}
        >
          {t('Sign Up')}
        </Button>
        <Button
          size={ButtonSize.LARGE}
          variant={ButtonVariant.SUBTLE}
          schema="secondary"
          textColor={isLogInPrimary ? onPrimary : splashTextColor}
          style={styles.logIn}
          onPress={() => navigation.navigate(Screens.LOGIN)}
        >
          {t('Log In')}
        </Button>
        <View style={{ height: bottom }} />
      </View>
    </SplashScreen>
  )
}

/**
 * The translucent gray is the first choice. The primary colour replaces it only if the gray is
 * hard to see and the primary isn't; if both are, the gray stays. Fill and text colour depend on
 * the same flag and must change together.
 */
const translucent = COLORS.lightGrayAlpha[500]
// A splash in the brand's own colour would swallow a button of that colour.
const isLogInPrimary =
  hasBadContrastWithSplashBackground(translucent) && !hasBadContrastWithSplashBackground(COLORS.primary[500])

const styles = createStyles({
  actions: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: SPACES[12],
    paddingHorizontal: SPACES[24],
  },
  logIn: {
    backgroundColor: isLogInPrimary ? COLORS.primary[500] : translucent,
  },
})
