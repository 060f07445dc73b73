/*
 * Draws the label of one stepper row. Chosen staff appear as persons with name and picture; the
 * other rows show a line of text that switches from a general title to the chosen value. The
 * service row can carry a second line, because guests and add-ons are chosen in steps without a
 * row of their own. All choices come from the wizard context, so the caller passes just the step
 * and the colour.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import { PersonItem } from '@/components/people/PersonItem'
import { useHostContext } from '@/host/context/HostContext'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { WizardStep } from '../state/wizardState'

interface StepRowTitleProps {
  step: WizardStep
  color: string
}

/** What was chosen in a step; before that, what the step is about. */
export function StepRowTitle({ step, color }: StepRowTitleProps) {
  const { t } = useTranslation()
  const { timezone } = useHostContext()
  const { wizard, shownStaff } = useAppointmentWizard()
  const { activeStep, service, venue, time } = wizard

  // Keyed by the active step rather than by the row's own. While the add-ons are open, for
  // example, the service row shows their title below the service's name.
  const subTitles: Partial<Record<WizardStep, string>> = {
    [WizardStep.GUESTS]: t('host.appointments.additionalTickets.title'),
    [WizardStep.ADDONS]: t('host.appointments.addOns.title'),
  }
  // The staff entry is only reached while no staff are shown, since chosen persons are returned
  // earlier. The time is told in the zone from the host context, which may differ from the
  // device's.
  const titles: Partial<Record<WizardStep, string>> = {
    [WizardStep.SERVICE]: service?.name ?? t('host.appointments.service.title'),
    [WizardStep.VENUE]: venue?.location.location ?? t('host.appointments.venue.title'),
    [WizardStep.STAFF]: t('host.appointments.staff.title'),
    [WizardStep.TIME]: time
      ? dayjs(time.value).tz(timezone).format(DATE_TIME_FORMAT)
      : t('host.appointments.time.title'),
  }
  // False on the other rows, and undefined on the service row while neither guests nor add-ons are
  // open; both leave the title alone and in its larger variant.
  const subTitle = step === WizardStep.SERVICE && subTitles[activeStep]

  // With two persons both take the small form to share the row. The place in the list is the key,
  // so it stays unique even if one record is listed twice.
  if (step === WizardStep.STAFF && shownStaff.length > 0) {
    return (
      <HStack gap={SPACES[12]} alignItems="center" flexShrink={1}>
        {shownStaff.map(({ teacher }, place) => (
          <PersonItem
            key={place}
            small={shownStaff.length > 1}
            firstName={teacher.firstName}
            lastName={teacher.lastName}
            pictureUrl={teacher.picture}
            textColor={color}
          />
        ))}
      </HStack>
    )
  }
  return (
    <VStack flexShrink={1}>
      <Text variant={subTitle ? 'caption2' : 'caption1'} color={color} numberOfLines={1}>
        {titles[step]}
      </Text>
      {subTitle && (
        <Text variant="footnote" color={color} numberOfLines={1} style={styles.subTitle}>
          {subTitle}
        </Text>
      )}
    </VStack>
  )
}

const styles = createStyles({ subTitle: { marginTop: SPACES[2] } })
