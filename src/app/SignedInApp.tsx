import { MemberHostsContextProvider } from '@/host/memberHosts/MemberHostsContextProvider'

import { AuthenticatedNavigator } from './AuthenticatedNavigator'
import { SheetLayer } from './SheetLayer'

export default function SignedInApp() {
  return (
    <MemberHostsContextProvider>
      <SheetLayer>
        <AuthenticatedNavigator />
      </SheetLayer>
    </MemberHostsContextProvider>
  )
}
