/*
 * Shows the wizard's active step between a stepper above and a footer below. Which step is active
 * lives in the shared wizard state, so the screen itself just maps it to a view. The last step has
 * nothing to fill in: it records the venue and reports what stands in the way of the reservation.
 */
import { useNavigation } from '@react-navigation/native'
import { type ComponentType, useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'

import { useChosenAppointment } from '@/bookings/appointmentChoice/AppointmentChoiceContext'
import { useAppointmentVenue } from '@/bookings/appointmentChoice/useAppointmentVenue'
import { useIsAtRest } from '@/components/screens/useIsAtRest'
import { LoadFailed } from '@/components/states/LoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { InfoBox } from '@ui/notes/InfoBox'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { GuestsStep } from './guests/GuestsStep'
import { StaffStep } from './people/StaffStep'
import { VenueStep } from './people/VenueStep'
import { AddonsStep } from './service/AddonsStep'
import { ServiceStep } from './service/ServiceStep'
import { useAppointmentWizard } from './state/AppointmentWizardContext'
import { WizardStep } from './state/wizardState'
import { WizardStepper } from './stepper/WizardStepper'
import { TimeStep } from './time/TimeStep'
import { WizardFooter } from './WizardFooter'

/**
 * The Record type makes the compiler ask for a view when a step is added. FinishStep can be used
 * here, above its definition, because function declarations are hoisted; as a const it would fail
 * when the module loads.
 */
const stepViews: Record<WizardStep, ComponentType> = {
  [WizardStep.SERVICE]: ServiceStep,
  [WizardStep.GUESTS]: GuestsStep,
  [WizardStep.ADDONS]: AddonsStep,
  [WizardStep.VENUE]: VenueStep,
  [WizardStep.STAFF]: StaffStep,
  [WizardStep.TIME]: TimeStep,
  [WizardStep.FINISH]: FinishStep,
}

/** Puts an appointment together: one step after the other, in the host's order. */
export function AppointmentWizard() {
  const navigation = useNavigation()
  const { boardName } = useScreenParams(Screens.HOST_APPOINTMENT_WIZZARD)
  const { activeStep } = useAppointmentWizard().wizard
  const StepView = stepViews[activeStep]
  // Until the step has come to rest, the box below ignores touches, so a quick second tap can't
  // land on the next step or the footer. The stepper is outside that box and stays pressable.
  const isAtRest = useIsAtRest(activeStep)

  // A layout effect sets the title before the screen is painted, so no other title flashes up
  // first.
  useLayoutEffect(() => {
    navigation.setOptions({ title: boardName })
  }, [navigation, boardName])

  // The key remounts the scroll view on a change of step, which resets its position.
  return (
    <Box flex={1} backgroundColor={COLORS.white}>
      <WizardStepper />
      <Box flex={1} pointerEvents={isAtRest ? 'auto' : 'none'}>
        {/* Each step begins at its top. */}
        <ScrolledScreenContent key={activeStep} backgroundColor={COLORS.gray[50]}>
          <Box padding={SPACES[24]}>
            <StepView />
          </Box>
        </ScrolledScreenContent>
        <WizardFooter />
      </Box>
    </Box>
  )
}

/** All is chosen: the steps above tell what. */
function FinishStep() {
  const { t } = useTranslation()
  // The order of the checks below matters: a failed reservation comes first, then a group too
  // large for the time, and the waitlist notice last.
  const { isWaitlistJoin, isGroupTooSmall, retryReservation } = useAppointmentWizard()
  // The checkout finds the place picked.
  useAppointmentVenue(useChosenAppointment())

  if (retryReservation) return <LoadFailed onRetry={() => void retryReservation()} />
  if (isGroupTooSmall) {
    return (
      <InfoBox variant="error">
        {t("There aren't enough spots left for everyone. Choose another time, or come with fewer people.")}
      </InfoBox>
    )
  }
  // Renders nothing when the member isn't joining a waitlist.
  return isWaitlistJoin && <InfoBox>{t('host.appointments.finish.waitlistJoinWarning.text')}</InfoBox>
}
