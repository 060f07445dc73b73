import { MemberHostsContextProvider } from '@/host/memberHosts/MemberHostsContextProvider'
import { MandatoryUpdateGate } from '@/updates/MandatoryUpdateGate'

import { AuthenticatedNavigator } from './AuthenticatedNavigator'
import { PushNotificationContextProvider } from './push/PushNotificationContextProvider'
import { SheetLayer } from './SheetLayer'

export default function SignedInApp() {
  return (
    <PushNotificationContextProvider>
      <MemberHostsContextProvider>
        <SheetLayer>
          <MandatoryUpdateGate>
            <AuthenticatedNavigator />
          </MandatoryUpdateGate>
        </SheetLayer>
      </MemberHostsContextProvider>
    </PushNotificationContextProvider>
  )
}
