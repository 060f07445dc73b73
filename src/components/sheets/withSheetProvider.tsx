import type { ComponentType } from 'react'

import type { SheetProviderContexts } from '@/navigation/sheets'

import { SheetHost } from './SheetHost'

/** Gives a screen a sheet host of its own, so that sheets of `context` open above it. */
export const withSheetProvider = <Props extends object>(
  Component: ComponentType<Props>,
  context: SheetProviderContexts,
) => {
  const WithSheetProvider = (props: Props) => (
    <SheetHost context={context}>
      <Component {...props} />
    </SheetHost>
  )
  WithSheetProvider.displayName = `withSheetProvider(${Component.displayName || Component.name || 'Component'})`
  return WithSheetProvider
}
