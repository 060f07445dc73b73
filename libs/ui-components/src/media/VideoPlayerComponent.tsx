import { useIsFocused } from '@react-navigation/native'
import { NavigationBar } from 'expo-navigation-bar'
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'
import { useEffect, useEffectEvent, useRef } from 'react'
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
  /** Called for every five seconds that the video has played, and once at the end of a shorter one. */
  onProgress?: (progress: { currentTime: number }) => void
}

/** Plays a video over the whole screen. */
export function VideoPlayerComponent({ url, onClose, onProgress }: VideoPlayerComponentProps) {
  const { t } = useTranslation()
  const isAndroidFullScreen = useIsFocused() && Platform.OS === 'android'
  useFreeOrientation(isAndroidFullScreen)

  const hasReported = useRef(false)
  const reportProgress = () => {
    hasReported.current = true
    onProgress?.({ currentTime: getCurrentTime() })
  }
  const { view, isPlaying, hasFailed, getCurrentTime, retry } = useVideo(url, {
    onEnd: () => {
      if (!hasReported.current) reportProgress()
    },
  })
  usePlayedTime(isPlaying, reportProgress)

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

/** Adds up how long the video has played: players report their time at pauses and jumps as if it had been watched. */
const usePlayedTime = (isPlaying: boolean, onInterval: () => void) => {
  const untoldMs = useRef(0)
  const tell = useEffectEvent(onInterval)

  useEffect(() => {
    if (!isPlaying) return
    let countedFrom = Date.now() - untoldMs.current
    let timer: ReturnType<typeof setTimeout>
    const wait = (ms: number) => {
      timer = setTimeout(() => {
        countedFrom = Date.now()
        tell()
        wait(PROGRESS_INTERVAL_MS)
      }, ms)
    }
    wait(PROGRESS_INTERVAL_MS - untoldMs.current)

    return () => {
      clearTimeout(timer)
      // A phone that slept meanwhile has shown nothing.
      untoldMs.current = Math.min(Date.now() - countedFrom, PROGRESS_INTERVAL_MS)
    }
  }, [isPlaying])
}

/** Lets the screen turn with the phone; the rest of the app stands upright. */
const useFreeOrientation = (isFree: boolean) => {
  useEffect(() => {
    if (!isFree) return
    void unlockAsync()
    return () => void lockAsync(OrientationLock.PORTRAIT_UP)
  }, [isFree])
}
