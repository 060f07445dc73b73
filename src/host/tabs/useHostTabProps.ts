/*
 * Turns the keys of a host's tabs into the routes that a tab bar draws, each with a translated
 * title and an icon. The keys come from useHostTabs, which has already left out what the host
 * lacks, and the looks are found by key in a fixed table. That table is a record over all tabs, so
 * a new tab doesn't compile until it has a look here.
 */
import { type HostWord } from '@/i18n/hostWording'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { HostTabs } from '@/navigation/hostTabs'
import type { IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import {
  ApplicationsIcon,
  AppointmentIcon,
  CustomerRankingIcon,
  GiftCardIcon,
  LockIcon,
  MembershipIcon,
  OndemandIcon,
  SessionIcon,
  WorkoutsIcon,
} from '@ui/icons/semanticIcons'
import type { TabRoute } from '@ui/tabs/tabRoute'

import { useHostTabs } from './useHostTabs'

// The titles are translation keys.
const looks: Record<HostTabs, { title: string; word?: HostWord; iconName: IconName }> = {
  main: { title: 'Main', iconName: ApplicationsIcon },
  sessions: { title: 'Sessions', word: 'session', iconName: SessionIcon },
  appointments: { title: 'Appointments', iconName: AppointmentIcon },
  workouts: { title: 'Workouts', word: 'workout', iconName: WorkoutsIcon },
  'customer-ranking': { title: 'Ranking', word: 'ranking', iconName: CustomerRankingIcon },
  ondemand: { title: 'On-demand', iconName: OndemandIcon },
  memberships: { title: 'Memberships', iconName: MembershipIcon },
  locks: { title: 'Locks', iconName: LockIcon },
  'retail-products': { title: 'Products', iconName: PlavernIcon.ShoppingCartOutline_20 },
  'gift-cards': { title: 'Gift cards', iconName: GiftCardIcon },
}

/** The host page's tabs with their titles; all there can be while it isn't known which there are. */
export const useHostTabProps = (): TabRoute[] => {
  const { t } = useHostTranslation()
  const { hostTabs, isLoading } = useHostTabs()

  // Both lists follow the order of HostTabs, so tabs may drop out when loading ends but those that
  // remain don't change places.
  return (isLoading ? Object.values(HostTabs) : hostTabs).map(key => {
    const { title, word, iconName } = looks[key]
    // Tabs without a word of their own, such as memberships, pass undefined as wording instead of
    // a list.
    return { key, title: t(title, { wording: word && [word] }), iconName }
  })
}
