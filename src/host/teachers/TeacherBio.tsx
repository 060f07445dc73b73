import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import type { RootParamList } from '@/navigation/params'
import type { Screens } from '@/navigation/screens'
import { Image, RADIUS_PX, SPACES, Text, VStack } from '@ui'

export function TeacherBio() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { picture, firstName, lastName, bio } =
    useRoute<RouteProp<RootParamList, typeof Screens.TEACHER_BIO>>().params.teacher

  return (
    <ModalScreenLayout navigation={navigation} noBackButton onClose={navigation.goBack}>
      <VStack gap={SPACES[16]} paddingBottom={SPACES[24]}>
        {!!picture && (
          <Image source={picture} aspectRatio={4 / 3} borderRadius={RADIUS_PX['2xl']} hideImageOnError />
        )}
        <DetailTitleSection descriptorText={t('Teacher')} title={`${firstName} ${lastName}`} />
        <Text variant="body">{bio}</Text>
      </VStack>
    </ModalScreenLayout>
  )
}
