/*
 * Draws one past booking as a pressable row with its name, its start time and, for some sessions,
 * a note that it was canceled late. The row keeps no state and doesn't navigate: a press turns the
 * event into card parameters with getEventCardPressParams and hands them to onCardPress, so the
 * parent decides what opens.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import { MemberEventType } from '@/api/enumerations/wire'
import type { MemberEvent } from '@/api/records/memberEvents'
import {
  type EventCardPressParams,
  getEventCardPressParams,
} from '@/bookings/memberEvents/getEventCardPressParams'
import { Pressable } from '@ui/buttons/Pressable'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface AttendedItemProps {
  event: MemberEvent
  onCardPress: (params: EventCardPressParams) => void
}

export function AttendedItem({ event, onCardPress }: AttendedItemProps) {
  const { t } = useTranslation()
  // The type check comes first because it narrows the event to a session before isLateCancelled is
  // read. An event of another type gives false and gets no note.
  const isLateCancelled = event.type === MemberEventType.SESSION && event.isLateCancelled

  return (
    <Pressable
      namedByContent
      onPress={() => onCardPress(getEventCardPressParams({ event }))}
      style={styles.row}
    >
      <Text variant="subhead" numberOfLines={1}>
        {event.name}
      </Text>
      <Text variant="caption1" color={COLORS.blacks[100]}>
        {dayjs(event.startsAt).format(DATE_TIME_FORMAT)}
      </Text>
      {isLateCancelled && (
        <Text variant="caption1" color={COLORS.danger[500]}>
          {t('Late canceled')}
        </Text>
      )}
    </Pressable>
  )
}

const styles = createStyles({
  row: { gap: SPACES[2], paddingVertical: SPACES[8] },
})
