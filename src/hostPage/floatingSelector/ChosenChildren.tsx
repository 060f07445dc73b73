/*
 * Decides what the children's part of the floating selector shows. It first narrows the member's
 * children to the chosen ones, then compares the two counts: a true part of the children gets a
 * badge made from their data, while none or all get a plain item with a label.
 */
import { useTranslation } from 'react-i18next'

import type { MemberAccount } from '@/api/records/children'
import { mapMembersToAvatarBadgeData } from '@/components/people/avatarBadges'
import { AvatarBadge } from '@ui/badges/AvatarBadge'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { toPxValue } from '@ui/styles/px'
import { COLORS } from '@ui/theme/colors'

import { CHOOSER_TEXT_WIDTH, HostFloatingSelectorItem } from './HostFloatingSelectorItem'

interface ChosenChildrenProps {
  memberChildren: MemberAccount[]
  chosenIds: number[]
}

/** Names the chosen children, unless all or none of them are chosen. */
export function ChosenChildren({ memberChildren, chosenIds }: ChosenChildrenProps) {
  const { t } = useTranslation()
  // Ids that match no known child drop out here, so the counts below compare like with like.
  const chosen = memberChildren.filter(({ id }) => chosenIds.includes(id))

  if (chosen.length > 0 && chosen.length < memberChildren.length) {
    return (
      <AvatarBadge
        data={mapMembersToAvatarBadgeData(chosen)}
        color={COLORS.gray[100]}
        maxWidth={toPxValue(CHOOSER_TEXT_WIDTH)}
      />
    )
  }
  // With three children, one or two chosen give the badge above; three give 'Showing children' and
  // none gives 'Show child bookings'. The empty list must be tested first, since it would
  // otherwise read as none chosen.
  const label =
    memberChildren.length === 0
      ? t('Manage children')
      : chosen.length > 0
        ? t('Showing children')
        : t('Show child bookings')
  return <HostFloatingSelectorItem icon={PlavernIcon.ChildrenOutline_20} label={label} />
}
