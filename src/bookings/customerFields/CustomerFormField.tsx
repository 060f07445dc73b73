/*
 * Turns one customer field of the host into the input that fits its type, registered in the
 * surrounding form under the name that `getCustomerFieldName` gives. Label and required rule are
 * worked out once and shared by the types, except that a switch has no rule and a date of birth
 * can be stricter. The three kinds of date share one picker.
 */
import dayjs from 'dayjs'

import { CustomerFieldDtoType } from '@/api/enumerations/generated'
import { DATE_FORMAT, DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import type { CustomerField } from '@/api/records/hosts'
import {
  type AgeRestriction,
  createValidateAgeRestrictionsOnDateOfBirthField,
} from '@/bookings/guests/ageRestrictions'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { DatePickerField } from '@ui/form/DatePickerField'
import { NumberInputField } from '@ui/form/NumberInputField'
import { TextInputField } from '@ui/form/TextInputField'
import { FormLabel } from '@ui/inputs/FormLabel'
import { HStack } from '@ui/primitives/Stack'
import { SelectField } from '@ui/selects/SelectField'
import { SwitchField } from '@ui/selects/SwitchField'
import { Text } from '@ui/text/Text'

import { getCustomerFieldName } from './customerFieldValues'

/**
 * Must be rendered inside a form provider, because the inputs are tied to the form by name only.
 */
interface CustomerFormFieldProps {
  field: CustomerField
  /** Counts for the date of birth. */
  ageRestrictions?: readonly AgeRestriction[]
}

/** One of the host's fields, in the form around it. */
export function CustomerFormField({ field, ageRestrictions = [] }: CustomerFormFieldProps) {
  const { t } = useHostTranslation()
  const { type, dropdownOptions } = field
  // An empty checkout label falls back to the plain one too, thanks to `||`. A field with id 5 is
  // named `customer-field-5`, the same name that the defaults and the extraction use.
  const common = { name: getCustomerFieldName(field.id), label: field.checkoutPageLabel || field.label }
  // With `value` false the rule is off and the message is never used.
  const required = { value: field.requiredForCheckout, message: t('This field is required') }

  switch (type) {
    // No required rule: a switch left alone is a valid answer and means no.
    case CustomerFieldDtoType.Boolean:
      return (
        <HStack justifyContent="space-between" alignItems="center">
          <FormLabel>{common.label}</FormLabel>
          <SwitchField name={common.name} nativeInputProps={{ accessibilityLabel: common.label }} />
        </HStack>
      )
    // Leading zeros are kept as typed, so `072` does not shrink to `72`.
    case CustomerFieldDtoType.Number:
      return (
        <NumberInputField
          {...common}
          allowLeadingZeros
          placeholder={t('Enter number')}
          invalidInputErrorMessage={t('Please enter a number')}
          rules={{ required }}
        />
      )
    case CustomerFieldDtoType.Text:
      return <TextInputField {...common} placeholder={t('Enter your answer')} rules={{ required }} />
    // The option's value is the key, the shown text and the answer in one. Without options the
    // list is empty.
    case CustomerFieldDtoType.Dropdown:
      return (
        <SelectField
          {...common}
          useFormLabel
          rules={{ required }}
          items={(dropdownOptions ?? []).map(({ value }) => ({
            key: value,
            content: color => <Text color={color}>{value}</Text>,
          }))}
        />
      )
    case CustomerFieldDtoType.Date:
    case CustomerFieldDtoType.DateTime:
      return <DateField {...common} hasTime={type === CustomerFieldDtoType.DateTime} rules={{ required }} />
    case CustomerFieldDtoType.DateOfBirth: {
      // An age can only be checked on a given date. So one restriction makes the field required
      // even where the host's `requiredForCheckout` is false; with no restrictions, the host's
      // setting decides and nothing is validated.
      const isAgeAsked = ageRestrictions.length > 0
      const validate = isAgeAsked
        ? createValidateAgeRestrictionsOnDateOfBirthField({ ageRestrictions, t })
        : undefined
      return (
        <DateField
          {...common}
          hasTime={false}
          rules={{ required: { ...required, value: required.value || isAgeAsked }, validate }}
        />
      )
    }
    // A type without a case shows nothing, and so its value stays unset.
    default:
      return null
  }
}

interface DateFieldProps extends Pick<Parameters<typeof DatePickerField>[0], 'name' | 'label' | 'rules'> {
  hasTime: boolean
}

/**
 * `hasTime` drives the picker's mode, the title and the shown format together, so a day is never
 * displayed with a time. The format is for display; the form keeps the date itself.
 */
function DateField({ hasTime, ...field }: DateFieldProps) {
  const { t } = useHostTranslation()
  const title = hasTime ? t('Select date and time') : t('Select a date')

  return (
    <DatePickerField
      {...field}
      mode={hasTime ? 'datetime' : 'date'}
      title={title}
      placeholder={title}
      confirmText={t('Confirm')}
      cancelText={t('Cancel')}
      dateFormatter={date => dayjs(date).format(hasTime ? DATE_TIME_FORMAT : DATE_FORMAT)}
    />
  )
}
