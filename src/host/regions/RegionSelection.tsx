/*
 * Lists the regions as radio rows and unlocks the next step once one is chosen. A tap goes
 * straight to the shared host choices, from where the selected id comes back to set the check
 * mark. There is no local draft, so leaving the step does not undo the choice. Without regions,
 * the list gives way to a loading table, a retry or a note.
 */
import { useTranslation } from 'react-i18next'

import { QUERY_MEMBER_CORPORATE_HOSTS, QUERY_MEMBER_HOSTS_FOLLOWING } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Note } from '@ui/notes/Note'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'

import { SelectionStep } from './SelectionStep'

interface RegionSelectionProps {
  onNext: () => void
  note?: string
  /** Of the rows. */
  backgroundColor?: string
}

/** The regions of a corporate app. A tap chooses one at once, and the app shows its hosts only. */
export function RegionSelection({ onNext, note, backgroundColor }: RegionSelectionProps) {
  const { t } = useTranslation()
  const { regions, isHostLoading, isHostFailed } = useMemberHosts()
  const { selectedHostsRegion, selectHostsRegion } = useHostChoices()
  const invalidateQueries = useInvalidateQueries()

  // Both queries are marked stale together, as the retry is meant to renew the corporate hosts and
  // the followed ones.
  const reloadHosts = () => void invalidateQueries(QUERY_MEMBER_CORPORATE_HOSTS, QUERY_MEMBER_HOSTS_FOLLOWING)

  // The order of the checks matters: regions already at hand are shown even while a reload runs or
  // after it has failed.
  const getRegionList = () => {
    if (regions) {
      return (
        <TableView
          backgroundColor={backgroundColor}
          items={regions.map(({ id, name }) => ({
            key: String(id),
            text: name,
            rightElement: id === selectedHostsRegion && <Icon name={PlavernIcon.CheckOutline_20} />,
            role: 'radio',
            'aria-checked': id === selectedHostsRegion,
            onPress: () => void selectHostsRegion(id),
          }))}
        />
      )
    }
    if (isHostLoading) return <TableView items={[]} isLoading />
    if (isHostFailed) return <LoadFailed onRetry={reloadHosts} />
    // Reached when there are no regions although nothing is loading and nothing has failed. An
    // empty array does not get here, since it counts as present above.
    return <Note text={t('No region categorization found')} />
  }

  // The button compares with null rather than testing for truth, so a region with the id 0 would
  // unlock it too.
  return (
    <SelectionStep
      buttonLabel={t('Next')}
      isButtonDisabled={selectedHostsRegion === null}
      onButtonPress={onNext}
    >
      <Text>
        {t('By selecting the region you will narrow down the locations that are displayed in your app')}
      </Text>
      {getRegionList()}
      <Note text={note} textAlign="left" />
    </SelectionStep>
  )
}
