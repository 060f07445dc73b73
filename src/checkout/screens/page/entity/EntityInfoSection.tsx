/*
 * Shows the item of the checkout as the card that fits its type, or a skeleton until the cart has
 * it. One table maps the entity type to a card, a second one to a skeleton. The section gathers
 * the host, the time zone and the cart's extras and passes them along as one bundle, so the
 * entries of the tables are plain functions and elements without hooks.
 */
import type { ReactElement } from 'react'

import { EntityType } from '@/api/enumerations/entities'
import type { AppointmentServiceAddon } from '@/api/records/appointments'
import type { Host } from '@/api/records/hosts'
import { EventCard } from '@/bookings/eventCard/EventCard'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import type { ByKind, CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { useCheckout } from '@/checkout/core/useCheckout'
import { MembershipCard } from '@/components/memberships/MembershipCard'
import { CourseCard } from '@/components/ondemand/CourseCard'
import { formatDurationMinimal } from '@/components/ondemand/durations'
import { mapCollectionVideoDtoToVideoCard } from '@/components/ondemand/mapCollectionVideoDtoToVideoCard'
import { VideoCard } from '@/components/ondemand/VideoCard'
import { mapProductResponseToProductItemProps } from '@/components/products/mapProductResponseToProductItemProps'
import { ProductCard } from '@/components/products/ProductCard'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { mapMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMembershipToMembershipCardProps'
import { BorderedCard } from '@ui/cards/BorderedCard'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'
import { Box } from '@ui/primitives/Box'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutGroup } from '../CheckoutGroup'
import { GiftCardCard } from './GiftCardCard'
import { mapAppointmentToEventCard, mapSessionToEventCard } from './toEventCard'

/**
 * What a card may need beyond the entity's own data. The host can be undefined, so the cards read
 * from it with optional chaining.
 */
type CardFacts = {
  host?: Host
  timezone: string
  addons?: AppointmentServiceAddon[]
  /** Of the chosen variant. */
  productImage?: string | null
}

/**
 * An entry receives the data of its own type, and takes from the facts only what it uses. These
 * are functions called during render and not components, so hooks don't belong in them.
 */
const cards: ByKind<[facts: CardFacts], ReactElement> = {
  [EntityType.SESSION]: session => <EventCard withShadow width="100%" {...mapSessionToEventCard(session)} />,
  // The service, staff, venue and time chosen come from the entity, but the add-ons come from the
  // cart by way of the facts.
  [EntityType.APPOINTMENT]: (appointment, { host, timezone, addons }) => (
    <EventCard
      withShadow
      width="100%"
      {...mapAppointmentToEventCard({
        appointmentService: appointment.selectedService,
        appointmentStaff: appointment.selectedStaff,
        appointmentAdditionalStaff: appointment.selectedAdditionalStaff,
        appointmentVenue: appointment.selectedVenue,
        appointmentAddons: addons,
        selectedTime: appointment.selectedTime,
        hostProfileImage: host?.profileImage,
        timezone,
      })}
    />
  ),
  [EntityType.MEMBERSHIP]: (membership, { host }) => (
    <MembershipCard
      {...mapMembershipToMembershipCardProps({ membership, currency: host?.currency })}
      withShadow
      width="100%"
    />
  ),
  [EntityType.ONDEMAND_VIDEO]: video => (
    <BorderedCard $withShadow>
      <VideoCard horizontal {...mapCollectionVideoDtoToVideoCard(video)} />
    </BorderedCard>
  ),
  // A missing or zero duration leaves the text out, so the card never reads as zero minutes.
  [EntityType.ONDEMAND_COURSE]: ({ title, previewImage, durationInSeconds }) => (
    <BorderedCard $withShadow>
      <Box paddingV={SPACES[16]}>
        <CourseCard
          title={title}
          imageUrl={previewImage}
          durationText={durationInSeconds ? formatDurationMinimal(durationInSeconds) : undefined}
        />
      </Box>
    </BorderedCard>
  ),
  // The image of the chosen variant goes first. The test is for a falsy value, so null, undefined
  // and an empty string all fall back to the product's own image. The copy leaves the product in
  // the cart untouched.
  [EntityType.PRODUCT]: (product, { host, productImage }) => (
    <ProductCard
      {...mapProductResponseToProductItemProps({
        product: { ...product, imageLink: productImage || product.imageLink },
      })}
      currency={host?.currency}
      showPrice={false}
      withShadow
    />
  ),
  // Takes neither data nor facts, so the same element can also stand in the skeleton table.
  [EntityType.GIFT_CARD]: () => <GiftCardCard />,
}

/**
 * The type parameter ties the type to its data. With a plain union the compiler could not tell
 * that the card looked up accepts this data.
 */
const renderCard = <Type extends EntityType>({ type, data }: CheckoutEntity<Type>, facts: CardFacts) =>
  cards[type](data, facts)

/**
 * Created once when the module loads and shared by the entries below; React elements are
 * immutable, so this does no harm.
 */
const EVENT_SKELETON = <EventCardSkeleton withShadow noButtonSection width="100%" />
/**
 * The group has neither a title nor a collapse button here, so it draws no title bar and pads the
 * top itself.
 */
const ITEM_SKELETON = (
  <CheckoutGroup>
    <Skeleton height={100} />
  </CheckoutGroup>
)
/**
 * The record type demands an entry for each entity type, so a new type won't compile until it has
 * a skeleton.
 */
const skeletons: Record<EntityType, ReactElement> = {
  [EntityType.SESSION]: EVENT_SKELETON,
  [EntityType.APPOINTMENT]: EVENT_SKELETON,
  [EntityType.MEMBERSHIP]: <MembershipCardSkeleton withShadow />,
  [EntityType.ONDEMAND_VIDEO]: ITEM_SKELETON,
  [EntityType.ONDEMAND_COURSE]: ITEM_SKELETON,
  [EntityType.PRODUCT]: ITEM_SKELETON,
  // It's there at once.
  [EntityType.GIFT_CARD]: <GiftCardCard />,
}

/** What is booked or bought, at the head of each page. */
export function EntityInfoSection() {
  const { host } = useHost()
  const { timezone } = useHostContext()
  const entity = useCheckout(({ cart }) => cart.entity)
  // Read apart from the entity, because the skeleton has to be chosen before the entity is there.
  const entityType = useCheckout(checkout => checkout.entityType)
  const addons = useCheckout(({ cart }) => cart.appointmentServiceAddons)
  // Undefined until a variant is chosen, and the card then shows the product's own image.
  const productImage = useCheckout(({ productVariantState }) => productVariantState.productVariant?.imageLink)

  // Only the presence of the entity counts. As long as the cart holds one its card stays, whether
  // or not it is being fetched again.
  return entity ? renderCard(entity, { host, timezone, addons, productImage }) : skeletons[entityType]
}
