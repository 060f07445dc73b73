import type { Dayjs } from 'dayjs'

import type { MemberSessionsTierDtoAttendanceType } from '@/api/enumerations/generated'
import type { PriceTypes, SessionStatus, SessionType } from '@/api/enumerations/wire'

import type { MemberChild } from './children'
import type { CustomQuestion } from './customQuestion'
import type { Teacher } from './hosts'

type RoomNodeBase = { id: number; x: number; y: number }

/** Its id is the room spot id that tickets, taken spots and blocked spots name. */
export type RoomSpotNode = RoomNodeBase & {
  icon?: 'airbike' | 'bench' | 'reformer' | 'treadmill' | null
  /** Drawn without fill. */
  isTransparent?: boolean
} & ({ type: 'spot'; radius: number } | { type: 'spot-rect'; width: number; height: number })

export type RoomLabelNode = RoomNodeBase & { type: 'label'; text: string; scaleX: number; scaleY: number }

/** An area drawn for orientation. */
export type RoomDescriptorNode = RoomNodeBase & { type: 'descriptor'; width: number; height: number }

export type RoomNode = RoomSpotNode | RoomLabelNode | RoomDescriptorNode

/** The spot map of a room. */
export type Room = {
  nodes: RoomNode[]
  /** Each spot with the label that names it. */
  spotLabelPairs: [RoomSpotNode, RoomLabelNode][]
}

/** The standing of one of the member's accounts on a session. */
export type SessionMemberStatus = {
  member: MemberChild
  /** The session booked: of a hybrid class the in-person or the online one. */
  sessionId: number
  sessionStatus: SessionStatus
  sessionBookingId: number | null
  sessionBookingWaitlistId: number | null
  roomSpotId: number | null
  placeInWaitlist: number | null
}

export type SessionLocationInfo = {
  id: number
  locationName: string
  address: string | null
  zipCode: string | null
  city: string | null
  country: string | null
  gpsLocation: { latitude: number; longitude: number } | null
}

/** What a member sees of a session before opening it, hybrid pairs included. */
type SessionSummary = {
  type: SessionType
  sessionName: string
  topImage1: string | null
  topImage2: string | null
  startsAt: string
  endsAt: string
  durationMinutes: number
  /** 0 is Sunday. The server spells the name this way. */
  daysOfWeekOccurences?: number[]
  location: string
  /** Null while nobody is named. */
  teacher: Teacher | null
  allowWaitlist: boolean
  sessionStatus: SessionStatus[]
  sessionMemberStatuses: SessionMemberStatus[]
  alwaysShowChildrenWhenBooking?: boolean
}

export type SessionCapacity = {
  /** Null is unlimited. */
  capacity: number | null
  /** When absent, the sold tickets count. */
  numberOfBookings?: number | null
  ticketsSold?: number
  waitlistCapacity?: number | null
  numberOfWaitlistBookings?: number | null
}

/** What every form of a session carries. */
export type Session = SessionSummary &
  SessionCapacity & {
    id: number
    inPerson: boolean
    locationId?: number
    /** Booking closes so many minutes before the start; without it, at the end. */
    salesCutoff?: number | null
    isCancelled?: boolean
    deletedAt?: string | null
    roomId?: number | null
    room?: Room | null
    /** The online twin of a hybrid class. */
    onlineSessionId?: number | null
    /** The in-person twin of a hybrid class. */
    inPersonSessionId?: number | null
    /** Its meeting data wins over the session's own. */
    onlineSession?: OnlineTwin | null
  }

export type OnlineTwin = {
  sessionName: string
  zoomLink: string | null
  password: string | null
}

export type SemesterOccurrence = {
  id: number
  /** 0 is Sunday. */
  dayOfWeek: number
  /** In the host's time zone. */
  hour: number
  minute: number
}

export type Semester = { occurrences: SemesterOccurrence[] }

/** The session as its detail screen shows it. */
export type BasicSession = Session & {
  level: string | null
  host: { id: number; name: string; profileImage: string }
  teachers: Teacher[]
  locationInfo: SessionLocationInfo | null
  zoomLink: string | null
  password: string | null
  semester: Semester | null
  courseClasses: { startsAt: string }[]
  workout: { id: number; workoutName: string } | null
}

/** The session as the checkout needs it, with its prices and booking rules. */
export type FullSession = Session & {
  host: { id: number }
  hostName: string
  hostImage: string
  locationInfo: SessionLocationInfo | null
  /** Of an online session, for who may attend it. */
  zoomLink?: string | null
  password?: string | null
  semester: Semester | null
  /** Goes back in booking requests as it came. */
  loadDate: unknown

  sessionFull: boolean
  waitlistFull: boolean
  /** The tier asked for is full. */
  tierFull: boolean
  defaultTierName?: string | null

  ticketPriceType: PriceTypes
  fixedTicketPrice: number
  dynamicTicketPriceMin: number | null
  dynamicTicketPriceMax: number | null
  priceInEventCredits: number
  fixedTicketPricePriceRules: { id: number }[]

  requireMembershipBooking: boolean
  disableMemberships: boolean
  customQuestions: CustomQuestion[]
  enableCheckoutRecurringBooking: boolean
  enableCheckoutPayLaterBooking?: boolean
  isRestrictedByAge: boolean
  minEligibleAge: number | null
  maxEligibleAge: number | null
  isTuitionExclusive: boolean
  tuitionId: number | null
  isTuitionRegistrationFeePaidUponBooking: boolean
}

/** The in-person and the online session of one class as one entry. It has no id of its own. */
export type GroupedHybridSession = SessionSummary & {
  id?: undefined
  inPersonSessionId: number
  onlineSessionId: number
  inPersonSession: Session
  onlineSession: Session
}

/** An entry of a host's session pages. */
export type HostSession = Session | GroupedHybridSession

/** The app adds the times in the chosen time zone to each session it receives. */
export type WithTimezoneDates<Timed> = Timed & {
  startsAtInTimezoneDate: Dayjs
  endsAtInTimezoneDate: Dayjs
}

export type SessionTier = {
  id: number
  name: string
  /** A decimal, in the host's currency. */
  price: string | null
  location: string
  attendanceType: MemberSessionsTierDtoAttendanceType
}

export type SessionParticipant = MemberChild

/** How many sessions of each kind a host has; it decides the schedule's tabs. */
export type HostSessionsCount = {
  semestersCount: number
  coursesCount: number
  /** Special events. */
  workshopsCount: number
  /** Retreats. */
  trainingsCount: number
}

export type TuitionInstallment = { priceInCurrency: number; scheduledAt: string }

/** How the price of one booking is spread over a tuition's payments. */
export type TuitionInstallments = {
  tuitionId: number
  installments: TuitionInstallment[]
  totalTuitionPriceInCurrency: number
  /** The member's tuition ledger after this booking, earlier ones included. */
  totalNewNetTuitionLedgerInCurrency: number | null
  registrationFeeInCurrency: number | null
}
