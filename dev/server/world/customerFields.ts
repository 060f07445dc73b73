/*
 * Keeps the extra questions that hosts ask about their customers, and hands them out by host and
 * occasion. The three exported functions filter the same FIELDS list and pass the matches through
 * toCustomerField, so the selection flags stay inside. A host without fields gets an empty array.
 */
import { CustomerFieldDtoType } from '@/api/enumerations/generated'
import type { CustomerField } from '@/api/records/hosts'

import { HOST } from './hosts'

type HostField = CustomerField & {
  hostId: number
  isForChildren: boolean
  isAskedAtCheckout: boolean
}

/**
 * The overrides in own are spread last and win over the defaults, so a field is optional and
 * appears on neither special list until it says otherwise.
 */
const field = (
  id: number,
  hostId: number,
  type: CustomerFieldDtoType,
  label: string,
  own: Partial<HostField> = {},
): HostField => ({
  id,
  hostId,
  type,
  label,
  checkoutPageLabel: null,
  requiredForCheckout: false,
  dropdownOptions: [],
  isForChildren: false,
  isAskedAtCheckout: false,
  ...own,
})

const FIELDS = [
  field(1, HOST.HARBOUR_YOGA, CustomerFieldDtoType.Text, 'Notes', {
    checkoutPageLabel: 'Is there anything we should know?',
    isAskedAtCheckout: true,
  }),
  field(2, HOST.IRONLINE, CustomerFieldDtoType.Dropdown, 'Experience', {
    checkoutPageLabel: 'How long have you been training?',
    requiredForCheckout: true,
    isAskedAtCheckout: true,
    dropdownOptions: [
      { id: 1, value: 'Less than a year' },
      { id: 2, value: 'One to three years' },
      { id: 3, value: 'Longer' },
    ],
  }),
  field(3, HOST.KLANGWERK, CustomerFieldDtoType.DateOfBirth, 'Date of birth', {
    requiredForCheckout: true,
    isForChildren: true,
    isAskedAtCheckout: true,
  }),
  field(4, HOST.KLANGWERK, CustomerFieldDtoType.Text, 'Allergies', { isForChildren: true }),
  field(5, HOST.KLANGWERK, CustomerFieldDtoType.Boolean, 'May appear in concert pictures', {
    isForChildren: true,
  }),
  field(6, HOST.STILLWATER, CustomerFieldDtoType.Number, 'Preferred pressure, 1 to 5', {
    isAskedAtCheckout: true,
  }),
]

/**
 * Takes the three local keys out and returns the rest as a new object; dropdownOptions is still
 * the array in FIELDS, so callers mustn't change it.
 */
const toCustomerField = ({ hostId, isForChildren, isAskedAtCheckout, ...own }: HostField): CustomerField =>
  own

export const fieldsForChildren = (hostId: number) =>
  FIELDS.filter(own => own.hostId === hostId && own.isForChildren).map(toCustomerField)

export const fieldsOf = (hostId: number) => FIELDS.filter(own => own.hostId === hostId).map(toCustomerField)

export const fieldsAskedAtCheckout = (hostId: number) =>
  FIELDS.filter(own => own.hostId === hostId && own.isAskedAtCheckout).map(toCustomerField)
