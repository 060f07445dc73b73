import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { Teacher } from '@/api/records/hosts'
import { Screens } from '@/navigation/screens'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { VStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function TeachersSection({ teachers }: { teachers: Teacher[] }) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return (
    <VStack gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {t('Teachers', { count: teachers.length })}
      </Text>
      <TableView
        backgroundColor={COLORS.gray[100]}
        items={teachers.map(teacher => ({
          key: String(teacher.id),
          leftElement: <Avatar size="lg" sourceUri={teacher.picture} />,
          text: `${teacher.firstName} ${teacher.lastName}`,
          ...(teacher.bio && {
            rightElement: <Icon name={PlavernIcon.InfoOutline_20} />,
            onPress: () => navigation.navigate(Screens.TEACHER_BIO, { teacher }),
          }),
        }))}
      />
    </VStack>
  )
}
