import { HostLogo } from '@/host/header/HostLogo'
import { SPACES, TableView, Text, VStack } from '@ui'

import { getListedHostKey, type TappedHost, toTappedHost, useListedHosts } from './useListedHosts'

type HostSelectionListProps = { title?: string; onSelect: (host: TappedHost) => void }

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
          onPress: () => onSelect(toTappedHost(host)),
        }))}
      />
    </VStack>
  )
}
