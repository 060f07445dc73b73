import dayjs from 'dayjs'

import { API_DATE_FORMAT, API_DATE_TIME_WITH_TIMEZONE_FORMAT } from '@/api/core/dateFormats'
import { CustomerFieldDtoType } from '@/api/enumerations/generated'
import type { CustomerField } from '@/api/records/hosts'

const CUSTOMER_FIELD_PREFIX = 'customer-field-'

/** The name of a host's field in a form. */
export const getCustomerFieldName = (id: number) => CUSTOMER_FIELD_PREFIX + id

/** By the field's name in the form. A field that nobody has touched has no value. */
export type CustomerFieldValues = Record<string, string | number | boolean | Date | undefined>

type Field = Pick<CustomerField, 'id' | 'type'>

/** A switch that stays as it is means no. */
export const getCustomerFieldDefaults = (fields: readonly Field[] = []): CustomerFieldValues =>
  Object.fromEntries(
    fields
      .filter(({ type }) => type === CustomerFieldDtoType.Boolean)
      .map(({ id }) => [getCustomerFieldName(id), false]),
  )

const toText = (value: NonNullable<CustomerFieldValues[string]>, type: CustomerFieldDtoType) => {
  if (!(value instanceof Date)) {
    return type === CustomerFieldDtoType.Number ? String(value).replace(',', '.') : String(value)
  }
  const isMoment = type === CustomerFieldDtoType.DateTime
  return dayjs(value).format(isMoment ? API_DATE_TIME_WITH_TIMEZONE_FORMAT : API_DATE_FORMAT)
}

/** What was answered, as the server takes it. */
export const extractCustomerFieldValues = (fields: readonly Field[], values: CustomerFieldValues) =>
  fields.flatMap(({ id, type }) => {
    const value = values[getCustomerFieldName(id)]
    return value == null ? [] : [{ id, value: toText(value, type) }]
  })

/** The same by the field's id. */
export const extractCustomerFieldValuesRecord = (
  fields: readonly Field[],
  values: CustomerFieldValues,
): Record<string, string> =>
  Object.fromEntries(extractCustomerFieldValues(fields, values).map(({ id, value }) => [id, value]))
