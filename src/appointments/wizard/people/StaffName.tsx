/*
 * Shows a staff member's picture and name in the colour of the row around it, for the options as
 * well as for those already chosen.
 */
import type { AppointmentStaff } from '@/api/records/appointments'
import { formatFullName } from '@/components/formatting/formatFullName'
import { Avatar } from '@ui/images/Avatar'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface StaffNameProps {
  staff: AppointmentStaff
  color: string
  /** Has a mark that the page explains. */
  isMarked?: boolean
}

/**
 * The asterisk is only added to the text; whoever sets isMarked has to show the note that explains
 * it.
 */
export function StaffName({ staff: { teacher }, color, isMarked }: StaffNameProps) {
  // "Any staff" has no last name.
  const name = formatFullName(teacher)

  return (
    <HStack flexShrink={1} gap={SPACES[12]} alignItems="center">
      <Avatar sourceUri={teacher.picture} size="md" />
      <Text variant="callout" color={color} style={styles.name}>
        {isMarked ? `${name}*` : name}
      </Text>
    </HStack>
  )
}

/**
 * Lets a long name give way to what stands beside it in the row.
 */
const styles = createStyles({ name: { flexShrink: 1 } })
