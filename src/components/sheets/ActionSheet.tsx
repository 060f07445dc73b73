import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import SheetContainer, { type ActionSheetProps as SheetContainerProps } from 'react-native-actions-sheet'

import { FaultBoundary } from '@/components/states/FaultBoundary'
import { LoadFailed } from '@/components/states/LoadFailed'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { focusStart } from '@ui/platform/focusStart'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'
import { useToastFloor } from '@ui/toast/toastFloor'
import { ToastWindow } from '@ui/toast/ToastWindow'

import { closeSheet } from './closeSheet'
import { LeaveSheetContext } from './leaveSheet'

interface ActionSheetProps extends Omit<SheetContainerProps, 'id'> {
  /** The `sheetId` that the sheet's view receives. */
  id: string
  /** Nothing but an answer closes the sheet: no swipe, no tap outside, no back button. */
  mustAnswer?: boolean
  /** A cross in the corner, for a sheet that has neither a `ScreenHeader` nor a button to leave by. */
  withCross?: boolean
}

/** While a sheet rises, what lies behind it still gets the second tap of a quick double tap. */
const RISING_MS = 500

/** The library keeps its own name for this way of closing to itself. */
const TAP_OUTSIDE = 2

/** Screen readers pass over the backdrop: it has no name, and every sheet has a way out of its own. */
const UNREACHABLE = { accessible: false, 'aria-hidden': true }

/** The frame of every bottom sheet. */
export function ActionSheet({
  id,
  mustAnswer = false,
  withCross = false,
  children,
  ...props
}: ActionSheetProps) {
  const openedAt = useRef(Infinity)
  const [isClosing, setClosing] = useState(false)
  const mayLeave = !mustAnswer && props.closeOnTouchBackdrop !== false
  const leave = mayLeave ? () => void closeSheet(id) : undefined

  const handleOpen = () => {
    openedAt.current = Date.now()
    errorReporting.addBreadcrumb({ category: 'action-sheet', message: `Action sheet opened ${id}` })
  }
  const mayClose = (way: number) => way !== TAP_OUTSIDE || Date.now() - openedAt.current > RISING_MS

  return (
    <SheetContainer
      gestureEnabled={mayLeave}
      closeOnTouchBackdrop={mayLeave}
      closeOnPressBack={!mustAnswer}
      headerAlwaysVisible
      CustomHeaderComponent={<SheetTop onCross={withCross ? leave : undefined} hasGrip={mayLeave} />}
      {...props}
      id={id}
      onOpen={handleOpen}
      onRequestClose={mayClose}
      backdropProps={UNREACHABLE}
      onBeforeClose={() => setClosing(true)}
      // A toast that comes as the sheet goes is for the page.
      ExtraOverlayComponent={isClosing ? undefined : <ToastWindow />}
    >
      <LeaveSheetContext value={leave}>
        <FaultBoundary renderFault={onRetry => <LoadFailed onRetry={onRetry} />}>{children}</FaultBoundary>
      </LeaveSheetContext>
    </SheetContainer>
  )
}

interface SheetTopProps {
  hasGrip: boolean
  onCross?: () => void
}

/** Lies over the sheet's upper padding. */
function SheetTop({ hasGrip, onCross }: SheetTopProps) {
  const { t } = useTranslation()
  const toastFloor = useToastFloor()
  useEffect(() => focusStart(), [])

  return (
    <View ref={toastFloor} style={[styles.top, onCross && styles.crossRow]}>
      {hasGrip && <View style={styles.grip} />}
      {onCross && (
        <Pressable aria-label={t('Close')} onPress={onCross} style={styles.cross}>
          <Icon name={PlavernIcon.CrossOutline_20} color={COLORS.gray[600]} />
        </Pressable>
      )}
    </View>
  )
}

const GRIP_WIDTH = 36
const GRIP_HEIGHT = 5

const styles = createStyles({
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  grip: {
    width: GRIP_WIDTH,
    height: GRIP_HEIGHT,
    marginTop: SPACES[6],
    borderRadius: RADIUS_PX.full,
    backgroundColor: COLORS.gray[300],
    pointerEvents: 'none',
  },
  // A long title below must not run into the cross.
  crossRow: { position: 'relative', height: SPACES[28] },
  cross: { position: 'absolute', top: SPACES[10], right: SPACES[16], padding: SPACES[4] },
})
