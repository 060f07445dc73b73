/*
 * Shows the listed hosts as a table, under a title if there is one, and reports the tapped one to
 * the parent. It keeps no selection of its own.
 */
import { HostLogo } from './HostLogo'
import { VStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { getListedHostKey, type TappedHost, toTappedHost, useListedHosts } from './useListedHosts'

interface HostSelectionListProps {
  title?: string
  onSelect: (host: TappedHost) => void
}

export function HostSelectionList({ title, onSelect }: HostSelectionListProps) {
  const hosts = useListedHosts()

  return (
    <VStack gap={SPACES[16]}>
      {!!title && <Text variant="callout">{title}</Text>}
      <TableView
        items={hosts.map((host, position) => ({
          key: getListedHostKey(host, position),
          leftElement: <HostLogo host={host} size="md" />,
          text: host.name,
          // The tapped row's name and picture go along with the id, since rows may share an id.
          onPress: () => onSelect(toTappedHost(host)),
        }))}
      />
    </VStack>
  )
}
