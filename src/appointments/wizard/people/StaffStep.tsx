/*
 * Lets the member pick one staff member, or fill two places in turn. The offered list is loaded
 * for the current wizard and host, and each pick or removal goes to the wizard as a complete new
 * list of staff. In the case of two, the chosen ones stand above the options, which disappear once
 * both places are filled. The asterisk's note at the bottom belongs to the marks that the rows
 * draw.
 */
import type { AppointmentStaff } from '@/api/records/appointments'
import { useHostContext } from '@/host/context/HostContext'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import { wouldJoin } from '../options/capacity'
import { StepTitle } from '../options/StepTitle'
import { WizardOptions } from '../options/WizardOptions'
import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { getStaffQuery } from '../state/stepQueries'
import { useOfferedStaff } from '../state/stepReads'
import { chooseOnlyStaff, chooseStaff } from '../state/wizardChanges'
import { getStaffCount } from '../state/wizardSteps'
import { StaffName } from './StaffName'
import { StaffOption } from './StaffOption'

/** Who serves the member: one person, or two for a service that takes two. */
export function StaffStep() {
  const { t } = useHostTranslation()
  const { hostId } = useHostContext()
  const { wizard, host, change, isAnyStaffOffered, areSpotsLeftShown } = useAppointmentWizard()
  // Comes from the chosen service and decides between the two modes of this step.
  const staffCount = getStaffCount(wizard.service)
  const isForTwo = staffCount > 1
  const chosen = wizard.staff

  // The wizard can change as soon as the list arrives, without a press, because onSuccess hands
  // the staff to chooseOnlyStaff.
  const { data, isFetching, isError, refetch } = useOfferedStaff(
    { hostId, ...getStaffQuery(wizard, host) },
    { onSuccess: staff => change(chooseOnlyStaff(staff)) },
  )

  const isChosen = (staff: AppointmentStaff) => chosen.some(({ teacherId }) => teacherId === staff.teacherId)
  const all = data ?? []
  // "Any staff" comes first, and only if there are more people than places: for one place from two
  // people on, for two places from three on. The count is taken before the chosen are filtered
  // out, so it doesn't vanish after the first pick. It isn't filtered itself and can therefore
  // fill both places.
  const offered = [
    ...(isAnyStaffOffered && all.length > staffCount ? [host.anyStaff] : []),
    ...(isForTwo ? all.filter(staff => !isChosen(staff)) : all),
  ]

  // For one person the new pick replaces the old and is final. For two it is appended and not
  // final, as the footer's Continue button ends the step.
  const choose = (staff: AppointmentStaff) =>
    change(chooseStaff(isForTwo ? [...chosen, staff] : [staff], { isFinal: !isForTwo }))
  // Removes by position, since "any staff" may stand in both places and an id would remove both.
  // With A and B chosen, removing place 0 leaves B as the first, and the options return for the
  // second.
  const remove = (place: number) =>
    change(
      chooseStaff(
        chosen.filter((_, index) => index !== place),
        { isFinal: false },
      ),
    )

  // The chosen rows are keyed by place for the same reason: two equal ids would give duplicate
  // keys. For two, no option is drawn as chosen, because the chosen stand above the list.
  return (
    <VStack gap={SPACES[16]}>
      <StepTitle>
        {isForTwo ? t('Select {{count}} staff members', { count: staffCount }) : t('Select a staff')}
      </StepTitle>
      {isForTwo &&
        chosen.map((staff, place) => (
          <Pressable key={place} namedByContent onPress={() => remove(place)} style={styles.chosen}>
            <StaffName staff={staff} color={onPrimary} />
            <Icon name={PlavernIcon.EditOutline_20} color={onPrimary} />
          </Pressable>
        ))}
      {(!isForTwo || chosen.length < staffCount) && (
        <>
          {isForTwo && (
            <Text variant="footnote">
              {chosen.length === 0 ? t('Select the first staff member') : t('Select the second staff member')}
            </Text>
          )}
          <WizardOptions
            isLoading={isFetching}
            onRetry={isError ? refetch : undefined}
            isEmpty={offered.length === 0}
            emptyText={t('No available staff.')}
          >
            {offered.map(staff => (
              <StaffOption
                key={staff.teacherId}
                staff={staff}
                isChosen={!isForTwo && isChosen(staff)}
                arePlacesShown={areSpotsLeftShown}
                serviceCapacity={wizard.service?.maxAttendeeCapacity}
                onPress={() => choose(staff)}
              />
            ))}
          </WizardOptions>
        </>
      )}
      {!areSpotsLeftShown && offered.some(wouldJoin) && (
        <Text variant="footnote" color={COLORS.blacks[100]}>
          {t(
            '* Options denoted by this symbol may result in the booking of a slot in an existing reservation',
          )}
        </Text>
      )}
    </VStack>
  )
}

/**
 * Matches the look of a chosen WizardOption, with room for the edit icon at the end.
 */
const styles = createStyles({
  chosen: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: SPACES[50],
    paddingHorizontal: SPACES[16],
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.primary[500],
  },
})
