/*
 * Lets the member pick a venue from those offered for the current wizard. The list is loaded
 * through the wizard and host, and a press stores the venue in the wizard, whose state then marks
 * the row as chosen. An asterisk marks venues with an existing reservation, and the note below
 * appears only if there is such a mark.
 */
import { useTranslation } from 'react-i18next'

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
import { useOfferedVenues } from '../state/stepReads'
import { chooseOnlyVenue, chooseVenue } from '../state/wizardChanges'

/** Where the appointment takes place. */
export function VenueStep() {
  const { t } = useTranslation()
  const { wizard, host, change, isAnyVenueOffered } = useAppointmentWizard()

  // The empty default covers the time before data arrives. The loaded list also goes to
  // chooseOnlyVenue, so the wizard can change without a press.
  const {
    data = [],
    isFetching,
    isError,
    refetch,
  } = useOfferedVenues(wizard, host, { onSuccess: venues => change(chooseOnlyVenue(venues)) })
  // "Any venue" makes sense only with a real choice: one venue is offered alone, two become three
  // rows with "any" on top.
  const offered = isAnyVenueOffered && data.length > 1 ? [host.anyVenue, ...data] : data

  // Rows pass no number of places, so the note beside a venue can only be the one about the
  // waitlist.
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
