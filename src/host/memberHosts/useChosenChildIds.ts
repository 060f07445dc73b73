import { useHostContext } from '@/host/context/HostContext'

import { useHostChoices } from './HostChoicesContext'

/** The children for whom the member looks at the current host, besides themselves. */
export const useChosenChildIds = () => {
  const { hostId } = useHostContext()
  return useHostChoices().getHostSelectedMemberChildren(hostId)
}
