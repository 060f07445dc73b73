/*
 * Shows the filter's main screen, where the member sees the choices of each kind, opens the lists
 * and applies or drops the edits. Filter items live in the shared selection, which the other
 * filter screens edit too, while the time zone has a local copy of its own. Opening the screen
 * resets the selection to the applied filter. Applying saves the selection and hands the time zone
 * to the host context; closing resets the selection again.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { hasHomeLocations } from '@/host/locations/hasHomeLocations'
import { useAllHostLocations } from '@/host/locations/useHostLocations'
import { HostTimezoneSelector } from '@/host/timeZone/HostTimezoneSelector'
import { useHostHasDifferentTimezone } from '@/host/timeZone/useHostHasDifferentTimezone'
import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { isFilterItemTypeApplicable } from '@/sessions/filter/filterParams'
import { FilterItemType } from '@/sessions/filter/sessionFilter'
import { useSessionFilterSelection } from '@/sessions/filter/SessionFilterContext'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { SessionFilterDaysOfWeekSection } from './SessionFilterDaysOfWeekSection'
import { SessionFilterSection } from './SessionFilterSection'

/** The session filter as a whole. Nothing holds before "Apply". */
export function SessionFilterRoot() {
  const { t } = useTranslation()
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const { specialSessionType } = useScreenParams(Screens.SESSION_FILTER_ROOT)
  const { timezone, setTimezone, defaultTimezone } = useHostContext()
  // Read from the context on the first render only; afterwards the selector changes this copy.
  const [chosenTimezone, setChosenTimezone] = useState(timezone)
  const hasDifferentTimezone = useHostHasDifferentTimezone()
  const canFilterByLocation = useCanFilterByLocation()
  const { saveSelectionValues, resetSelectionValues, clearFilterSelection } = useSessionFilterSelection()

  // What an earlier visit left without applying it.
  const dropOldEdits = useEffectEvent(resetSelectionValues)
  // Runs once, when the screen mounts. The provider makes a new reset function on each render, so
  // as a dependency it would run again after an edit and undo it. The screen stays mounted beneath
  // the lists of choices, so what they bring back isn't reset.
  useEffect(() => dropOldEdits(), [])

  // The parent's goBack removes the whole filter, not just one screen of its stack.
  const close = () => navigation.getParent()?.goBack()
  const handleApply = () => {
    // Needs no waiting: the provider applies the selection before its first await, and a failure
    // to store it is caught there. The screen can close while the device is still writing.
    void saveSelectionValues()
    setTimezone(chosenTimezone)
    close()
  }
  const handleClear = () => {
    clearFilterSelection()
    setChosenTimezone(defaultTimezone)
    setTimezone(defaultTimezone)
  }
  const handleClose = () => {
    // The selection outlives this screen in the provider, so edits that weren't applied have to be
    // dropped here.
    resetSelectionValues()
    close()
  }

  // Weekdays appear only for semesters; with a null type, the day-by-day schedule, the section is
  // absent. Weekdays chosen earlier may then still be in the filter, but
  // getHostSessionFilterParams leaves them out by the same rule.
  return (
    <ModalScreenLayout
      title={t('host.sessions.filterScreen.title')}
      navigation={navigation}
      noBackButton
      onClose={handleClose}
      primaryButtonLabel={t('host.sessions.filterScreen.applyButton.label')}
      primaryButtonOnPressAction={handleApply}
      secondaryButtonLabel={t('host.sessions.filterScreen.clearButton.label')}
      secondaryButtonOnPressAction={handleClear}
    >
      <VStack gap={SPACES[16]} paddingV={SPACES[8]}>
        {isFilterItemTypeApplicable(FilterItemType.DaysOfWeek, specialSessionType) && (
          <SessionFilterDaysOfWeekSection title={t('host.sessions.filterScreen.weekdaysSection.title')} />
        )}
        {canFilterByLocation && (
          <SessionFilterSection
            title={t('host.sessions.filterScreen.locationsSection.title')}
            type={FilterItemType.Locations}
            onSelect={() => navigation.navigate(Screens.SESSION_FILTER_LOCATION_SELECT)}
          />
        )}
        <SessionFilterSection
          title={t('host.sessions.filterScreen.tagsSection.title')}
          type={FilterItemType.Tags}
          onSelect={() => navigation.navigate(Screens.SESSION_FILTER_TAGS_SELECT)}
        />
        <SessionFilterSection
          title={t('host.sessions.filterScreen.staffSection.title')}
          type={FilterItemType.Teachers}
          onSelect={() => navigation.navigate(Screens.SESSION_FILTER_TEACHERS_SELECT)}
        />
        {hasDifferentTimezone && (
          <VStack>
            <SectionHeader title={t('host.sessions.filterScreen.timezoneSection.title')} />
            <HostTimezoneSelector value={chosenTimezone} onChange={setChosenTimezone} />
          </VStack>
        )}
      </VStack>
    </ModalScreenLayout>
  )
}

/** Where members have a home location, that choice narrows the schedule in place of the filter. */
const useCanFilterByLocation = () => {
  const { host } = useHost()
  const { data: locations } = useAllHostLocations()

  // Without the host record it isn't known yet whether home locations apply, so the section waits
  // for it. After that, undefined locations show it, an empty list hides it and a single location
  // is enough to show it.
  if (!host || hasHomeLocations(host)) return false
  // Nearly every host has some: shown meanwhile, the section doesn't push the others down. After a failure
  // it leads to where they can be asked for again.
  return locations?.length !== 0
}
