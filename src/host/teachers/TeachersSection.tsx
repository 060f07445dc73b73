/*
 * Lists teachers as rows with avatar and name under a title that fits their number. A row whose
 * teacher has a bio also gets an info icon and opens the bio's screen; the others can't be
 * pressed.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { Teacher } from '@/api/records/hosts'
import { formatFullName } from '@/components/formatting/formatFullName'
import { Screens } from '@/navigation/screens'
import { TitledSection } from '@ui/cards/TitledSection'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { TableView } from '@ui/tables/TableView'
import { COLORS } from '@ui/theme/colors'

interface TeachersSectionProps {
  teachers: Teacher[]
  /** Who gives a massage is no teacher. */
  context?: 'appointment'
}

export function TeachersSection({ teachers, context }: TeachersSectionProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // Stands after the hooks, which must run in the same order on every render, even when there is
  // nothing to list.
  if (teachers.length === 0) return null

  // The count picks the title's singular or plural, the context its variant for appointments. A
  // missing or empty bio spreads nothing into the row, so icon and press handler come and go
  // together.
  return (
    <TitledSection title={t('Teachers', { count: teachers.length, context })}>
      <TableView
        backgroundColor={COLORS.gray[100]}
        items={teachers.map(teacher => ({
          key: String(teacher.id),
          leftElement: <Avatar size="lg" sourceUri={teacher.picture} />,
          text: formatFullName(teacher),
          ...(teacher.bio && {
            rightElement: <Icon name={PlavernIcon.InfoOutline_20} />,
            // The whole teacher goes along, because the bio's screen reads it from its params
            // alone.
            onPress: () => navigation.navigate(Screens.TEACHER_BIO, { teacher }),
          }),
        }))}
      />
    </TitledSection>
  )
}
