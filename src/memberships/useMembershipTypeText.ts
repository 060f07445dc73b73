import { useTranslation } from 'react-i18next'

import { MembershipTypes } from '@/api/enumerations/wire'

/** The kind of a membership in words; empty for an unknown one. */
export const useMembershipTypeText = ({ membershipType }: { membershipType?: MembershipTypes | null }) => {
  const { t } = useTranslation()

  switch (membershipType) {
    case MembershipTypes.ON_DEMAND_SUBSCRIPTION:
      return t('On demand subscription')
    case MembershipTypes.PACKAGE_EVENTS:
      return t('Events package')
    case MembershipTypes.PACKAGE_MONEY:
      return t('Money package')
    case MembershipTypes.PATRON:
      return t('Patron')
    case MembershipTypes.SUBSCRIPTION:
      return t('Subscription')
    default:
      return ''
  }
}
