/*
 * Nests the signed-in navigator inside push notifications, the member's hosts, the update gate and
 * the sheet layer, in that order from the outside, so that an inner layer can use the context of
 * those around it.
 */
import { MemberHostsContextProvider } from '@/host/memberHosts/MemberHostsContextProvider'
import { MandatoryUpdateGate } from '@/updates/MandatoryUpdateGate'

import { AuthenticatedNavigator } from './AuthenticatedNavigator'
import { PushNotificationContextProvider } from './push/PushNotificationContextProvider'
import { SheetLayer } from './SheetLayer'

export function SignedInApp() {
  return (
    <PushNotificationContextProvider>
      <MemberHostsContextProvider>
        <MandatoryUpdateGate>
          <SheetLayer>
            <AuthenticatedNavigator />
          </SheetLayer>
        </MandatoryUpdateGate>
      </MemberHostsContextProvider>
    </PushNotificationContextProvider>
  )
}
