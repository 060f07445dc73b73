/*
 * Draws the paged list of referred friends, one row for each, with name, host and the amount spent
 * beside the threshold. The query's pages are flattened into one array for PagedList, which also
 * receives the query itself, the skeleton and the empty state. Where the giving member has been
 * rewarded, the row ends in a check mark. The shownFromSheet flag reaches that mark inverted, as
 * isExplained, and decides whether a press on it opens an explanation.
 */
import { useTranslation } from 'react-i18next'

import { useReferredFriends } from '@/account/accountReads'
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import type { ReferredFriend } from '@/api/operations/referrals'
import { formatCurrencyValue } from '@/components/formatting/formatCurrencyValue'
import { formatFullName } from '@/components/formatting/formatFullName'
import { formatInitials } from '@/components/formatting/formatInitials'
import { PagedList } from '@/components/lists/PagedList'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { CheckIcon } from '@ui/icons/semanticIcons'
import { Avatar } from '@ui/images/Avatar'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { ListItemLineSeparator } from '@ui/lists/ListItemLineSeparator'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface ReferredFriendsListProps {
  /**
   * Serves both as the size asked of the query and as the number of skeleton rows, so the
   * placeholder is as long as a full page.
   */
  pageSize?: number
  /** No other sheet opens from a sheet. */
  shownFromSheet?: boolean
}

/** Who came by the member's links, at all hosts. */
export function ReferredFriendsList({
  pageSize = DEFAULT_PAGE_SIZE,
  shownFromSheet = false,
}: ReferredFriendsListProps) {
  const { t } = useTranslation()
  const friends = useReferredFriends(pageSize)

  // While the query has no data, items is undefined; once pages have come it is an array, though
  // perhaps an empty one. Pages of 20 and 5 friends become one array of 25.
  return (
    <PagedList
      query={friends}
      items={friends.data?.pages.flatMap(({ payload }) => payload)}
      renderItem={({ item }) => <ReferredFriendsListItem friend={item} isExplained={!shownFromSheet} />}
      ItemSeparatorComponent={ListItemLineSeparator}
      itemSpacing={0}
      loadingSkeleton={<ReferredFriendsListSkeleton />}
      loadingSkeletonCount={pageSize}
      ListEmptyComponent={
        <ListEmptyComponent
          margin={SPACES[24]}
          icon={PlavernIcon.ReferOutline_20}
          title={t('No friends referred yet')}
          description={t('Refer friends to eligible hosts and earn rewards.')}
        />
      }
    />
  )
}

function ReferredFriendsListItem({ friend, isExplained }: { friend: ReferredFriend; isExplained: boolean }) {
  const { receivingMemberFirstName: firstName, receivingMemberLastName: lastName } = friend
  const { hostCurrency, givingMemberRewarded } = friend
  // A friend without a recorded spend counts as having spent 0, so the row still shows progress
  // towards the threshold.
  const spent = formatCurrencyValue(friend.receivingMemberTotalSpend ?? 0, hostCurrency)
  const threshold = formatCurrencyValue(friend.spendingThreshold, hostCurrency)

  // Empty texts are filtered out before joining, so the slash appears only between two amounts, as
  // in "$20.00 / $50.00". The right side stays bare until givingMemberRewarded is true.
  return (
    <TableViewItem
      leftElement={<Avatar initials={formatInitials(firstName, lastName)} />}
      centerElement={
        <>
          <Text variant="subhead">{formatFullName({ firstName, lastName })}</Text>
          <Text variant="footnote">{friend.hostName}</Text>
          <Text variant="caption1" color={COLORS.gray[600]}>
            {[spent, threshold].filter(Boolean).join(' / ')}
          </Text>
        </>
      }
      rightElement={givingMemberRewarded && <RewardMark isExplained={isExplained} />}
    />
  )
}

function RewardMark({ isExplained }: { isExplained: boolean }) {
  const { t } = useTranslation()
  const name = t('referred-friends-list-reward-title')
  const mark = <Icon name={CheckIcon} color={COLORS.success[500]} />
  // Within a sheet the mark stays a plain icon, because pressing it would have to open a second
  // sheet. The translation hook is called above this return, so the order of hooks is the same in
  // both cases.
  if (!isExplained) return mark

  // The pressable holds nothing but icons, so the reward's title is given as its label for screen
  // readers. The same title heads the sheet that opens.
  return (
    <Pressable
      aria-label={name}
      onPress={() =>
        void showSheet(Sheets.DESCRIPTION, {
          payload: { name, description: t('referred-friends-list-reward-note') },
        })
      }
    >
      <HStack gap={SPACES[4]}>
        {mark}
        <Icon name={PlavernIcon.FaqOutline_20} />
      </HStack>
    </Pressable>
  )
}

/**
 * Mirrors a loaded row: a round placeholder for the avatar and three bars for the three lines of
 * text. The widths double as React keys, so they have to differ from each other.
 */
function ReferredFriendsListSkeleton() {
  return (
    <HStack gap={SPACES[16]} padding={SPACES[16]} alignItems="center" backgroundColor={COLORS.white}>
      <Skeleton width={SPACES[40]} height={SPACES[40]} borderRadius={RADIUS_PX.full} />
      <VStack flex={1} gap={SPACES[4]}>
        {(['70%', '50%', '30%'] as const).map(width => (
          <Skeleton key={width} width={width} height={SPACES[14]} borderRadius={RADIUS_PX.full} />
        ))}
      </VStack>
    </HStack>
  )
}
