/*
 * Shows a row per attending account, with the number of add-ons where there are some. The parent
 * decides who is listed and in which order; this section joins the reservation's add-ons to the
 * rows by member id. Pressing a row with add-ons opens the sheet that lists them.
 */
import { useTranslation } from 'react-i18next'

import type { AppointmentReservation } from '@/api/records/appointments'
import type { MemberAccount } from '@/api/records/children'
import { formatFullName } from '@/components/formatting/formatFullName'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { TitledSection } from '@ui/cards/TitledSection'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { HStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface AttendeesSectionProps {
  /**
   * The add-ons of the whole reservation, those of other attendees included.
   */
  appointment: Pick<AppointmentReservation, 'appointmentAttendeeAddons'>
  members: MemberAccount[]
}

/** Which of the member's accounts attend, and with what on top. */
export function AttendeesSection({ appointment, members }: AttendeesSectionProps) {
  const { t } = useTranslation()

  // The count selects the singular or plural form of the title.
  return (
    <TitledSection title={t('Attendee', { count: members.length })}>
      <TableView
        items={members.map(({ id, firstName, lastName, pictureUrl }) => {
          // With add-ons for members 7, 3 and 7, the row of member 7 gets two and that of member 3
          // gets one.
          const addons = appointment.appointmentAttendeeAddons.filter(
            ({ appointmentAttendeeMemberId }) => appointmentAttendeeMemberId === id,
          )
          // Without add-ons the spread of false adds nothing, so the row has neither a count nor a
          // press handler and can't open an empty sheet.
          return {
            key: String(id),
            leftElement: <Avatar size="md" sourceUri={pictureUrl} />,
            text: formatFullName({ firstName, lastName }),
            ...(addons.length > 0 && {
              rightElement: <AddonCount addonsCount={addons.length} />,
              onPress: () =>
                void showSheet(Sheets.APTS_ADDONS, {
                  payload: { attendeeName: firstName, attendeeAddons: addons },
                }),
            }),
          }
        })}
      />
    </TitledSection>
  )
}

/**
 * The icon hints that the row can be pressed; the press itself belongs to the row.
 */
function AddonCount({ addonsCount }: { addonsCount: number }) {
  // addonsCount fills the placeholder, while count is the name i18next uses to choose the plural
  // form.
  const { t } = useTranslation()

  return (
    <HStack gap={SPACES[8]} alignItems="center">
      <Text variant="footnote" color={COLORS.blacks[100]}>
        {t('{{addonsCount}} add-ons', { addonsCount, count: addonsCount })}
      </Text>
      <Icon name={PlavernIcon.InfoOutline_20} />
    </HStack>
  )
}
