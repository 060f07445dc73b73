import { useTranslation } from 'react-i18next'

import { MembershipTypes } from '@/api/enumerations/wire'
import { lowerNoun } from '@/i18n/lowerNoun'

type TypeOfMembership = { membershipType?: MembershipTypes | null }

// Translation keys.
const texts: Partial<Record<string, string>> = {
  [MembershipTypes.ON_DEMAND_SUBSCRIPTION]: 'On demand subscription',
  [MembershipTypes.PACKAGE_EVENTS]: 'Events package',
  [MembershipTypes.PACKAGE_MONEY]: 'Money package',
  [MembershipTypes.PATRON]: 'Patron',
  [MembershipTypes.SUBSCRIPTION]: 'Subscription',
}

/** The kind of a membership in words; empty for an unknown one. */
export const useMembershipTypeText = ({ membershipType }: TypeOfMembership) => {
  const { t } = useTranslation()
  const text = texts[membershipType ?? '']
  return text ? t(text) : ''
}

/** The same within a sentence. */
export const useMembershipTypeNoun = (type: TypeOfMembership) =>
  lowerNoun(useMembershipTypeText(type), useTranslation().i18n.language)
