/*
 * Lists the session's facts as rows with icons, from the session context and the host. The date
 * row always stands, and the other rows appear only when their fact is there. Address and online
 * rows don't exclude each other, so a session held in both ways can show both.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import type { SessionLocationInfo } from '@/api/records/sessions'
import { PropertiesSection } from '@/components/detail/PropertiesSection'
import { formatDateRange } from '@/components/formatting/formatDateRange'
import { useOpenLocationMap } from '@/components/maps/useOpenLocationMap'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { useSessionDetail } from '@/sessions/detail/SessionDetailContext'
import { Pressable } from '@ui/buttons/Pressable'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { CalendarDayIcon, LocationIcon, MembersIcon, OnlineIcon, TimeIcon } from '@ui/icons/semanticIcons'
import { PropertiesSectionItem } from '@ui/notes/PropertiesSectionItem'

import { getSessionTimeText } from './getSessionTimeText'

/** When and where the session takes place, and how full it is. */
export function SessionPropertiesSection() {
  const { t } = useTranslation()
  const { timezone } = useHostContext()
  const { host } = useHost()
  const { basicSession, loggedInMemberSessionStatus, hostSelectedMemberChildren } = useSessionDetail()
  const { locationInfo, capacity, numberOfBookings } = basicSession

  // Both times move to the context's time zone before they are formatted, since the zone can
  // change the day: 23:30 UTC is 01:30 on the next day in a zone two hours ahead.
  const startsAt = dayjs(basicSession.startsAt).tz(timezone)
  const endsAt = dayjs(basicSession.endsAt).tz(timezone)
  // The zoned times come after the spread, so they replace the raw ones of the record.
  const timeText = getSessionTimeText({ ...basicSession, startsAt, endsAt })
  // A session in person counts as online too when it has an online session linked to it.
  const isOnline = !basicSession.inPerson || !!basicSession.onlineSessionId
  // Next to the children's places the own one would be misread.
  const placeInWaitlist =
    hostSelectedMemberChildren.length === 0 && loggedInMemberSessionStatus?.placeInWaitlist

  // The spots row needs a capacity above zero, but the bookings are tested by type, so that 0
  // still shows as "0/12 spots taken". `count` is the capacity, which picks the plural form. The
  // `!!` matters: a bare 0 or empty string before `&&` would itself be rendered, and React Native
  // doesn't allow text outside a Text.
  return (
    <PropertiesSection>
      <PropertiesSectionItem iconName={CalendarDayIcon} text={formatDateRange(startsAt, endsAt)} />
      {!!timeText && <PropertiesSectionItem iconName={TimeIcon} text={timeText} />}
      {locationInfo && <AddressItem locationInfo={locationInfo} />}
      {isOnline && (
        <PropertiesSectionItem iconName={OnlineIcon} text={t('host.sessionDetail.location.online')} />
      )}
      {host?.showSpotsRemaining && !!capacity && typeof numberOfBookings === 'number' && (
        <PropertiesSectionItem
          iconName={MembersIcon}
          text={t('{{numberOfBookings}}/{{capacity}} spots taken', {
            numberOfBookings,
            capacity,
            count: capacity,
          })}
        />
      )}
      {!!placeInWaitlist && (
        <PropertiesSectionItem
          iconName={PlavernIcon.WaitlistOutline_20}
          text={t('#{{placeInWaitlist}} on the waitlist', { placeInWaitlist })}
        />
      )}
    </PropertiesSection>
  )
}

/**
 * A component of its own, so that the map hook runs only when there is a location.
 */
function AddressItem({ locationInfo }: { locationInfo: SessionLocationInfo }) {
  const { openMap, canOpenMap } = useOpenLocationMap(locationInfo)
  const address = getFullAddress(locationInfo)

  if (!address) return null
  // The row looks the same in both cases, and is wrapped in a button only if a map can be opened.
  const item = <PropertiesSectionItem iconName={LocationIcon} text={address} />
  return canOpenMap ? (
    <Pressable namedByContent onPress={() => void openMap()}>
      {item}
    </Pressable>
  ) : (
    item
  )
}

/**
 * Empty parts are dropped before joining, so no stray commas appear: the name "Studio" and the
 * city "Bern" alone give "Studio, Bern". With no parts at all the result is an empty string, for
 * which AddressItem shows no row.
 */
const getFullAddress = ({ locationName, address, zipCode, city, country }: SessionLocationInfo) =>
  [locationName, address, zipCode, city, country].filter(Boolean).join(', ')
