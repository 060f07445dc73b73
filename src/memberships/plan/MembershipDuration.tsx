/*
 * Shows the term of a plan as property rows. A plan with specific dates gets a row for its start
 * and one for its end; others get one sentence from useDurationText, on renewal or expiry. Where
 * neither has anything to tell, nothing is drawn.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import { MembershipSubscriptionType, MembershipTypes } from '@/api/enumerations/wire'
import type { Membership } from '@/api/records/memberships'
import { useHost } from '@/host/context/useHost'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { getMembershipPriceFormated } from '@/host/memberships/cards/mapMembershipToMembershipCardProps'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { PropertiesSectionItem } from '@ui/notes/PropertiesSectionItem'

/** How long a plan runs, or when it renews and for how much. */
export function MembershipDuration({ membership }: { membership?: Membership }) {
  // Stands before the early return because hooks must run in the same order on each render. For a
  // plan with specific dates the text goes unused.
  const text = useDurationText(membership)

  if (membership?.subscriptionType === MembershipSubscriptionType.SPECIFIC) {
    const { startDate, endDate } = membership
    return (
      <>
        {!!startDate && (
          <PropertiesSectionItem
            iconName={PlavernIcon.ArrowStartOutline_20}
            text={dayjs(startDate).format(DATE_FORMAT)}
          />
        )}
        {!!endDate && (
          <PropertiesSectionItem
            iconName={PlavernIcon.ArrowEndOutline_20}
            text={dayjs(endDate).format(DATE_FORMAT)}
          />
        )}
      </>
    )
  }
  return text ? <PropertiesSectionItem iconName={PlavernIcon.TimeOutline_20} text={text} /> : null
}

const useDurationText = (membership?: Membership) => {
  const { t } = useTranslation()
  const { host } = useHost()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // Comes after the hooks for the same reason, so a plan that arrives later doesn't change their
  // order.
  if (!membership || membership.type === MembershipTypes.PATRON) return undefined

  const { type, autoRenew, autoRenewOnDayInMonth, renewalsUntilNewPrice, duration, durationUnit } = membership
  const renews =
    autoRenew && (type === MembershipTypes.SUBSCRIPTION || type === MembershipTypes.ON_DEMAND_SUBSCRIPTION)

  // A fixed day of the month goes before the duration, which is then not mentioned.
  if (renews && autoRenewOnDayInMonth) {
    // With ||, an empty text moves on to the fallback just as a missing one does.
    const priceBeforeProration =
      formatHostCurrencyValue(membership.priceBeforeProration) ||
      // The member chooses the price.
      getMembershipPriceFormated(membership, host?.currency)
    const newPriceAfterRenewals = formatHostCurrencyValue(membership.newPriceAfterRenewals)
    // The longer sentence needs all three values. With day 1, €30, €40 and 3 it says: renews on
    // day 1 for €30, then €40 after 3 renewals. If 0 renewals remain until the new price, the
    // short one is used.
    return newPriceAfterRenewals && renewalsUntilNewPrice && priceBeforeProration
      ? t(
          'Renews on day {{autoRenewOnDayInMonth}} of every month for {{priceBeforeProration}}, then {{newPriceAfterRenewals}} after {{renewalsUntilNewPrice}} renewals',
          { autoRenewOnDayInMonth, priceBeforeProration, newPriceAfterRenewals, renewalsUntilNewPrice },
        )
      : t('Renews on day {{autoRenewOnDayInMonth}} of every month for {{priceBeforeProration}}', {
          autoRenewOnDayInMonth,
          priceBeforeProration,
        })
  }
  if (!duration || !durationUnit) return undefined

  // For a duration of 3 the unit is translated with count 3, to get its plural, and the sentence
  // receives the same count.
  const period = { duration, durationUnit: t(durationUnit, { count: duration }), count: duration }
  return renews
    ? t('Renews every {{duration}} {{durationUnit}}', period)
    : t('Expires after {{duration}} {{durationUnit}}', period)
}
