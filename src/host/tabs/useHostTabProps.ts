import { type HostWord } from '@/i18n/hostWording'
import { useHostTranslation } from '@/i18n/useHostTranslation'
import { HostTabs } from '@/navigation/hostTabs'
import {
  ApplicationsIcon,
  AppointmentIcon,
  CustomerRankingIcon,
  GiftCardIcon,
  type IconName,
  LockIcon,
  MembershipIcon,
  OndemandIcon,
  PlavernIcon,
  SessionIcon,
  type TabRoute,
  WorkoutsIcon,
} from '@ui'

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

  return (isLoading ? Object.values(HostTabs) : hostTabs).map(key => {
    const { title, word, iconName } = looks[key]
    return { key, title: t(title, { wording: word && [word] }), iconName }
  })
}
