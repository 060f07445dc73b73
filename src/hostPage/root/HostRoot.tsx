/*
 * Nests two contexts around the page content, with the scroll provider outside the collapsible
 * header provider. The header provider is given HOST_HEADER_HEIGHT as its expected height, and
 * HostRootContent reads its values through the collapsing-header hooks.
 */
import { HOST_HEADER_HEIGHT } from '@/hostPage/header/HostHeader'
import { CollapsibleHeaderContextProvider } from '@ui/collapsing-header/CollapsibleHeaderContext'
import { ScrollSharedValueContextProvider } from '@ui/collapsing-header/ScrollSharedValueContext'

import { HostRootContent } from './HostRootContent'

/** A host's page. Its headers follow whichever of its lists scrolls. */
export function HostRoot() {
  return (
    <ScrollSharedValueContextProvider>
      <CollapsibleHeaderContextProvider expectedHeight={HOST_HEADER_HEIGHT}>
        <HostRootContent />
      </CollapsibleHeaderContextProvider>
    </ScrollSharedValueContextProvider>
  )
}
