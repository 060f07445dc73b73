import { useTranslation } from 'react-i18next'

import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { MemberChild } from '@/api/records/children'
import type { Teacher } from '@/api/records/hosts'
import type { AvatarBadgeEntry } from '@ui/badges/AvatarBadge'

export const mapMembersToAvatarBadgeData = (members: readonly MemberChild[]): AvatarBadgeEntry[] =>
  members.map(({ id, firstName, lastName, pictureUrl }) => ({
    id,
    name: `${firstName} ${lastName}`,
    imageUri: pictureUrl,
  }))

export const mapTeacherToAvatarBadgeData = ({
  id,
  firstName,
  lastName,
  picture,
}: Teacher): AvatarBadgeEntry => ({ id, name: `${firstName} ${lastName}`, imageUri: picture })

export const useTeacherToAvatarBadge = () => {
  const { t } = useTranslation()

  return {
    /** Nothing for a teacher without a full name. */
    getAvatarBadgeDataForTeacher: (teacher?: Teacher | null): AvatarBadgeEntry | undefined => {
      if (!teacher) return undefined
      const { id, firstName, lastName } = teacher
      if (id === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID) return { id, name: t('Any staff') }
      return firstName && lastName ? mapTeacherToAvatarBadgeData(teacher) : undefined
    },
  }
}
