/*
 * Lets the member pick hosts to follow, on top of those already followed. Rows come from the
 * listed hosts, the check marks from the followed ones together with the local picks. Saving sends
 * only the new picks, then refreshes what depends on them and calls `onSave`. With no new picks,
 * `onSave` is called without a request.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { assignMemberToHost } from '@/api/operations/hosts'
import { QUERY_FEED, QUERY_MEMBER_HOSTS_FOLLOWING, QUERY_MEMBER_MESSAGES } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { HostLogo } from '@/host/selector/HostLogo'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { getListedHostKey, useListedHosts } from '@/host/selector/useListedHosts'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { SelectionStep } from './SelectionStep'

interface RegionHostsSelectionProps {
  onSave: () => void
  /** Of the rows. */
  backgroundColor?: string
}

/** The hosts of the chosen region, of which the member follows some. */
export function RegionHostsSelection({ onSave, backgroundColor }: RegionHostsSelectionProps) {
  const { t } = useTranslation()
  const hosts = useListedHosts()
  const { allowedFollowingHosts } = useMemberHosts()
  const invalidateQueries = useInvalidateQueries()
  // Ids picked here and not yet saved. Tapping 3, then 5, then 3 again gives [3], [3, 5], [5].
  const [pickedIds, setPickedIds] = useState<number[]>([])

  // `onSave` waits for success, so after a failed request the step stays open with its picks
  // intact.
  const { mutate: follow, isLoading: isSaving } = usePlavernMutation(assignMemberToHost, {
    onSuccess: () => {
      // The refresh is not awaited: the member moves on while the followed hosts, the feed and the
      // messages are fetched anew.
      void invalidateQueries(QUERY_MEMBER_HOSTS_FOLLOWING, QUERY_FEED, QUERY_MEMBER_MESSAGES)
      onSave()
    },
  })

  const isFollowed = (hostId: number) => allowedFollowingHosts.some(({ id }) => id === hostId)
  // Several places may share one host: they are picked together.
  const toggle = (hostId: number) =>
    setPickedIds(ids => (ids.includes(hostId) ? ids.filter(id => id !== hostId) : [...ids, hostId]))

  // The button is locked only when nothing is picked and none of the listed hosts is followed. One
  // followed host in the list is therefore enough to go on.
  return (
    <SelectionStep
      buttonLabel={t('Save')}
      isButtonDisabled={pickedIds.length === 0 && !hosts.some(({ id }) => isFollowed(id))}
      isButtonLoading={isSaving}
      onButtonPress={() => (pickedIds.length > 0 ? follow({ hostIds: pickedIds }) : onSave())}
    >
      <Text>{t("Select your default location which you'll be receiving primary communication from:")}</Text>
      <TableView
        backgroundColor={backgroundColor}
        items={hosts.map((host, position) => {
          // Followed hosts are checked and greyed, and get no `onPress`: they can't be unpicked
          // here, so `pickedIds` gains only hosts not followed when tapped.
          const isChecked = isFollowed(host.id) || pickedIds.includes(host.id)
          return {
            key: getListedHostKey(host, position),
            leftElement: <HostLogo host={host} size="md" />,
            text: host.name,
            rightElement: isChecked && <Icon name={PlavernIcon.CheckOutline_20} />,
            role: 'checkbox',
            'aria-checked': isChecked,
            ...(isFollowed(host.id)
              ? { backgroundColor: COLORS.gray[200] }
              : { onPress: () => toggle(host.id) }),
          }
        })}
      />
    </SelectionStep>
  )
}
