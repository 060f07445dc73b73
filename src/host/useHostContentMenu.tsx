/*
 * Adds a menu button to the header of the screen that calls the hook. The menu leads to the host's
 * page, reports the content or blocks the host; a report ends with a toast, a block with leaving
 * the screen. The host's id and the content type are all it needs, and the type also decides where
 * a block leads.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'

import { ContentType } from '@/api/enumerations/wire'
import { reportInappropriateContent } from '@/api/operations/messages'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { HeaderButton } from '@/components/screens/HeaderButton'
import { useOptionMenu } from '@/components/sheets/useOptionMenu'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { Screens } from '@/navigation/screens'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { COLORS } from '@ui/theme/colors'
import { useToast } from '@ui/toast/toastContext'

interface HostContentMenuProps {
  hostId: number
  contentType: ContentType
}

/** Puts into the header of the screen what a member can do about the host whose post or chat it shows. */
export const useHostContentMenu = ({ hostId, contentType }: HostContentMenuProps) => {
  const navigation = useNavigation()

  // A layout effect runs before the screen is painted, so the header doesn't first appear without
  // its button. It runs again when the host or the type changes, as the button holds both.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HostContentMenu hostId={hostId} contentType={contentType} />,
    })
  }, [navigation, hostId, contentType])
}

/**
 * A component of its own, since the header renders it and it needs hooks for the toast, the report
 * and the block.
 */
function HostContentMenu({ hostId, contentType }: HostContentMenuProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const showOptionMenu = useOptionMenu()
  const { blockHost } = useHostChoices()
  const { showToast } = useToast()
  const { mutate: report } = useSingleMutation(reportInappropriateContent, {
    onSuccess: () => showToast({ text: t('Report received. Thank you!') }),
  })

  const sendReport = () => report({ hostId, contentType })
  const block = async () => {
    // Awaited before leaving: if blocking fails, the lines below don't run and the member stays on
    // the screen.
    await blockHost(hostId)
    // A post leads back to the feed, any other content to the list of chats.
    const screen = contentType === ContentType.POST ? Screens.FEED : Screens.INBOX_CHAT_LIST
    // Pops back to the home screen instead of pushing a new one, so that going back doesn't return
    // to the blocked host's post or chat.
    navigation.dispatch(StackActions.popTo(Screens.HOME_ROOT, { screen }))
  }

  // Back to its page where it lies below: an iPhone can't raise one that is covered by a modal page.
  const goToHost = () => navigation.navigate(Screens.HOST, { hostId }, { pop: true })

  // The block is async while a choice expects no promise, hence the void.
  const openMenu = () =>
    showOptionMenu({
      options: [
        { text: t('Go to profile'), onChoose: goToHost },
        { text: t('Report Content'), onChoose: sendReport, isDestructive: true },
        { text: t('Report User'), onChoose: sendReport, isDestructive: true },
        { text: t('Block User'), onChoose: () => void block(), isDestructive: true },
      ],
    })

  return (
    <HeaderButton aria-label={t('Chat menu')} onPress={openMenu}>
      <Icon name={PlavernIcon.DotsVerOutline_20} size="lg" color={COLORS.black} />
    </HeaderButton>
  )
}
