import { useIsFocused } from '@react-navigation/native'
import { NavigationBar } from 'expo-navigation-bar'
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'

import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { IconButton } from '@ui/buttons/IconButton'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { useVideo } from '@ui/platform/useVideo'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'

import { CornerButton } from './CornerButton'

export const PROGRESS_INTERVAL_MS = 5000

interface VideoPlayerComponentProps {
  url: string
  onClose: () => void
  /** Called every five seconds while the video plays. */
  onProgress?: (progress: { currentTime: number }) => void
}

/** Plays a video over the whole screen. */
export function VideoPlayerComponent({ url, onClose, onProgress }: VideoPlayerComponentProps) {
  const { t } = useTranslation()
  const isAndroidFullScreen = useIsFocused() && Platform.OS === 'android'
  useFreeOrientation(isAndroidFullScreen)

  const { view, isPlaying, hasFailed, getCurrentTime, retry } = useVideo(url)

  // Players report their time at every pause and jump too, as if more had been watched.
  const reportProgress = useEffectEvent(() => onProgress?.({ currentTime: getCurrentTime() }))
  useEffect(() => {
    if (!isPlaying) return
    const timer = setInterval(reportProgress, PROGRESS_INTERVAL_MS)
    return () => clearInterval(timer)
  }, [isPlaying])

  return (
    <Box flex={1} backgroundColor={COLORS.black} alignItems="center" justifyContent="center">
      {isAndroidFullScreen && <NavigationBar hidden />}
      {view}
      {hasFailed && (
        <IconButton
          icon={PlavernIcon.RefreshOutline_20}
          variant={ButtonVariant.LINK}
          textColor={COLORS.white}
          onPress={retry}
          accessibilityLabel={t('Try again')}
        />
      )}
      <CornerButton
        side="left"
        icon={PlavernIcon.ChevronLeftOutline_20}
        onPress={onClose}
        accessibilityLabel={t('Back')}
      />
    </Box>
  )
}

/** Lets the screen turn with the phone; the rest of the app stands upright. */
const useFreeOrientation = (isFree: boolean) => {
  useEffect(() => {
    if (!isFree) return
    void unlockAsync()
    return () => void lockAsync(OrientationLock.PORTRAIT_UP)
  }, [isFree])
}
