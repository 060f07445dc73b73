/*
 * Builds the messaging, referral and member key actions as plain data, with icon, text, enabled
 * flag and press handler, and leaves the drawing to the caller. Each one needs the member to
 * follow the host, and referral and member key also need the host's own setting.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { isMarvishHost } from '@/customizations/hostSwitches'
import { useHost } from '@/host/context/useHost'
import { Screens } from '@/navigation/screens'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import type { IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'

export type HostAction = {
  icon: IconName
  text: string
  isEnabled: boolean
  onPress: () => void
}

/** What a member can do with the current host beside booking. */
export const useHostActions = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { host, isMemberFollowingHost } = useHost()

  const openChat = () => {
    // Pressing can't be ruled out while the host is absent, so that case is reported as a warning
    // and nothing opens.
    if (host) navigation.navigate(Screens.INBOX_CHAT, { hostId: host.id })
    else errorReporting.captureMessage('Host actions used with no host', 'warning', { host })
  }

  // With satisfies, each entry is checked against HostAction while the three key names stay in the
  // inferred type, so reading a misspelt action fails to compile.
  return {
    messaging: {
      icon: PlavernIcon.MessageOutline_20,
      text: t('host.actions.message'),
      isEnabled: isMemberFollowingHost,
      onPress: openChat,
    },
    referral: {
      icon: PlavernIcon.ReferOutline_20,
      text: isMarvishHost([host?.id ?? 0]) ? t('host.actions.referAFriend') : t('host.actions.referAndEarn'),
      isEnabled: isMemberFollowingHost && Boolean(host?.referralSettings?.isEnabled),
      onPress: () => void showSheet(Sheets.REFER_AND_EARN),
    },
    memberKey: {
      icon: PlavernIcon.BarcodeOutline_20,
      text: t('host.actions.memberKey'),
      isEnabled: isMemberFollowingHost && Boolean(host?.memberKeySettings?.enableManagedMemberKeys),
      onPress: () => navigation.navigate(Screens.HOST_MEMBER_KEY),
    },
  } satisfies Record<string, HostAction>
}
