/*
 * Fills the place of the upcoming bookings when there are none, with a next step that depends on
 * the member's hosts. No host leads to the search, and any host leads to booking. A single host
 * also lends its picture to the icon.
 */
import { useTranslation } from 'react-i18next'

import { IS_GENERIC_APP } from '@/config/whitelabel'
import type { MemberHost } from '@/host/memberHosts/editionHosts'
import { DEFAULT_EVENT_CARD_HEIGHT } from '@/bookings/eventCard/eventCardProps'
import { IconWithBackground } from '@ui/badges/IconWithBackground'
import { Button } from '@ui/buttons/Button'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { RotatedViewPair } from '@ui/notes/RotatedViewPair'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'

interface UpcomingEventsEmptyComponentProps {
  hosts: MemberHost[]
  onBookNow: () => void
  onHostSearchPress: () => void
}

/** Leads to a first booking: with a host of the member's, or by way of the search for one. */
export function UpcomingEventsEmptyComponent({
  hosts,
  onBookNow,
  onHostSearchPress,
}: UpcomingEventsEmptyComponentProps) {
  const { t } = useTranslation()
  // With no hosts, firstHost is undefined and otherHosts is empty, so the length of the rest alone
  // can't tell none from one. The icon below therefore checks both.
  const [firstHost, ...otherHosts] = hosts

  // Used in two ways: paired with the avatar of a single host, or alone for none or several, where
  // no one picture would fit.
  const calendar = (
    <IconWithBackground name={PlavernIcon.CalendarDayOutline_20} size="xl" backgroundColor={COLORS.white} />
  )
  const getButton = () => {
    if (firstHost) {
      return (
        <Button trailingIcon={PlavernIcon.ArrowRightOutline_20} onPress={onBookNow}>
          {t('Book now')}
        </Button>
      )
    }
    // Without a host, there is a button in the generic app only; elsewhere the component is left
    // without one.
    return IS_GENERIC_APP ? (
      <Button trailingIcon={PlavernIcon.SearchOutline_20} onPress={onHostSearchPress}>
        {t('Search')}
      </Button>
    ) : undefined
  }

  // The height is that of a default event card, so the empty state takes the room that a booking
  // would.
  return (
    <ListEmptyComponent
      height={DEFAULT_EVENT_CARD_HEIGHT}
      iconView={
        firstHost && otherHosts.length === 0 ? (
          <RotatedViewPair
            leftView={
              <Box borderRadius={RADIUS_PX.full} shadow={2} backgroundColor={COLORS.white}>
                <Avatar sourceUri={firstHost.profileImage} size="xl" />
              </Box>
            }
            rightView={calendar}
          />
        ) : (
          calendar
        )
      }
      title={t('No upcoming bookings for now')}
      description={firstHost ? undefined : t('Find businesses to book with!')}
      additionalContent={getButton()}
    />
  )
}
