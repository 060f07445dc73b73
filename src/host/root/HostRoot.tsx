import { CollapsibleHeaderContextProvider, ScrollSharedValueContextProvider } from '@ui'

import { HostRootContent } from './HostRootContent'

/** A host's page. Its headers follow whichever of its lists scrolls. */
export function HostRoot() {
  return (
    <ScrollSharedValueContextProvider>
      <CollapsibleHeaderContextProvider>
        <HostRootContent />
      </CollapsibleHeaderContextProvider>
    </ScrollSharedValueContextProvider>
  )
}
