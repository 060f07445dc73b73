/*
 * Lists the times at which the series could not be booked, as found in the overlaps of the
 * checkout state, one formatted line for each.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT_LONG } from '@/api/core/dateFormats'
import { useCheckout } from '@/checkout/core/useCheckout'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** Which appointments of the series won't take place. */
export function RecurringAppointmentOverlapsSection() {
  const { t } = useTranslation()
  // Without overlaps the list is empty, but the box and its sentence still appear, so whoever
  // renders this section decides whether there is something to tell. The start time also serves as
  // the key of its line and has to be unique in the list.
  const failedTimes = useCheckout(({ overlaps }) => overlaps?.failedTimes) ?? []

  return (
    <VStack
      gap={SPACES[4]}
      padding={SPACES[12]}
      backgroundColor={COLORS.gray[100]}
      borderRadius={RADIUS_PX.xl}
    >
      <Text variant="caption1">
        {t(
          "Some future appointments won't be created because they collide with already existing events or the times are not available in the future:",
        )}
      </Text>
      {failedTimes.map(({ time: { startsAt } }) => (
        <Text key={startsAt} variant="caption1">
          {` • ${dayjs(startsAt).format(DATE_TIME_FORMAT_LONG)}`}
        </Text>
      ))}
    </VStack>
  )
}
