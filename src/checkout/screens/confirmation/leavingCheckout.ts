/*
 * Maps what was bought to the host tabs worth visiting next and to the wording of the button.
 * getWayOn picks the entry of waysOn by entity type, then takes the entry's own text or derives
 * one from the first tab the host has. The full list of tabs is returned as well, not just the tab
 * that gave the text.
 */
import { EntityType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { AutoBookEntity, ByKind, CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { HostTabs } from '@/navigation/hostTabs'

type WayOn = {
  /** The host's tabs in which the member would go on, the best first. */
  tabs: readonly HostTabs[]
  /** Of the button that leads there. Left out where it names the tab. */
  text?: string
}

const { SESSIONS, APPOINTMENTS, MEMBERSHIPS, ONDEMAND } = HostTabs

const waysOn: ByKind<[booked?: AutoBookEntity], WayOn> = {
  [EntityType.SESSION]: () => ({ tabs: [SESSIONS], text: 'Book more' }),
  [EntityType.APPOINTMENT]: () => ({ tabs: [APPOINTMENTS], text: 'Book more' }),
  // An on-demand subscription leads to the videos whatever was booked with it. For other
  // memberships a booked appointment takes the sessions tab out of the list.
  [EntityType.MEMBERSHIP]: ({ type }, booked) => {
    if (type === MembershipTypes.ON_DEMAND_SUBSCRIPTION) return { tabs: [ONDEMAND, MEMBERSHIPS] }
    return booked?.type === EntityType.APPOINTMENT
      ? { tabs: [APPOINTMENTS, MEMBERSHIPS] }
      : { tabs: [SESSIONS, APPOINTMENTS, MEMBERSHIPS] }
  },
  [EntityType.ONDEMAND_VIDEO]: () => ({ tabs: [], text: 'Go to video' }),
  [EntityType.ONDEMAND_COURSE]: () => ({ tabs: [], text: 'Go to course' }),
  [EntityType.PRODUCT]: () => ({ tabs: [], text: 'Buy another' }),
  [EntityType.GIFT_CARD]: () => ({ tabs: [], text: 'Buy another' }),
}

const tabTexts: Partial<Record<HostTabs, string>> = {
  [ONDEMAND]: 'Go to On-demand',
  [SESSIONS]: 'Go to Schedule',
  [APPOINTMENTS]: 'Go to Appointments',
}

type Purchase<Type extends EntityType> = {
  entity: CheckoutEntity<Type>
  autoBookEntity?: AutoBookEntity
  hostTabs: readonly HostTabs[]
}

/** Where the member goes on once the thing is bought. */
export const getWayOn = <Type extends EntityType>({ entity, autoBookEntity, hostTabs }: Purchase<Type>) => {
  const { tabs, text } = waysOn[entity.type](entity.data, autoBookEntity)
  // The order of tabs decides, not that of hostTabs. With sessions, appointments and memberships
  // wanted and a host that has the last two, the text is 'Go to Appointments'. With memberships
  // alone, tabTexts has no entry and 'Buy another' remains.
  const nextTab = tabs.find(tab => hostTabs.includes(tab))
  return { tabs, text: text ?? (nextTab && tabTexts[nextTab]) ?? 'Buy another' }
}
