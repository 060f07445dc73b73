/*
 * Maps members and teachers to the one shape that avatar badges take. The two plain mappers trust
 * the names they are given; the hook adds the cases that need a translation or yield no badge.
 */
import { useTranslation } from 'react-i18next'

import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { MemberChild } from '@/api/records/children'
import type { Teacher } from '@/api/records/hosts'
import { formatFullName } from '@/components/formatting/formatFullName'
import type { AvatarBadgeEntry } from '@ui/badges/AvatarBadge'

export const mapMembersToAvatarBadgeData = (members: readonly MemberChild[]): AvatarBadgeEntry[] =>
  members.map(member => ({ id: member.id, name: formatFullName(member), imageUri: member.pictureUrl }))

export const mapTeacherToAvatarBadgeData = (teacher: Teacher): AvatarBadgeEntry => ({
  id: teacher.id,
  name: formatFullName(teacher),
  imageUri: teacher.picture,
})

export const useTeacherToAvatarBadge = () => {
  const { t } = useTranslation()

  return {
    /** Nothing for a teacher without a full name. */
    getAvatarBadgeDataForTeacher: (teacher?: Teacher | null): AvatarBadgeEntry | undefined => {
      if (!teacher) return undefined
      const { id, firstName, lastName } = teacher
      // Tested before the names, so that the id standing for a random choice gets its label
      // whatever names come with it.
      if (id === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID) return { id, name: t('Any staff') }
      // Both names are needed: a teacher with only a first name yields `undefined`.
      return firstName && lastName ? mapTeacherToAvatarBadgeData(teacher) : undefined
    },
  }
}
