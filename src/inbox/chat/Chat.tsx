import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { Vibration } from 'react-native'

import { MessageDirections } from '@/api/enumerations/wire'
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
  const list = useRef<ListViewHandle>(null)
  const messages = useChatMessages(hostId)
  const { send, messagesOnTheirWay } = useSendMessage(hostId, messages)
  const { isFar, handleScroll } = useIsFarFromLatest()
  useChatHeader(hostId)

  const latestOfHost = messages.items?.find(
    ({ messageDirection }) => messageDirection === MessageDirections.INCOMING,
  )
  useReadMark(hostId, latestOfHost?.id)
  useVibrateOnNewMessage(latestOfHost?.id)

  const rows = toChatRows<SentMessage>([...messagesOnTheirWay, ...(messages.items ?? [])])
  const showLatest = () => list.current?.scrollToOffset({ offset: 0 })

  const handleSubmit = (text: string) => {
    showLatest()
    return send(text)
  }

  const renderContent = () => {
    if (messages.isPending) return <ChatSkeleton />
    if (messages.isLoadingError) return <LoadFailed onRetry={() => void messages.refetch()} />
    return (
      <InfiniteList
        ref={list}
        inverted
        data={rows}
        keyExtractor={row => (typeof row === 'string' ? row : String(row.id))}
        renderItem={({ item }) =>
          typeof item === 'string' ? <DateSectionItem day={item} /> : <MessageItem message={item} />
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
    <MessageLayout form={<MessageForm onSubmit={handleSubmit} />} backgroundColor={COLORS.gray[100]}>
      {renderContent()}
      {isFar && <LatestButton onPress={showLatest} />}
    </MessageLayout>
  )
}

/** A new message moves the list only for a member who is at its end. */
const HOLD_WHILE_READING = { minIndexForVisible: 0, autoscrollToTopThreshold: 50 }

const VIBRATION_MS = 200

/** Lets the device vibrate when the host writes while the chat is open. */
const useVibrateOnNewMessage = (latestHostMessageId: number | undefined) => {
  const knownId = useRef<number>(undefined)

  useEffect(() => {
    if (latestHostMessageId === undefined) return
    if (knownId.current !== undefined && knownId.current !== latestHostMessageId) {
      Vibration.vibrate(VIBRATION_MS)
    }
    knownId.current = latestHostMessageId
  }, [latestHostMessageId])
}

const styles = createStyles({ list: { paddingHorizontal: SPACES[16] } })
