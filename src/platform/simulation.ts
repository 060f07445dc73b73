import type { PermissionStatus } from './permissions/types'
import type { OpenedNotification } from './push-notifications/types'

/**
 * In a browser the phone's own services are played, and a test chooses how they behave: it sets
 * `globalThis.plavernSimulation`, before the page loads or while it runs, to the parts that it wants
 * different from these.
 */
const defaults = {
  updates: {
    /** What the update service offers as newer than what the app holds. */
    offered: undefined as SimulatedPackage | undefined,
    /** How far a download gets, 0 to 1. At 1 it's complete. */
    downloaded: 1,
    isDownloadFailing: false,
  },
  push: {
    /** Whether notifications are allowed before the app asks for them. A browser gets none. */
    permission: 'blocked' as PermissionStatus,
    /** What the member answers when the system asks. */
    answer: 'granted' as PermissionStatus,
    token: 'browser-token',
    isRegistrationFailing: false,
    /** The notification whose tap started the app. */
    launchedBy: undefined as OpenedNotification | undefined,
  },
  payments: {
    /** What comes of a payment that the member confirms on the device: in a payment sheet or at a bank. */
    confirmation: 'paid' as 'paid' | 'declined' | 'cancelled',
    /** Whether there is a card in the phone's wallet. */
    isPlatformPaySetUp: true,
  },
}

export type SimulatedPackage = {
  label: string
  packageHash: string
  isMandatory: boolean
  /** It broke down on this device before. */
  failedInstall?: boolean
}

type Simulation = typeof defaults
export type SimulationChoices = { [Service in keyof Simulation]?: Partial<Simulation[Service]> }

declare global {
  var plavernSimulation: SimulationChoices | undefined
}

/** How a service behaves right now. */
export const simulated = <Service extends keyof Simulation>(service: Service): Simulation[Service] => ({
  ...defaults[service],
  ...globalThis.plavernSimulation?.[service],
})

/**
 * What a service tells the running app. A test says it with
 * `dispatchEvent(new CustomEvent('plavern-link', { detail: link }))`. Returns how to unsubscribe.
 */
export const followSimulated = <Detail>(event: string, onEvent: (detail: Detail) => void) => {
  const handleEvent = (played: Event) => onEvent((played as CustomEvent<Detail>).detail)
  globalThis.addEventListener(event, handleEvent)
  return () => globalThis.removeEventListener(event, handleEvent)
}
