/*
 * Checks how answers in a form become the texts that the server gets. Each case starts from the
 * defaults, as a real form does, and adds an answer only if somebody gave one.
 */
import { CustomerFieldDtoType } from '@/api/enumerations/generated'

import {
  type CustomerFieldValues,
  extractCustomerFieldValues,
  getCustomerFieldDefaults,
  getCustomerFieldName,
} from './customerFieldValues'

/**
 * Months count from 0, so this is 3 March. It is local time, so the expected day holds in every
 * time zone.
 */
const moment = new Date(2025, 2, 3, 14, 30)

it.each<[string, CustomerFieldDtoType, CustomerFieldValues[string], string | undefined]>([
  ['a switch that nobody touched as no', CustomerFieldDtoType.Boolean, undefined, 'false'],
  ['a text that nobody typed not at all', CustomerFieldDtoType.Text, undefined, undefined],
  ['a number of 0', CustomerFieldDtoType.Number, 0, '0'],
  ['a number typed with a comma', CustomerFieldDtoType.Number, '072,5', '072.5'],
  ['a date as its day', CustomerFieldDtoType.Date, moment, '2025-03-03'],
  ['a date of birth as its day', CustomerFieldDtoType.DateOfBirth, moment, '2025-03-03'],
])('sends %s', (_, type, answer, sent) => {
  const fields = [{ id: 5, type }]
  const values = getCustomerFieldDefaults(fields)
  // Skipped for an untouched field, which leaves the switch's default false in place.
  if (answer !== undefined) values[getCustomerFieldName(5)] = answer

  // Nothing to send means no entry at all, not an entry with an empty value.
  expect(extractCustomerFieldValues(fields, values)).toEqual(
    sent === undefined ? [] : [{ id: 5, value: sent }],
  )
})

it('sends a moment with its zone', () => {
  const fields = [{ id: 5, type: CustomerFieldDtoType.DateTime }]
  const [answer] = extractCustomerFieldValues(fields, { [getCustomerFieldName(5)]: moment })
  // The offset depends on where the test runs, so only its shape is checked.
  expect(answer?.value).toMatch(/^2025-03-03T14:30:00[+-]\d\d:\d\d$/)
})
