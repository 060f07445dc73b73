/*
 * Shows the membership types held in the checkout state as equally wide tabs and hands a press on
 * another tab back to that state. A press on the tab already selected is dropped, so the select
 * action doesn't run again for the same type.
 */
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { OptionTabs } from '@ui/selects/OptionTabs'

/** The kind of membership that pays. */
export function MembershipTypesSection() {
  const { t } = useTranslation()
  const types = useCheckout(({ membershipData }) => membershipData.membershipTypes)
  const chosenType = useCheckout(({ membershipState }) => membershipState.membershipType)
  const selectMembershipType = useCheckout(({ membershipState }) => membershipState.selectMembershipType)

  return (
    <OptionTabs
      options={types.map(type => ({ value: type, label: t(`membershipType-${type}`) }))}
      selectedOptionValue={chosenType}
      onPress={type => type !== chosenType && selectMembershipType(type)}
      equalWidths
      withShadow
    />
  )
}
