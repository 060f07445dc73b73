import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { Teacher } from '@/api/records/hosts'
import { Screens } from '@/navigation/screens'
import { Avatar, COLORS, Icon, PlavernIcon, SPACES, TableView, Text, VStack } from '@ui'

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
