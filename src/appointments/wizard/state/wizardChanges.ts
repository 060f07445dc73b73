import { AppointmentRandomPickingModes } from '@/api/enumerations/entities'
import type {
  AppointmentAvailableTime,
  AppointmentBoard,
  AppointmentService,
  AppointmentServiceAddon,
  AppointmentStaff,
  AppointmentVenue,
} from '@/api/records/appointments'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import { limitGuests } from '@/bookings/guests/guestTickets'

import { EMPTY_WIZARD, type WizardHost, type WizardState, WizardStep } from './wizardState'
import {
  getFlowOrder,
  getMostGuests,
  getNextStep,
  getPickingModes,
  getStaffCount,
  getSteps,
  isVenueNeeded,
} from './wizardSteps'

const { SERVICE, ADDONS, VENUE, STAFF, TIME } = WizardStep

/** What one tap of the member does to the wizard. */
export type WizardChange = (wizard: WizardState, host: WizardHost) => WizardState

const inTurn =
  (...changes: WizardChange[]): WizardChange =>
  (wizard, host) =>
    changes.reduce((changed, change) => change(changed, host), wizard)

const haveSameIds = (some: readonly { id: number }[], others: readonly { id: number }[]) =>
  some.length === others.length && some.every(({ id }, index) => id === others[index]?.id)

/** Where the host always picks the place, it is "any" from the start. */
const getFirstVenue = (wizard: WizardState, { settings, anyVenue }: WizardHost) =>
  isVenueNeeded(wizard) &&
  wizard.board?.hasVenues &&
  getPickingModes(wizard, settings).venueMode === AppointmentRandomPickingModes.AUTO_PICK
    ? anyVenue
    : undefined

/** Drops what was chosen for something else. */
const clearAfter =
  (step: WizardStep): WizardChange =>
  (wizard, host) => {
    const order = getFlowOrder(wizard.board, host.settings)
    const cleared: readonly WizardStep[] =
      step === SERVICE || step === ADDONS
        ? [VENUE, STAFF, TIME]
        : order.slice(order.findIndex(part => part === step) + 1)
    return {
      ...wizard,
      ...(step === SERVICE && { addons: [] }),
      ...(cleared.includes(VENUE) && { venue: getFirstVenue(wizard, host) }),
      ...(cleared.includes(STAFF) && { staff: [] }),
      ...(cleared.includes(TIME) && { day: undefined, time: undefined }),
    }
  }

/** Chosen again it counts as it is now, and what came after it stays. */
const take =
  (step: WizardStep, choice: Partial<WizardState>, isSame: boolean): WizardChange =>
  (wizard, host) => {
    const changed = { ...wizard, ...choice }
    return isSame ? changed : clearAfter(step)(changed, host)
  }

/** On to the next step where there is something to choose. */
export const leaveStep =
  (step: WizardStep): WizardChange =>
  (wizard, { settings }) => ({ ...wizard, activeStep: getNextStep(step, wizard, settings) })

/** Back to a step, with all that was chosen. */
export const openStep =
  (activeStep: WizardStep): WizardChange =>
  wizard => ({ ...wizard, activeStep })

export const chooseBoard =
  (board: AppointmentBoard): WizardChange =>
  () => ({ ...EMPTY_WIZARD, board })

export const chooseService =
  (service: AppointmentService): WizardChange =>
  (wizard, host) => {
    const guests = limitGuests(wizard.guests, getMostGuests(service))
    const isSame = service.id === wizard.service?.id
    return inTurn(take(SERVICE, { service, guests }, isSame), leaveStep(SERVICE))(wizard, host)
  }

export const chooseAddons =
  (addons: AppointmentServiceAddon[]): WizardChange =>
  (wizard, host) => {
    const isSame =
      addons.length === wizard.addons.length &&
      addons.every(({ id }) => wizard.addons.some(chosen => chosen.id === id))
    return take(ADDONS, { addons }, isSame)(wizard, host)
  }

export const skipAddons = inTurn(wizard => ({ ...wizard, addons: [] }), leaveStep(ADDONS))

/** The chosen time has room for as many as were coming: for more it's asked for again. */
export const changeGuests =
  (change: (guests: AdditionalTicket[]) => AdditionalTicket[]): WizardChange =>
  (wizard, host) => {
    const changed = { ...wizard, guests: change(wizard.guests) }
    return wizard.time && changed.guests.length > wizard.guests.length
      ? clearAfter(TIME)({ ...changed, time: undefined }, host)
      : changed
  }

export const skipGuests = inTurn(
  changeGuests(() => []),
  leaveStep(WizardStep.GUESTS),
)

export const chooseVenue =
  (venue: AppointmentVenue): WizardChange =>
  (wizard, host) =>
    inTurn(take(VENUE, { venue }, venue.id === wizard.venue?.id), leaveStep(VENUE))(wizard, host)

/** With `isFinal` the wizard moves on once as many are chosen as the service needs. */
export const chooseStaff =
  (staff: AppointmentStaff[], { isFinal }: { isFinal: boolean }): WizardChange =>
  (wizard, host) => {
    const changed = take(STAFF, { staff }, haveSameIds(staff, wizard.staff))(wizard, host)
    return isFinal && staff.length === getStaffCount(wizard.service)
      ? leaveStep(STAFF)(changed, host)
      : changed
  }

export const chooseDay =
  (day: Date): WizardChange =>
  wizard => ({ ...wizard, day, time: undefined })

export const chooseTime =
  (time: AppointmentAvailableTime): WizardChange =>
  (wizard, host) =>
    inTurn(take(TIME, { time }, time.value === wizard.time?.value), leaveStep(TIME))(wizard, host)

/** A time together with those who can come then. Whichever step comes first must not clear the other. */
export const chooseStaffAndTime =
  (staff: AppointmentStaff[], time: AppointmentAvailableTime): WizardChange =>
  (wizard, host) => {
    const steps = getSteps(wizard, host.settings)
    return steps.indexOf(STAFF) < steps.indexOf(TIME)
      ? chooseTime(time)({ ...wizard, staff }, host)
      : inTurn(chooseTime(time), chooseStaff(staff, { isFinal: true }))(wizard, host)
  }

// Where only one choice is possible, it's made for the member: once, so that they can come back and look.

export const chooseOnlyService =
  (services: readonly AppointmentService[]): WizardChange =>
  (wizard, host) => {
    const [only] = services
    return only && services.length === 1 && !wizard.service ? chooseService(only)(wizard, host) : wizard
  }

export const chooseOnlyVenue =
  (venues: readonly AppointmentVenue[]): WizardChange =>
  (wizard, host) => {
    const [only] = venues
    return only && venues.length === 1 && !wizard.venue ? chooseVenue(only)(wizard, host) : wizard
  }

export const chooseOnlyStaff =
  (staff: AppointmentStaff[]): WizardChange =>
  (wizard, host) => {
    const staffCount = getStaffCount(wizard.service)
    return staff.length === staffCount && wizard.staff.length < staffCount
      ? chooseStaff(staff, { isFinal: true })(wizard, host)
      : wizard
  }
