/*
 * Supplies the fixed bar at the bottom of the wizard. The hook turns the active step and what is
 * chosen so far into a description of the buttons, and the component draws that description or
 * nothing. Most presses hand a change to the wizard context; on the finish step the main button
 * navigates to checkout instead. A step that gets no description has no footer.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { Screens } from '@/navigation/screens'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { FixedFooter } from '@ui/layout/FixedFooter'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { useAppointmentWizard } from './state/AppointmentWizardContext'
import { leaveStep, skipAddons, skipGuests } from './state/wizardChanges'
import { getStaffCount } from './state/wizardSteps'
import { WizardStep } from './state/wizardState'

type FooterButtons = {
  /**
   * While isReady is false the button still shows, but disabled.
   */
  next: { text: string; isReady: boolean; onPress: () => void }
  skip?: { text: string; onPress: () => void }
}

/** The buttons of the steps that don't end with a choice. */
export function WizardFooter() {
  // The hook runs before the early return, so the order of hooks stays the same on every render.
  const buttons = useFooterButtons()
  if (!buttons) return null

  const { next, skip } = buttons
  return (
    <FixedFooter>
      <VStack gap={SPACES[8]}>
        <Button size={ButtonSize.LARGE} disabled={!next.isReady} onPress={next.onPress}>
          {next.text}
        </Button>
        {skip && (
          <Button variant={ButtonVariant.LINK} schema="secondary" onPress={skip.onPress}>
            {skip.text}
          </Button>
        )}
      </VStack>
    </FixedFooter>
  )
}

const useFooterButtons = (): FooterButtons | undefined => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { wizard, change, canBook, isWaitlistJoin } = useAppointmentWizard()
  const { activeStep, addons, guests, staff, service } = wizard

  // The step to leave is bound at render, so a press leaves the step whose button was shown.
  const toNextStep = (isReady: boolean) => ({
    text: t('Continue'),
    isReady,
    onPress: () => change(leaveStep(activeStep)),
  })

  switch (activeStep) {
    case WizardStep.ADDONS:
      return {
        next: toNextStep(addons.length > 0),
        skip: { text: t('Continue without add-ons'), onPress: () => change(skipAddons) },
      }
    // Skipping is offered only while no guest is listed; with one guest, Continue is ready and the
    // skip link is gone. The add-ons step keeps its link even when some are chosen.
    case WizardStep.GUESTS:
      return {
        next: toNextStep(guests.length > 0),
        skip:
          guests.length === 0
            ? { text: t('Continue without additional spots'), onPress: () => change(skipGuests) }
            : undefined,
      }
    // A service for one person gets no footer here. For two, Continue shows from the start but is
    // ready only at exactly two: one chosen of two keeps it disabled.
    case WizardStep.STAFF: {
      const staffCount = getStaffCount(service)
      return staffCount > 1 ? { next: toNextStep(staff.length === staffCount) } : undefined
    }
    case WizardStep.FINISH:
      return {
        next: {
          text: isWaitlistJoin ? t('Join waitlist') : t('Book'),
          isReady: canBook,
          onPress: () => navigation.navigate(Screens.HOST_CHECKOUT, { entityType: EntityType.APPOINTMENT }),
        },
      }
    default:
      return undefined
  }
}
