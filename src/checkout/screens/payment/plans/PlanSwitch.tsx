/*
 * Puts a labelled switch on top of a panel that opens while the switch is on. The parent holds the
 * state: isOn comes in, onChange asks for a new value, and the panel follows isOn alone.
 * PaymentPlanSection and TuitionSection both build on it.
 */
import type { ReactNode } from 'react'

import { Box } from '@ui/primitives/Box'
import { ExpandingView } from '@ui/primitives/ExpandingView'
import { VStack } from '@ui/primitives/Stack'
import { Switch } from '@ui/selects/Switch'
import { RowSeparator } from '@ui/tables/RowSeparator'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface PlanSwitchProps {
  text: string
  /**
   * Second line under the label; PaymentPlanSection leaves it out once the switch is on.
   */
  description?: string
  isOn: boolean
  isDisabled?: boolean
  onChange: (isOn: boolean) => void
  /** What is paid when, once it is on. */
  children: ReactNode
}

/** Spreads the payment over time. */
export function PlanSwitch({ text, description, isOn, isDisabled, onChange, children }: PlanSwitchProps) {
  // The children are mounted only while isOn is true, so what they hold or read starts afresh at
  // each opening. The switch gets the row's text as its accessibility label, because it has none
  // of its own.
  return (
    <VStack borderRadius={RADIUS_PX.xl} backgroundColor={COLORS.gray[100]} overflow="hidden">
      <TableViewItem
        textVariant="callout"
        backgroundColor={COLORS.gray[100]}
        text={text}
        descriptionText={description}
        rightElement={
          <Switch
            value={isOn}
            isDisabled={isDisabled}
            onValueChange={onChange}
            nativeInputProps={{ accessibilityLabel: text }}
          />
        }
      />
      <ExpandingView visible={isOn} duration={100}>
        {isOn && (
          <>
            <RowSeparator />
            <Box padding={SPACES[16]}>{children}</Box>
          </>
        )}
      </ExpandingView>
    </VStack>
  )
}
