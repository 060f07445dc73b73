/*
 * Shows one conversation with a form for new messages, and a button back to the latest ones once
 * the member has scrolled far away. Messages that were sent but aren't yet in the conversation are
 * put in front of the loaded ones; both are then grouped by day and rendered from the bottom up by
 * an inverted list. The host's newest message also drives the read mark, the vibration and the
 * marking of a row as new. All of this relies on the messages being ordered latest first.
 */
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Vibration } from 'react-native'

import { useAuth } from '@/api/auth/AuthContext'
import { MessageDirections } from '@/api/enumerations/wire'
import { chatOf, type MessageDraft } from '@/components/messages/messageDrafts'
import { MessageForm } from '@/components/messages/MessageForm'
import { MessageLayout } from '@/components/messages/MessageLayout'
import { LoadFailed } from '@/components/states/LoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { ChatIcon } from '@ui/icons/semanticIcons'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import type { ListViewHandle } from '@ui/platform/scroll/listViewTypes'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ChatSkeleton } from './ChatSkeleton'
import { DateSectionItem } from './DateSectionItem'
import { LatestButton } from './LatestButton'
import { MessageItem } from './MessageItem'
import { toChatRows } from './toChatRows'
import { useChatHeader } from './useChatHeader'
import { useChatMessages } from './useChatMessages'
import { useIsFarFromLatest } from './useIsFarFromLatest'
import { useReadMark } from './useReadMark'
import { type SentMessage, useSendMessage } from './useSendMessage'

/** The conversation between the member and a host. */
export function Chat() {
  const { t } = useTranslation()
  const { hostId } = useScreenParams(Screens.INBOX_CHAT)
  const { memberId } = useAuth().user
  const list = useRef<ListViewHandle>(null)
  const messages = useChatMessages(hostId)
  const { send, messagesOnTheirWay } = useSendMessage(hostId, messages)
  const { isFar, handleScroll } = useIsFarFromLatest()
  const hostName = useChatHeader(hostId)

  // The first match is the newest one, as the items run from the latest to the oldest. It is
  // undefined until messages are loaded, and as long as the loaded pages hold none from the host.
  const latestOfHost = messages.items?.find(
    ({ messageDirection }) => messageDirection === MessageDirections.INCOMING,
  )
  useReadMark(hostId, latestOfHost?.id)
  const newMessageId = useNewMessage(latestOfHost?.id)

  // Index 0 is the bottom of the inverted list, so messages on their way must come first. Days are
  // plain strings among the rows, which is how the list below tells them from messages, both for
  // keys and for rendering.
  const rows = toChatRows<SentMessage>([...messagesOnTheirWay, ...(messages.items ?? [])])
  // Offset 0 of an inverted list is the end with the latest message.
  const showLatest = () => list.current?.scrollToOffset({ offset: 0 })

  // The list goes to its end first, so that the member sees the message appear there. The promise
  // is returned to let the form learn how the sending ended.
  const handleSubmit = ({ text }: MessageDraft) => {
    showLatest()
    return send(text)
  }

  const renderContent = () => {
    // Only a failed first load replaces the list with the error. When a later refetch or an older
    // page fails, the messages already loaded stay on screen.
    if (messages.isPending) return <ChatSkeleton />
    if (messages.isLoadingError) return <LoadFailed onRetry={() => void messages.refetch()} />
    return (
      <InfiniteList
        ref={list}
        inverted
        data={rows}
        keyExtractor={row => (typeof row === 'string' ? row : String(row.id))}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <DateSectionItem day={item} />
          ) : (
            <MessageItem message={item} hostName={hostName} isNew={item.id === newMessageId} />
          )
        }
        fetchNextPage={messages.fetchNextPage}
        hasNextPage={messages.hasNextPage}
        isFetchingNextPage={messages.isFetchingNextPage}
        itemSpacing={8}
        initialSpace={16}
        onScroll={handleScroll}
        maintainVisibleContentPosition={HOLD_WHILE_READING}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        ListEmptyComponent={
          <ListEmptyComponent icon={ChatIcon} title={t('No messages yet')} margin={SPACES[16]} />
        }
      />
    )
  }

  return (
    <MessageLayout
      form={<MessageForm conversation={chatOf(memberId, hostId)} onSubmit={handleSubmit} />}
      backgroundColor={COLORS.gray[100]}
    >
      {renderContent()}
      {isFar && <LatestButton onPress={showLatest} />}
    </MessageLayout>
  )
}

/** A new message moves the list only for a member who is at its end. */
const HOLD_WHILE_READING = { minIndexForVisible: 0, autoscrollToTopThreshold: 50 }

const VIBRATION_MS = 200

/** The message that the host has written last while the chat is open. The device vibrates with it. */
const useNewMessage = (latestHostMessageId: number | undefined) => {
  // The baseline: the host's newest message when the chat was opened. It is set once and doesn't
  // move afterwards, so old messages don't count as new.
  const [firstKnownId, setFirstKnownId] = useState(latestHostMessageId)
  // The messages may load only after the first render. Setting the state while rendering makes
  // React render again before any effect runs; in an effect, the first loaded id would pass for a
  // new message and vibrate. The check for undefined keeps this from repeating.
  if (firstKnownId === undefined && latestHostMessageId !== undefined) setFirstKnownId(latestHostMessageId)
  // If the chat opens with 7 as the latest id, this stays undefined; when 9 arrives it is 9, and
  // then 12 after 12 arrives.
  const newId = latestHostMessageId === firstKnownId ? undefined : latestHostMessageId

  // Depends on the id alone, so each new message vibrates once, however often the chat renders.
  useEffect(() => {
    if (newId !== undefined) Vibration.vibrate(VIBRATION_MS)
  }, [newId])

  return newId
}

const styles = createStyles({ list: { paddingHorizontal: SPACES[16] } })
