import { useTranslation } from 'react-i18next'

import { getAppointmentBoardVenues } from '@/api/operations/appointments'
import { QUERY_APPOINTMENT_BOARD_VENUES } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { wouldJoin } from '../options/capacity'
import { OptionNotes } from '../options/OptionNotes'
import { StepTitle } from '../options/StepTitle'
import { WizardOption } from '../options/WizardOption'
import { WizardOptions } from '../options/WizardOptions'
import { useAppointmentWizard } from '../state/AppointmentWizardContext'
import { getVenuesQuery } from '../state/stepQueries'
import { chooseOnlyVenue, chooseVenue } from '../state/wizardChanges'

/** Where the appointment takes place. */
export function VenueStep() {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const { wizard, host, change, isAnyVenueOffered } = useAppointmentWizard()

  const query = getVenuesQuery(wizard, host)
  const {
    data = [],
    isFetching,
    isError,
    refetch,
  } = usePlavernQuery(
    [QUERY_APPOINTMENT_BOARD_VENUES, { hostId, ...query }],
    getAppointmentBoardVenues(query),
    {
      // Who comes back to this step has seen them.
      staleTime: wizard.venue ? Infinity : 0,
      onSuccess: venues => change(chooseOnlyVenue(venues)),
    },
  )
  const offered = isAnyVenueOffered && data.length > 1 ? [host.anyVenue, ...data] : data

  return (
    <VStack gap={SPACES[16]}>
      <StepTitle>{t('Select a venue')}</StepTitle>
      <WizardOptions
        isLoading={isFetching}
        onRetry={isError ? refetch : undefined}
        isEmpty={offered.length === 0}
        emptyText={t('No available venues.')}
      >
        {offered.map(venue => (
          <WizardOption
            key={venue.locationId}
            isChosen={venue.locationId === wizard.venue?.locationId}
            onPress={() => change(chooseVenue(venue))}
          >
            {color => (
              <>
                <Text variant="callout" color={color} style={styles.name}>
                  {venue.location.location + (wouldJoin(venue) ? '*' : '')}
                </Text>
                <OptionNotes color={color} isWaitlistOnly={!venue.isAvailable} />
              </>
            )}
          </WizardOption>
        ))}
      </WizardOptions>
      {offered.some(wouldJoin) && (
        <Text variant="footnote" color={COLORS.blacks[100]}>
          {t(
            '* Options denoted by this symbol may result in the booking of a slot in an existing reservation',
          )}
        </Text>
      )}
    </VStack>
  )
}

const styles = createStyles({ name: { flexShrink: 1 } })
