/*
 * Shows one teacher's picture, full name and bio on a modal page. It fetches nothing: the teacher
 * arrives whole in the screen's params, put there by whoever navigates here, as TeachersSection
 * does.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import { formatFullName } from '@/components/formatting/formatFullName'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Image } from '@ui/images/Image'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export function TeacherBio() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // Whatever opens this screen must pass a teacher, since the fields are taken from it without a
  // check.
  const { picture, firstName, lastName, bio } = useScreenParams(Screens.TEACHER_BIO).teacher

  // The layout's close button is the way out, hence no back button beside it. Without a picture
  // the image is left out and the title moves up.
  return (
    <ModalScreenLayout navigation={navigation} noBackButton onClose={navigation.goBack}>
      <VStack gap={SPACES[16]} paddingBottom={SPACES[24]}>
        {!!picture && (
          <Image source={picture} aspectRatio={4 / 3} borderRadius={RADIUS_PX['2xl']} hideImageOnError />
        )}
        <DetailTitleSection descriptorText={t('Teacher')} title={formatFullName({ firstName, lastName })} />
        <Text variant="body">{bio}</Text>
      </VStack>
    </ModalScreenLayout>
  )
}
