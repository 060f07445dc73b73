/*
 * Declares the route params of the membership screens and lists the screens with their components
 * and looks. The components are loaded lazily, through dynamic imports.
 */
import type { HandwrittenSignature } from '@/api/records/signature'
import { lazyScreens } from '@/components/screens/lazyScreens'
import type { HostMembershipsTabs } from '@/navigation/hostTabs'
import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'

/**
 * Merges these routes into the shared RouteParams interface, so useScreenParams and navigation
 * calls can be typed by screen. This works as an augmentation only because the file has imports of
 * its own and is thus a module.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.MEMBERSHIP_DETAIL]: { membershipId: number }
    [Screens.BOUGHT_MEMBERSHIP_DETAIL]: {
      boughtMembershipId: number
      /** The member comes from outside the host. */
      allowNavigationToHost?: boolean
    }
    [Screens.ACTIVE_MEMBERSHIPS]: { tab: HostMembershipsTabs }
    /**
     * Has the same fields as ContractAgreementParams but isn't derived from it, so a new param has
     * to be added to both.
     */
    [Screens.CONTRACT_AGREEMENT_SIGNATURE]: {
      boughtMembershipId: number
      contractAgreementText: string
      /** The typed name of the signature on record. */
      signature?: string
      realSignature: HandwrittenSignature | null
      signedAt?: string
      /** Nothing is signed yet, or an older version. */
      shouldCollectSignature: boolean
    }
  }
}

/**
 * The import sits in a function, so the module isn't evaluated until that function is called. The
 * name given to pick has to match the module's export.
 */
const MembershipDetail = lazyScreens(() => import('./plan/MembershipDetail')).pick('MembershipDetail')
const BoughtMembershipDetail = lazyScreens(() => import('./bought/BoughtMembershipDetail')).pick(
  'BoughtMembershipDetail',
)
const ActiveMembershipsList = lazyScreens(() => import('./tab/ActiveMembershipsList')).pick(
  'ActiveMembershipsList',
)
const HostBoughtMembershipActionsNavigator = lazyScreens(
  () => import('./actions/HostBoughtMembershipActionsNavigator'),
).pick('HostBoughtMembershipActionsNavigator')
const ContractAgreementDetail = lazyScreens(() => import('./contract/ContractAgreementDetail')).pick(
  'ContractAgreementDetail',
)

/**
 * A screen needs its entry here besides its params above; the params alone only satisfy the type
 * checker.
 */
export const membershipHostScreens: HostScreen[] = [
  { name: Screens.MEMBERSHIP_DETAIL, look: 'detail', component: MembershipDetail },
  { name: Screens.BOUGHT_MEMBERSHIP_DETAIL, look: 'detail', component: BoughtMembershipDetail },
  { name: Screens.ACTIVE_MEMBERSHIPS, look: 'modal', component: ActiveMembershipsList },
  {
    name: Screens.BOUGHT_MEMBERSHIP_ACTIONS,
    look: 'modal',
    component: HostBoughtMembershipActionsNavigator,
  },
  { name: Screens.CONTRACT_AGREEMENT_SIGNATURE, look: 'modal', component: ContractAgreementDetail },
]
