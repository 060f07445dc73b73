/*
 * Lists the host's enabled actions as rows in a sheet, taking them from the same hook as the
 * header's buttons. A press first closes the sheet through the function handed down from the
 * caller, and then runs the action.
 */
import { View } from 'react-native'

import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { type HostAction, useHostActions } from './useHostActions'

/** The rows close their sheet before they act, so that nothing opens under it. */
type HidesSheet = { hideSheet: () => Promise<void> }

export function HostInfoActions({ hideSheet }: HidesSheet) {
  // Rows follow the order in which the hook returns its actions. Filtering comes before the rows
  // are numbered, so the first and last enabled ones get the rounded ends.
  const actions: HostAction[] = Object.values(useHostActions()).filter(({ isEnabled }) => isEnabled)
  if (actions.length === 0) return null

  // The icon serves as the key, so two enabled actions must not share one.
  return (
    <VStack>
      {actions.map((action, index) => (
        <HostInfoActionItem
          key={action.icon}
          action={action}
          hideSheet={hideSheet}
          isTop={index === 0}
          isBottom={index === actions.length - 1}
        />
      ))}
    </VStack>
  )
}

type HostInfoActionItemProps = HidesSheet & { action: HostAction; isTop: boolean; isBottom: boolean }

function HostInfoActionItem({ action, hideSheet, isTop, isBottom }: HostInfoActionItemProps) {
  const handlePress = async () => {
    // Waiting is what keeps the order. If closing fails, the action doesn't run.
    await hideSheet()
    action.onPress()
  }

  return (
    <TableViewItem
      isTop={isTop}
      isBottom={isBottom}
      backgroundColor={COLORS.gray[100]}
      leftElement={
        <View style={styles.icon}>
          <Icon name={action.icon} color={COLORS.primary[500]} />
        </View>
      }
      text={action.text}
      rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} color={COLORS.blacks[100]} />}
      onPress={() => void handlePress()}
    />
  )
}

const styles = createStyles({
  icon: { padding: SPACES[6], borderRadius: RADIUS_PX.lg, backgroundColor: COLORS.primary[50] },
})
