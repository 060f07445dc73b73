/*
 * Puts the platform's switch inside the common input frame, which takes all props that the switch
 * itself does not use.
 */
import { Switch as PlatformSwitch, type SwitchProps as PlatformSwitchProps } from 'react-native'

import { InputControl, type InputControlProps } from '@ui/inputs/InputControl'
import { getSwitchLook } from '@ui/platform/switchLook'
import { createStyles } from '@ui/styles/createStyles'

export interface SwitchProps extends Omit<InputControlProps, 'children'> {
  value?: boolean
  onValueChange?: (value: boolean) => void
  isDisabled?: boolean
  isReadOnly?: boolean
  /**
   * Spread last, so an entry here replaces what the component sets, `disabled`, `value` and
   * `style` included.
   */
  nativeInputProps?: PlatformSwitchProps
}

export function Switch({
  value,
  onValueChange,
  isDisabled = false,
  isReadOnly = false,
  nativeInputProps,
  ...control
}: SwitchProps) {
  // Read-only and disabled lock the switch alike, and the look is chosen from this one flag.
  const isLocked = isDisabled || isReadOnly

  return (
    <InputControl {...control}>
      <PlatformSwitch
        value={value ?? false}
        onValueChange={onValueChange}
        disabled={isLocked}
        accessibilityLabel={control.label || undefined}
        style={styles.switch}
        {...getSwitchLook(isLocked)}
        {...nativeInputProps}
      />
    </InputControl>
  )
}

const styles = createStyles({
  switch: { alignSelf: 'flex-start' },
})
