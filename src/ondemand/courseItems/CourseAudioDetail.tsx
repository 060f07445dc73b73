import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { getCourseAudio } from '@/api/operations/courses'
import { QUERY_HOST_COURSE_AUDIO } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Button } from '@ui/buttons/Button'

import { CourseItemView } from './CourseItemView'

export function CourseAudioDetail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const { audioId, ...visit } = useScreenParams(Screens.COURSE_AUDIO_DETAIL)
  const audio = usePlavernQuery([QUERY_HOST_COURSE_AUDIO, audioId], getCourseAudio({ hostId, audioId }))
  const url = audio.data?.audioLink

  const play = () => {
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
