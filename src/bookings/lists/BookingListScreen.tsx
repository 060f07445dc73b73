/*
 * Turns a paged query of bookings into one modal list of cards. The type sets the title, how the
 * cards show their state, and whether their buttons act at all. The query comes from the caller,
 * who must ask for the same type as is passed here.
 */
import { useTranslation } from 'react-i18next'

import { MemberEventsType } from '@/api/enumerations/memberEvents'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { MemberEventCard, type MemberEventCardProps } from '@/bookings/memberEvents/MemberEventCard'
import { getEventKey } from '@/bookings/memberEvents/memberEventKinds'
import { useEventCardCancelPressHandler } from '@/bookings/memberEvents/useEventCardCancelPressHandler'
import { useEventCardPressHandler } from '@/bookings/memberEvents/useEventCardPressHandler'
import type { useMemberEvents } from '@/bookings/memberEvents/useMemberEvents'
import { ModalListScreen } from '@/components/modals/ModalListScreen'

interface BookingListScreenProps extends Pick<MemberEventCardProps, 'showHost' | 'isChildSelectorActive'> {
  type: MemberEventsType
  events: ReturnType<typeof useMemberEvents>
}

/** A modal list of upcoming or of past bookings. Upcoming ones need a sheet host of their own above it. */
export function BookingListScreen({ type, events, ...card }: BookingListScreenProps) {
  const { t } = useTranslation()
  // True closes this modal before the detail of the pressed booking opens.
  const handleCardPress = useEventCardPressHandler(true)
  // Targets the LIST_MODAL sheet context, so a provider for that context has to wrap the upcoming
  // list.
  const handleCancelPress = useEventCardCancelPressHandler({ isFromModal: true })
  const isPast = type === MemberEventsType.PAST

  // Items stay undefined until the first page has arrived, which differs from a loaded list
  // without bookings. Past cards get no button handler, as nothing can be withdrawn from them.
  return (
    <ModalListScreen
      title={isPast ? t('Past bookings') : t('Upcoming for you')}
      query={events}
      items={events.data?.pages.flatMap(({ payload }) => payload.events)}
      keyExtractor={event => getEventKey({ event })}
      renderItem={({ item }) => (
        <MemberEventCard
          event={item}
          isAttendedEventsOnly={isPast}
          onCardPress={handleCardPress}
          onButtonPress={isPast ? undefined : handleCancelPress}
          {...card}
        />
      )}
      loadingSkeleton={<EventCardSkeleton />}
    />
  )
}
