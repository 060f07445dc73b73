import { InputControl, type InputControlProps } from '@ui/inputs/InputControl'

import { OptionTabs, type OptionTabsProps } from './OptionTabs'
import type { SelectKey } from './selection'

export interface OptionTabsInputProps<Value extends SelectKey> extends Omit<InputControlProps, 'children'> {
  value?: Value
  onChange: (value: Value) => void
  nativeInputProps: Pick<OptionTabsProps<Value>, 'options'> & Partial<OptionTabsProps<Value>>
}

export function OptionTabsInput<Value extends SelectKey>({
  value,
  onChange,
  nativeInputProps,
  ...control
}: OptionTabsInputProps<Value>) {
  return (
    <InputControl {...control}>
      <OptionTabs selectedOptionValue={value} onPress={onChange} {...nativeInputProps} />
    </InputControl>
  )
}
