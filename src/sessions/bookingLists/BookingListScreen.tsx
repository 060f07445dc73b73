/*
 * Shows the bookings that the caller's query has loaded as cards in a modal. The type picks the
 * title, the kind of card and whether a card gets a cancel handler, while the query result
 * supplies the pages, the paging and the retry. The screen starts no query for the list itself.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { MemberEventsType } from '@/api/enumerations/memberEvents'
import { toListPaging } from '@/components/lists/toListPaging'
import { ModalInfiniteScreenLayout } from '@/components/modals/ModalInfiniteScreenLayout'
import { LoadFailed } from '@/components/states/LoadFailed'
import type { useMemberEvents } from '@/home/events/useMemberEvents'
import { EventCardSkeleton } from '@/sessions/eventCard/EventCardSkeleton'
import { MemberEventCard, type MemberEventCardProps } from '@/sessions/memberEvents/MemberEventCard'
import { useEventCardCancelPressHandler } from '@/sessions/memberEvents/useEventCardCancelPressHandler'
import { useEventCardPressHandler } from '@/sessions/memberEvents/useEventCardPressHandler'
import { getEventKey } from '@/sessions/rules/getEventKey'
import { COLORS, InfiniteList } from '@ui'

/**
 * The picked card props aren't used here: they travel in the rest object `card` and are spread
 * onto each card.
 */
interface BookingListScreenProps extends Pick<MemberEventCardProps, 'showHost' | 'isChildSelectorActive'> {
  type: MemberEventsType
  events: ReturnType<typeof useMemberEvents>
}

/** A modal list of upcoming or of past bookings. Upcoming ones need a sheet host of their own above it. */
export function BookingListScreen({ type, events, ...card }: BookingListScreenProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const handleCardPress = useEventCardPressHandler(true)
  const handleCancelPress = useEventCardCancelPressHandler({ isFromModal: true })
  // Only PAST counts as past. Any other type gets the upcoming title and the cancel handler.
  const isPast = type === MemberEventsType.PAST

  // The error takes the place of the list only while there is no data: if two pages are loaded and
  // a later request fails, their cards stay. The pages are flattened into one array, so two pages
  // of 20 and 5 events give 25 items. Before the first answer `data` is undefined, not an empty
  // array, which keeps "not loaded" apart from "no bookings".
  return (
    <ModalInfiniteScreenLayout
      title={isPast ? t('Past bookings') : t('Upcoming for you')}
      navigation={navigation}
      noBackButton
      onClose={navigation.goBack}
      backgroundColor={COLORS.gray[100]}
    >
      {events.isError && !events.data ? (
        <LoadFailed onRetry={() => void events.refetch()} />
      ) : (
        <InfiniteList
          {...toListPaging(events)}
          data={events.data?.pages.flatMap(({ payload }) => payload.events)}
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
          emptyComponentText={t('No items to display')}
          safeAreaBottom
        />
      )}
    </ModalInfiniteScreenLayout>
  )
}
