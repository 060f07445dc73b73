/*
 * Opens a sheet that lists the staff free at one time, either to look at or to choose from. The
 * payload carries the query and the earlier choice; the list is loaded here, and presses build up
 * a choice that stays local to the sheet. Only the button hands it out, by closing the sheet with
 * the selected staff as its result. Closing in another way passes no selection from this code.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native-actions-sheet'

import type { AppointmentStaff } from '@/api/records/appointments'
import { formatFullName } from '@/components/formatting/formatFullName'
import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import { LoadFailed } from '@/components/states/LoadFailed'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import type { getTimeStaffQuery } from '../state/stepQueries'
import { useOfferedStaff } from '../state/stepReads'
import { formatTimeSpan } from './timeRules'

export type TimeStaffPayload = {
  hostId: number
  /** Who is asked for. */
  query: ReturnType<typeof getTimeStaffQuery>
  /** The zone in which the sheet's title tells the time. */
  timezone: string
  /**
   * How many must be chosen, exactly, before the button works. With 1 the rows act as radio
   * buttons, with more as checkboxes.
   */
  staffCount: number
  /** Otherwise the sheet only shows who has time. */
  canChoose: boolean
  /** Ids of staff records. */
  chosenIds: number[]
}

/** Who has time at one of the offered times, to choose from or only to see. */
export function TimeStaffSheet({ sheetId, payload }: SheetViewProps<TimeStaffPayload>) {
  // The inner component is mounted only once there is a payload, so its hooks can rely on a query
  // being there.
  return (
    <ActionSheet id={sheetId}>
      {payload && (
        <TimeStaffChoice
          {...payload}
          onChoose={selectedStaff => void closeSheet(sheetId, { selectedStaff })}
        />
      )}
    </ActionSheet>
  )
}

/**
 * Receives full staff records, not ids, and is called only with exactly staffCount of them.
 */
type TimeStaffChoiceProps = TimeStaffPayload & { onChoose: (staff: AppointmentStaff[]) => void }

function TimeStaffChoice({
  hostId,
  query,
  timezone,
  staffCount,
  canChoose,
  chosenIds,
  onChoose,
}: TimeStaffChoiceProps) {
  const { t } = useTranslation()
  // Undefined until the first press, and until then the earlier choice counts. An empty list is
  // different: it means that the member has unchosen everybody, and it must not bring the earlier
  // choice back.
  const [ownChoice, setOwnChoice] = useState<AppointmentStaff[]>()
  const { data, isFetching, isError, refetch } = useOfferedStaff({ hostId, ...query })
  // Who was chosen before and has no time now isn't among them.
  const chosen = ownChoice ?? (data ?? []).filter(({ id }) => chosenIds.includes(id))

  // The failure gives way to the list while a retry runs, so the loading state is seen again. The
  // button waits for the fetch to end and for the full number: if two are needed and one of those
  // chosen earlier has no time now, it stays disabled until another is picked.
  return (
    <>
      <ScreenHeader
        title={formatTimeSpan({ startsAt: query.startsAt, minutes: query.durationInMinutes, timezone })}
        backgroundColor={COLORS.white}
      />
      <VStack gap={SPACES[16]} padding={SPACES[24]} paddingTop={SPACES[8]}>
        {isError && !isFetching ? (
          <LoadFailed onRetry={() => void refetch()} />
        ) : (
          <ScrollView style={styles.list}>
            {data?.length === 0 && !isFetching && (
              <Text variant="footnote" textAlign="center">
                {t('No available staff.')}
              </Text>
            )}
            <TableView
              isLoading={isFetching}
              items={(data ?? []).map(staff => {
                // The earlier choice is found by record id, but from here on persons are compared
                // by teacherId, as they are in toggleStaff. The two ids aren't interchangeable.
                const isChosen = chosen.some(({ teacherId }) => teacherId === staff.teacherId)
                // Without canChoose a row gets neither a role nor a press handler, though the
                // check mark still shows who was chosen.
                return {
                  key: String(staff.teacherId),
                  leftElement: <Avatar size="md" sourceUri={staff.teacher.picture} />,
                  text: formatFullName(staff.teacher),
                  rightElement: isChosen && <Icon name={PlavernIcon.CheckOutline_20} />,
                  ...(canChoose && {
                    role: staffCount > 1 ? 'checkbox' : 'radio',
                    'aria-checked': isChosen,
                    // Starts from chosen rather than ownChoice, so the first press builds on the
                    // earlier choice: with A chosen before and two needed, pressing B gives A and
                    // B.
                    onPress: () => setOwnChoice(toggleStaff(chosen, staff, staffCount)),
                  }),
                }
              })}
            />
          </ScrollView>
        )}
        {canChoose && (
          <Button
            size={ButtonSize.LARGE}
            disabled={isFetching || chosen.length !== staffCount}
            onPress={() => onChoose(chosen)}
          >
            {t('Continue')}
          </Button>
        )}
      </VStack>
    </>
  )
}

/** One person takes the other's place; two are chosen and unchosen one by one. */
const toggleStaff = (chosen: AppointmentStaff[], staff: AppointmentStaff, staffCount: number) => {
  // Pressing the chosen person again keeps them, so a single choice can be replaced but not
  // cleared.
  if (staffCount === 1) return [staff]
  // Being shorter without this person shows that they were chosen, so the press takes them out: A
  // and B become B when A is pressed.
  const others = chosen.filter(({ teacherId }) => teacherId !== staff.teacherId)
  if (others.length < chosen.length) return others
  // With both places taken, a third person changes nothing until one is unchosen. New ones go to
  // the end, and that order matters, since the wizard's state holds the main staff member first.
  return chosen.length < staffCount ? [...chosen, staff] : chosen
}

/**
 * An upper limit only: a short list takes less room, and a longer one scrolls so that the button
 * stays below it.
 */
const LIST_HEIGHT = 400

const styles = createStyles({ list: { maxHeight: LIST_HEIGHT } })
