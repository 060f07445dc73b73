/*
 * Draws one staff member as a row of the wizard. It combines the name, the places left or a
 * waitlist note, and a price of their own where they have one. That price also brings an info
 * button, which opens a sheet to explain it.
 */
import type { AppointmentStaff } from '@/api/records/appointments'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Text } from '@ui/text/Text'

import { getPlacesLeft, wouldJoin } from '../options/capacity'
import { OptionNotes } from '../options/OptionNotes'
import { WizardOption } from '../options/WizardOption'
import { StaffName } from './StaffName'

interface StaffOptionProps {
  staff: AppointmentStaff
  isChosen: boolean
  arePlacesShown: boolean
  /**
   * Counts only where there is no existing reservation to join.
   */
  serviceCapacity?: number
  onPress: () => void
}

export function StaffOption({ staff, isChosen, arePlacesShown, serviceCapacity, onPress }: StaffOptionProps) {
  const { t } = useHostTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const { isAvailable, occupiedByExistingReservations, teacher } = staff
  // Undefined means the staff member has no own price. A price of 0 is still one, so it is shown
  // and explained.
  const ownPrice = teacher.appointmentService?.priceInCurrency
  // Zero does double duty: no places, or places not to be shown. With 4 of 6 taken in the first
  // reservation, 2 are left and the row says so without an asterisk; with places hidden the value
  // is 0 and the name gets the asterisk instead.
  const placesLeft = arePlacesShown
    ? getPlacesLeft({ occupiedByExistingReservations, isUnavailable: !isAvailable, serviceCapacity })
    : 0

  const explainPrice = () =>
    void showSheet(Sheets.DESCRIPTION, {
      payload: {
        name: t('Custom price'),
        description: t('The selected teacher has a custom price for this service', { wording: ['teacher'] }),
      },
    })

  return (
    <WizardOption
      isChosen={isChosen}
      onPress={onPress}
      sideButton={
        ownPrice === undefined
          ? undefined
          : { icon: PlavernIcon.InfoOutline_20, label: t('Custom price'), onPress: explainPrice }
      }
    >
      {color => (
        <>
          <StaffName staff={staff} color={color} isMarked={wouldJoin(staff) && placesLeft <= 0} />
          <OptionNotes color={color} placesLeft={placesLeft} isWaitlistOnly={!isAvailable} />
          {ownPrice !== undefined && (
            <Text variant="footnote" color={color} numberOfLines={2}>
              {formatHostCurrencyValue(ownPrice)}
            </Text>
          )}
        </>
      )}
    </WizardOption>
  )
}
