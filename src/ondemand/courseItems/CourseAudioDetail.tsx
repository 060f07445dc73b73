/*
 * Shows an audio of a course in the common item view and plays it on the player screen that videos
 * use too. The link comes with the query, while host and course details come from the route's
 * parameters.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useCourseAudio } from '@/ondemand/courseReads'
import { Button } from '@ui/buttons/Button'

import { CourseItemView } from './CourseItemView'

export function CourseAudioDetail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const { audioId, ...visit } = useScreenParams(Screens.COURSE_AUDIO_DETAIL)
  const audio = useCourseAudio(audioId)
  const url = audio.data?.audioLink

  const play = () => {
    // The button is there before the audio has loaded; until there is a link, a press does
    // nothing.
    if (!url) return
    navigation.navigate(Screens.VIDEO_PLAYER, {
      url,
      watched: { kind: 'courseAudio', hostId, courseAudioId: audioId },
    })
  }

  return (
    <CourseItemView
      descriptorText={t('Audio')}
      query={audio}
      visit={visit}
      cta={<Button onPress={play}>{t('Play Audio')}</Button>}
    />
  )
}
