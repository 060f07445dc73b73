import { EntityType } from '@/api/enumerations/entities'
import { EventCard } from '@/bookings/eventCard/EventCard'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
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

/** What is booked or bought, at the head of each page. */
export function EntityInfoSection() {
  const entity = useCheckout(({ cart }) => cart.entity)
  const entityType = useCheckout(checkout => checkout.entityType)
  return entity ? <EntityCard entity={entity} /> : <EntityCardSkeleton entityType={entityType} />
}

function EntityCard({ entity }: { entity: CheckoutEntity }) {
  const { host } = useHost()
  const { timezone } = useHostContext()
  const addons = useCheckout(({ cart }) => cart.appointmentServiceAddons)
  const variantImage = useCheckout(({ productVariantState }) => productVariantState.productVariant?.imageLink)

  switch (entity.type) {
    case EntityType.SESSION:
      return <EventCard withShadow width="100%" {...mapSessionToEventCard(entity.data)} />
    case EntityType.APPOINTMENT:
      return (
        <EventCard
          withShadow
          width="100%"
          {...mapAppointmentToEventCard({
            appointmentService: entity.data.selectedService,
            appointmentStaff: entity.data.selectedStaff,
            appointmentAdditionalStaff: entity.data.selectedAdditionalStaff,
            appointmentVenue: entity.data.selectedVenue,
            appointmentAddons: addons,
            selectedTime: entity.data.selectedTime,
            hostProfileImage: host?.profileImage,
            timezone,
          })}
        />
      )
    case EntityType.MEMBERSHIP:
      return (
        <MembershipCard
          {...mapMembershipToMembershipCardProps({ membership: entity.data, currency: host?.currency })}
          withShadow
          width="100%"
        />
      )
    case EntityType.ONDEMAND_VIDEO:
      return (
        <BorderedCard $withShadow>
          <VideoCard horizontal {...mapCollectionVideoDtoToVideoCard(entity.data)} />
        </BorderedCard>
      )
    case EntityType.ONDEMAND_COURSE: {
      const { title, previewImage, durationInSeconds } = entity.data
      return (
        <BorderedCard $withShadow>
          <Box paddingV={SPACES[16]}>
            <CourseCard
              title={title}
              imageUrl={previewImage}
              durationText={durationInSeconds ? formatDurationMinimal(durationInSeconds) : undefined}
            />
          </Box>
        </BorderedCard>
      )
    }
    case EntityType.PRODUCT: {
      const product = { ...entity.data, imageLink: variantImage || entity.data.imageLink }
      return (
        <ProductCard
          {...mapProductResponseToProductItemProps({ product })}
          currency={host?.currency}
          showPrice={false}
          withShadow
        />
      )
    }
    case EntityType.GIFT_CARD:
      return <GiftCardCard />
  }
}

function EntityCardSkeleton({ entityType }: { entityType: EntityType }) {
  switch (entityType) {
    case EntityType.MEMBERSHIP:
      return <MembershipCardSkeleton withShadow />
    case EntityType.ONDEMAND_COURSE:
    case EntityType.ONDEMAND_VIDEO:
    case EntityType.PRODUCT:
      return (
        <CheckoutGroup>
          <Skeleton height={100} />
        </CheckoutGroup>
      )
    default:
      return <EventCardSkeleton withShadow noButtonSection width="100%" />
  }
}
