/*
 * Lets the member pick a service, grouped by category. Loaded services are grouped, then those not
 * offered by this host are taken out. With more than one group a filter opens the category sheet,
 * whose result narrows the list to one group or shows all again. The filter lives in this
 * component, while the chosen service goes to the wizard.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import type { AppointmentService } from '@/api/records/appointments'
import { isTindrel } from '@/customizations/hostSwitches'
import { useHostContext } from '@/host/context/HostContext'
import { showSheet } from '@/navigation/showSheet'
import { Sheets } from '@/navigation/sheets'
import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { StepTitle } from '../options/StepTitle'
import { WizardOptions } from '../options/WizardOptions'
import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { useOfferedServices } from '../state/stepReads'
import { chooseOnlyService, chooseService } from '../state/wizardChanges'
import { groupServices, isTrialService } from './groupServices'
import { ServiceOption } from './ServiceOption'

/**
 * Gives the group without a category an id, so that it can be picked in the sheet like the others.
 */
const NO_CATEGORY = -1

/** What the member comes for. */
export function ServiceStep() {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const { wizard, change } = useAppointmentWizard()
  // Undefined means that all groups are shown.
  const [shownCategoryId, setShownCategoryId] = useState<number>()

  // Applied both to the list shown and to the one given to chooseOnlyService; otherwise a service
  // that is hidden here could be chosen on load.
  const isOffered = (service: AppointmentService) => !(isTindrel(hostId) && isTrialService(service))
  const { data, isLoading, isLoadingError, refetch } = useOfferedServices(wizard, {
    onSuccess: services => change(chooseOnlyService(services.filter(isOffered))),
  })

  // Filtering comes after grouping, so a group can end up without services. It stays in the list
  // and shows the empty text under its name.
  const groups = groupServices(data ?? []).map(({ category, services }) => ({
    id: category?.id ?? NO_CATEGORY,
    name: category?.name ?? t('Other'),
    services: services.filter(isOffered),
  }))
  // If the picked id is no longer among the groups, none is found and all are shown.
  const shownGroup = groups.find(({ id }) => id === shownCategoryId)
  const hasCategories = groups.length > 1
  // With several groups, names show only while all are listed, as the filter already names a
  // single one. A lone group is named unless it is the one without a category, where "Other" would
  // tell nothing.
  const isNamed = hasCategories ? !shownGroup : groups[0]?.id !== NO_CATEGORY

  const chooseCategory = async () => {
    const categories = groups.map(({ id, name }) => ({ id, name }))
    const result = await showSheet(Sheets.APTS_SERVICE_CATEGORIES, {
      payload: { selectedCategoryId: shownGroup?.id, categories },
    })
    // Without a result the filter stays. A result whose id is undefined clears it.
    if (result) setShownCategoryId(result.selectedCategoryId)
  }

  return (
    <VStack gap={SPACES[16]}>
      <StepTitle>{hasCategories ? t('Select a category') : t('Select a service')}</StepTitle>
      {hasCategories && (
        <Pressable namedByContent onPress={() => void chooseCategory()} style={styles.filter}>
          <Text variant="callout">{shownGroup?.name ?? t('All categories')}</Text>
          <Icon name={PlavernIcon.ChevronDownOutline_20} />
        </Pressable>
      )}
      <WizardOptions
        isLoading={isLoading}
        onRetry={isLoadingError ? refetch : undefined}
        isEmpty={groups.length === 0}
        emptyText={t('No available services.')}
      >
        {(shownGroup ? [shownGroup] : groups).map(({ id, name, services }) => (
          <VStack key={id} gap={SPACES[8]} marginBottom={SPACES[8]}>
            {isNamed && <Text variant="footnote">{name}</Text>}
            <WizardOptions isEmpty={services.length === 0} emptyText={t('No available services.')}>
              {services.map(service => (
                <ServiceOption
                  key={service.id}
                  service={service}
                  isChosen={service.id === wizard.service?.id}
                  onPress={() => change(chooseService(service))}
                />
              ))}
            </WizardOptions>
          </VStack>
        ))}
      </WizardOptions>
    </VStack>
  )
}

const styles = createStyles({
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: SPACES[44],
    paddingHorizontal: SPACES[16],
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.neutralAlpha[500],
  },
})
