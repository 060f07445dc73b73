import { EntityType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { AutoBookEntity, CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { HostTabs } from '@/navigation/hostTabs'

type Purchase = { entity?: CheckoutEntity; autoBookEntity?: AutoBookEntity }

/** The host's tabs in which the member would go on, the best first. */
export const getNextTabs = ({ entity, autoBookEntity }: Purchase): readonly HostTabs[] => {
  switch (entity?.type) {
    case EntityType.SESSION:
      return [HostTabs.SESSIONS]
    case EntityType.APPOINTMENT:
      return [HostTabs.APPOINTMENTS]
    case EntityType.MEMBERSHIP:
      if (entity.data.type === MembershipTypes.ON_DEMAND_SUBSCRIPTION) {
        return [HostTabs.ONDEMAND, HostTabs.MEMBERSHIPS]
      }
      return autoBookEntity?.type === EntityType.APPOINTMENT
        ? [HostTabs.APPOINTMENTS, HostTabs.MEMBERSHIPS]
        : [HostTabs.SESSIONS, HostTabs.APPOINTMENTS, HostTabs.MEMBERSHIPS]
    default:
      return []
  }
}

const tabTexts: Partial<Record<HostTabs, string>> = {
  [HostTabs.ONDEMAND]: 'Go to On-demand',
  [HostTabs.SESSIONS]: 'Go to Schedule',
  [HostTabs.APPOINTMENTS]: 'Go to Appointments',
}

/** The text of the button that leads on; nothing without anything bought. */
export const getNextStepText = (purchase: Purchase, hostTabs: readonly HostTabs[]) => {
  switch (purchase.entity?.type) {
    case EntityType.ONDEMAND_COURSE:
      return 'Go to course'
    case EntityType.ONDEMAND_VIDEO:
      return 'Go to video'
    case EntityType.SESSION:
    case EntityType.APPOINTMENT:
      return 'Book more'
    case EntityType.GIFT_CARD:
    case EntityType.PRODUCT:
      return 'Buy another'
    case EntityType.MEMBERSHIP: {
      const nextTab = getNextTabs(purchase).find(tab => hostTabs.includes(tab))
      return (nextTab && tabTexts[nextTab]) ?? 'Buy another'
    }
    case undefined:
      return undefined
  }
}
