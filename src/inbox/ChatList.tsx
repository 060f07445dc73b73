/*
 * Shows the inbox: a title, a search field and a paged list of conversations, each of which opens
 * the chat with its host. The typed text is debounced here and handed to a local hook, which joins
 * the conversations with the member's hosts into one set of props for the list. The hook's loading
 * and failure flags cover both sources, so the component only has to choose between the list and
 * an error state with a retry.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { toListPaging } from '@/components/lists/toListPaging'
import { useDebouncedValue } from '@/components/lists/useDebouncedValue'
import { LargeTitle } from '@/components/screens/LargeTitle'
import { usePreloadWhenIdle } from '@/components/screens/usePreloadWhenIdle'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Screens } from '@/navigation/screens'
import { Pressable } from '@ui/buttons/Pressable'
import { ChatIcon } from '@ui/icons/semanticIcons'
import { SearchInput } from '@ui/inputs/SearchInput'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { ListItemLineSeparator } from '@ui/lists/ListItemLineSeparator'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ChatListItem, ChatListSkeletonItem } from './ChatListItem'
import { preloadChat } from './inboxScreens'
import { useConversations } from './useConversations'

const SETTLING_TIME_MS = 500

/** The member's conversations with their hosts, the latest first. */
export function ChatList() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [searchText, setSearchText] = useState('')
  // The delay drops to 0 with an empty field so that the applied text is emptied soon as well.
  // With 500 ms, a member who clears "anna" and quickly types "b" would search for "anna" again
  // until the delay is over.
  const appliedText = useDebouncedValue(searchText, searchText ? SETTLING_TIME_MS : 0)
  // An emptied field shows all chats at once.
  const { chats, isFailed, retry, ...list } = useChatList(searchText && appliedText)
  usePreloadWhenIdle(preloadChat)
  // Typed text keeps the field on screen, because a search without matches leaves no chats either,
  // and the member must still be able to change it. It is hidden only when nothing loads, no chat
  // is there and no text is typed.
  const isSearchShown = list.isLoading || chats.length > 0 || searchText !== ''

  return (
    <ScreenContent safeAreaBottom={false} backgroundColor={COLORS.white}>
      <LargeTitle>{t('Inbox')}</LargeTitle>
      {isSearchShown && (
        <Box paddingH={SPACES[24]} paddingV={SPACES[10]}>
          <SearchInput value={searchText} onChangeText={setSearchText} disabled={list.isLoading} />
        </Box>
      )}
      {isFailed ? (
        <LoadFailed onRetry={retry} />
      ) : (
        <InfiniteList
          {...list}
          data={chats}
          keyExtractor={({ host }) => String(host.id)}
          renderItem={({ item }) => (
            <Pressable
              namedByContent
              onPress={() => navigation.navigate(Screens.INBOX_CHAT, { hostId: item.host.id })}
            >
              <ChatListItem listRow={item} />
            </Pressable>
          )}
          ItemSeparatorComponent={ListItemLineSeparator}
          itemSpacing={0}
          noInitialSpace
          loadingSkeleton={<ChatListSkeletonItem />}
          loadingSkeletonCount={12}
          ListEmptyComponent={
            <ListEmptyComponent
              icon={ChatIcon}
              title={t('chatList.empty.title', 'No chats yet')}
              description={t('chatList.empty.description', 'Come back later to see chats from your hosts.')}
              marginH={SPACES[24]}
              marginTop={SPACES[16]}
            />
          }
        />
      )}
    </ScreenContent>
  )
}

/** The conversations as the inbox lists them, and what its list needs to page and refresh. */
const useChatList = (searchQuery: string) => {
  const { hostIds, hostsMap, isHostLoading, isHostFailed, retryHosts } = useMemberHosts()
  // Empty text becomes undefined, so that an empty field asks without a search query.
  const { conversations, query, isAsked } = useConversations({ searchQuery: searchQuery || undefined })
  // A failed refresh doesn't count while some hosts are known. During a retry this turns false, so
  // the list shows its loading state instead of the error.
  const areHostsMissing = hostIds.length === 0 && isHostFailed && !isHostLoading

  // If both sources have failed, the retry reloads the hosts first. The order of the keys matters:
  // isLoading stands after the spread paging props and so wins over one of the same name. It
  // checks isAsked because a query that hasn't been started is pending too, and would otherwise
  // look as if it were loading.
  return {
    // The app may know the host by another name.
    chats: conversations.map(row => ({ ...row, host: hostsMap[row.host.id] ?? row.host })),
    isFailed: query.isLoadingError || areHostsMissing,
    retry: areHostsMissing ? retryHosts : () => void query.refetch(),
    ...toListPaging(query),
    isLoading: isHostLoading || (isAsked && query.isPending),
  }
}
