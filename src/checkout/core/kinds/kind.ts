import type { Fetcher } from '@/api/core/request'
import type { EntityType, PaymentType } from '@/api/enumerations/entities'
import type { PlavernQueryKey } from '@/api/queries/queryKey'
import type { AppointmentAttendee } from '@/api/records/appointmentBookings'
import type { AppointmentPriceData, AppointmentServiceAddon } from '@/api/records/appointments'
import type { CustomQuestion } from '@/api/records/customQuestion'
import type { CompatibleBoughtMembership, EntityIdVariable, RestrictionCheck } from '@/api/records/payments'
import type { ProductVariant } from '@/api/records/products'
import type { PricedItem } from '@/api/records/vat'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { CheckoutEntity, CheckoutRecords } from '@/checkout/core/cart/cartTypes'
import type { Offer } from '@/checkout/core/price/offer'
import type { BasePrice } from '@/checkout/core/price/priceTypes'

type Read<Data> = { key: PlavernQueryKey; fetcher: Fetcher<Data> }

/** What is known when the checkout opens. */
export type IdsInput = {
  id?: number
  variantId?: number
  appointment?: AppointmentSelection
  /** The place that the server has picked for "any location". */
  randomVenueId?: number
}

export type RecordReadArgs = {
  id: number
  hostId: number
  timezone: string
  childMemberIds: number[]
  /** Left out for the member's own account. */
  buyForMemberId?: number
  tierId?: number
}

export type RecordRead = Read<unknown> & { toEntity: (record: unknown) => CheckoutEntity }

export const defineRecordRead = <Data>(
  key: PlavernQueryKey,
  fetcher: Fetcher<Data>,
  toEntity: (record: Data) => CheckoutEntity,
): RecordRead => ({
  key,
  fetcher,
  // The entry of this key holds what this fetcher brings.
  toEntity: record => toEntity(record as Data),
})

export type PayingMembershipsArgs = {
  ids: EntityIdVariable
  appointment?: AppointmentSelection
  hostId: number
  buyForMemberId?: number
  /** Who comes to an appointment. */
  attendees: AppointmentAttendee[]
}

export type PriceInput = {
  offerState: Offer
  paymentType?: PaymentType
  /** The server's. */
  appointmentPrice?: AppointmentPriceData
  appointmentServiceAddons?: AppointmentServiceAddon[]
  productVariant?: ProductVariant
  giftCardValue?: number
}

/** What the record says. Whatever is left out doesn't apply to it. */
export type EntityDescription = {
  name?: string
  /** As the calculation of taxes knows it. */
  pricedItem: PricedItem
  getPrice: (input: PriceInput) => BasePrice
  /** As far as it decides about them: the host, the member and the price rule out more. */
  waysToPay: readonly PaymentType[]

  /** One price for all who come. */
  isPricedAsWhole?: boolean
  /** The first payment covers only the rest of a period. */
  isPriceProrated?: boolean
  /** Starts with a trial, and is paid for later. */
  isTrial?: boolean
  /** Nothing is paid at booking. */
  isPaidAtHost?: boolean
  /** Nothing is paid at booking, but the host wants a card in case the member doesn't come. */
  isOnlyCardTaken?: boolean
  /** Only paid by tuition, so only by a card that can be charged again. */
  isTuitionExclusive?: boolean
  isMembershipRequired?: boolean
  areMembershipsRefused?: boolean

  /** Of a booking. */
  startsAt?: string
  /** Where it takes place. */
  locationId?: number | null
  questions?: CustomQuestion[] | null
  isWaitlistJoin?: boolean
  /** Handed over a counter: for no account in particular, and without documents. */
  isGoods?: boolean
}

/** What the checkout must know of a kind of thing that it sells. */
export type Kind<Type extends EntityType> = {
  /** For a certain time; all else is bought. */
  isBooking: boolean
  /** By the names of the server's query parameters. */
  getIds: (input: IdsInput) => EntityIdVariable
  /** Where its record comes from. Left out where the member makes it. */
  getRecordRead?: (args: RecordReadArgs) => RecordRead
  /** Which of the member's memberships can pay for it. Left out where none can. */
  getPayingMembershipsRead?: (args: PayingMembershipsArgs) => Read<CompatibleBoughtMembership[]> | undefined
  /** Whether an account may have it. Left out where every account may. */
  getRestrictionRead?: (ids: EntityIdVariable, forMemberId: number) => Read<RestrictionCheck> | undefined
  describe: (record: CheckoutRecords[Type]) => EntityDescription
}

export const toRuleIds = (rules?: readonly { id: number }[] | null) => rules?.map(({ id }) => id) ?? []
