/*
 * Declares the route parameters of the appointment screens and lists the screens for the
 * navigator, with the look each one opens in. The components are wrapped by lazyScreens, so the
 * list can be built from names and looks without a static import of the screens.
 */
import { lazyScreens } from '@/components/screens/lazyScreens'
import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'

/**
 * Merges these routes into the shared RouteParams, which gives useScreenParams and navigate their
 * types.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.HOST_APPOINTMENT_WIZZARD]: { boardName: string }
    /** Without a number a new guest. */
    [Screens.HOST_APPOINTMENT_WIZZARD_ADDITIONAL_TICKETS_DETAIL]: { ticketNumber: number | null }
    [Screens.APPOINTMENT_DETAIL]: { appointmentReservationId: number }
  }
}

/**
 * The import sits inside a function, which leaves it to lazyScreens when the module is loaded.
 */
const AppointmentWizard = lazyScreens(() => import('./wizard/AppointmentWizard')).pick('AppointmentWizard')
const WizardGuestForm = lazyScreens(() => import('./wizard/guests/WizardGuestForm')).pick('WizardGuestForm')
const AppointmentDetail = lazyScreens(() => import('./detail/AppointmentDetail')).pick('AppointmentDetail')

export const appointmentHostScreens: HostScreen[] = [
  { name: Screens.HOST_APPOINTMENT_WIZZARD, look: 'page', component: AppointmentWizard },
  {
    name: Screens.HOST_APPOINTMENT_WIZZARD_ADDITIONAL_TICKETS_DETAIL,
    look: 'modal',
    component: WizardGuestForm,
  },
  { name: Screens.APPOINTMENT_DETAIL, look: 'detail', component: AppointmentDetail },
]
