/*
 * Table of tappable choices with a chevron each, used for both the categories and the reasons of
 * the survey.
 */
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { TableView } from '@ui/tables/TableView'
import { COLORS } from '@ui/theme/colors'

interface ReasonTableProps<Reason extends string> {
  reasons: readonly Reason[]
  getText: (reason: Reason) => string
  onChoose: (reason: Reason) => void
  isLoading?: boolean
}

/**
 * Generic over the string type, so that getText and onChoose accept exactly the values listed.
 * Each value also serves as its row's key, so a list must not repeat one.
 */
export function ReasonTable<Reason extends string>({
  reasons,
  getText,
  onChoose,
  isLoading,
}: ReasonTableProps<Reason>) {
  return (
    <TableView
      isLoading={isLoading}
      backgroundColor={COLORS.white}
      items={reasons.map(reason => ({
        key: reason,
        text: getText(reason),
        rightElement: <Icon name={PlavernIcon.ChevronRightOutline_20} color={COLORS.secondary[500]} />,
        onPress: () => onChoose(reason),
      }))}
    />
  )
}
