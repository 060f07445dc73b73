/*
 * Lists accounts with picture and name, and marks at the end of the row how each one stands. It
 * takes bookings and waitlist places alike, since both have the same type.
 */
import { formatFullName } from '@/components/formatting/formatFullName'
import type { BookedAccount } from '@/sessions/detail/getBookedAccounts'
import { TitledSection } from '@ui/cards/TitledSection'
import { Icon } from '@ui/icons/Icon'
import { OnlineIcon } from '@ui/icons/semanticIcons'
import { Avatar } from '@ui/images/Avatar'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'

interface BookableMemberSectionProps {
  title: string
  bookableMembers: BookedAccount[]
}

/** The accounts of the member that are booked, or that wait. */
export function BookableMemberSection({ title, bookableMembers }: BookableMemberSectionProps) {
  // The key uses the waitlist id only where the booking id is null or undefined.
  return (
    <TitledSection title={title}>
      <TableView
        items={bookableMembers.map(account => ({
          // One account can stand in both halves of a hybrid class.
          key: `${account.member.id}-${account.sessionBookingId ?? account.sessionBookingWaitlistId}`,
          leftElement: <Avatar size="lg" sourceUri={account.member.pictureUrl} />,
          text: formatFullName(account.member),
          rightElement: getStanding(account),
        }))}
      />
    </TitledSection>
  )
}

/**
 * The place in the waitlist goes before the online icon: third in line reads "#3", even for a
 * streamed class.
 */
const getStanding = ({ placeInWaitlist, isOnlineSession }: BookedAccount) => {
  if (placeInWaitlist) return <Text variant="callout">{`#${placeInWaitlist}`}</Text>
  // For false or undefined React renders nothing.
  return isOnlineSession && <Icon name={OnlineIcon} />
}
