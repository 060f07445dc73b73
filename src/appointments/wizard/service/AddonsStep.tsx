/*
 * Lets the member tick any number of the chosen service's add-ons. The options come with the
 * service, so nothing is loaded here. Each press sends the whole new selection to the wizard, and
 * the footer offers to continue or to go without.
 */
import { useTranslation } from 'react-i18next'

import type { AppointmentServiceAddon } from '@/api/records/appointments'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { PricedOption } from '../options/PricedOption'
import { StepTitle } from '../options/StepTitle'
import { WizardOptions } from '../options/WizardOptions'
import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { chooseAddons } from '../state/wizardChanges'

/** What the member wants on top of the service. */
export function AddonsStep() {
  const { t } = useTranslation()
  const { wizard, change } = useAppointmentWizard()
  // Without a service or add-ons the list is empty and the step shows its empty text.
  const addons = wizard.service?.appointmentServiceAddons ?? []

  // With A and B chosen, pressing A leaves B, and pressing C gives A, B, C. Ids are compared, not
  // objects, so an add-on still matches if the service was loaded anew.
  const toggle = (addon: AppointmentServiceAddon, isChosen: boolean) =>
    change(
      chooseAddons(isChosen ? wizard.addons.filter(({ id }) => id !== addon.id) : [...wizard.addons, addon]),
    )

  return (
    <VStack gap={SPACES[16]}>
      <StepTitle>{t('Select add-ons')}</StepTitle>
      <WizardOptions isEmpty={addons.length === 0} emptyText={t('No available add-ons.')}>
        {addons.map(addon => {
          const isChosen = wizard.addons.some(({ id }) => id === addon.id)
          return (
            <PricedOption
              key={addon.id}
              isMultiple
              isChosen={isChosen}
              onPress={() => toggle(addon, isChosen)}
              name={addon.name}
              description={addon.description}
              durationInMinutes={addon.durationInMinutes ?? 0}
              prefix="+ "
              listPrice={addon.priceInCurrency}
              credits={addon.priceInEventCredits}
            />
          )
        })}
      </WizardOptions>
    </VStack>
  )
}
