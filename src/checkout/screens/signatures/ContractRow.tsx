/*
 * Draws the pressable row shared by the contract and waiver sections. It holds no state: the
 * caller supplies the text, the signed flag and the navigation.
 */
import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface ContractRowProps {
  text: string
  isSigned: boolean
  navigateToDetail: () => void
}

/** Leads to the documents, and tells whether they are signed. */
export function ContractRow({ text, isSigned, navigateToDetail }: ContractRowProps) {
  // The tick appears only once signed, while the chevron stays, since the documents can still be
  // opened after signing.
  return (
    <CheckoutRow
      text={text}
      onPress={navigateToDetail}
      leftElement={<Icon name={PlavernIcon.SignatureOutline_20} size="lg" color={COLORS.primary[500]} />}
      rightElement={
        <HStack gap={SPACES[4]} alignItems="center">
          {isSigned && <Icon name={PlavernIcon.CheckOutline_20} color={COLORS.green[500]} />}
          <Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" color={COLORS.secondary[400]} />
        </HStack>
      }
    />
  )
}
