/*
 * Shows a dots button that opens an action sheet about a host: go to the profile, report, or
 * block. The choices live in one array that supplies both the labels and the actions, so the index
 * the sheet reports leads straight back to the action. Reporting ends in a toast, blocking in a
 * return to the home screens.
 */
import { useActionSheet } from '@expo/react-native-action-sheet'
import { StackActions, useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'

import { ContentType } from '@/api/enumerations/wire'
import { reportInappropriateContent } from '@/api/operations/messages'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { Screens } from '@/navigation/screens'
import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { Font } from '@ui/theme/typography'
import { useToast } from '@ui/toast/toastContext'

export interface HostContentMenuProps {
  hostId: number
  contentType: ContentType
}

/** What a member can do about a host whose post or chat is open. */
export function HostContentMenu({ hostId, contentType }: HostContentMenuProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { showActionSheetWithOptions } = useActionSheet()
  const { blockHost } = useHostChoices()
  const { showToast } = useToast()
  // The thanks appear only after the server has accepted the report, not on the press.
  const { mutate: report } = useSingleMutation(reportInappropriateContent, {
    onSuccess: () => showToast({ text: t('Report received. Thank you!') }),
  })

  const sendReport = () => report({ hostId, contentType })
  // Blocking is awaited before leaving, so if it fails the member stays on the screen. After it,
  // popTo drops the screens above home; a post leads back to the feed, other content to the chat
  // list.
  const block = async () => {
    await blockHost(hostId)
    const screen = contentType === ContentType.POST ? Screens.FEED : Screens.INBOX_CHAT_LIST
    navigation.dispatch(StackActions.popTo(Screens.HOME_ROOT, { screen }))
  }

  // The order counts: destructiveButtonIndex below marks positions 1 to 3, so an entry inserted or
  // moved here needs those numbers adjusted.
  const choices = [
    { text: t('Go to profile'), choose: () => navigation.navigate(Screens.HOST, { hostId }) },
    { text: t('Report Content'), choose: sendReport },
    { text: t('Report User'), choose: sendReport },
    { text: t('Block User'), choose: () => void block() },
  ]
  // Cancel follows the four choices and so has index 4, where choices holds nothing, and pressing
  // it does nothing. A sheet closed without an index falls back to the same 4.
  const openMenu = () =>
    showActionSheetWithOptions(
      {
        options: [...choices.map(({ text }) => text), t('Cancel')],
        destructiveButtonIndex: [1, 2, 3],
        cancelButtonIndex: choices.length,
        textStyle: styles.choice,
      },
      (index = choices.length) => choices[index]?.choose(),
    )

  return (
    <Pressable aria-label={t('Chat menu')} onPress={openMenu} style={styles.button}>
      <Icon name={PlavernIcon.DotsVerOutline_20} size="lg" color={COLORS.black} />
    </Pressable>
  )
}

const styles = createStyles({
  // The phones' own headers have a margin.
  button: Platform.select({ web: { marginRight: SPACES[16] }, default: {} }),
  choice: { fontFamily: Font.Inter },
})
