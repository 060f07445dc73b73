import { useEffect } from 'react'
import { useForm } from 'react-hook-form'

import {
  type CustomerFieldValues,
  getCustomerFieldDefaults,
} from '@/bookings/customerFields/customerFieldValues'
import type { CustomerFieldsState } from '@/checkout/core/checkoutValue'
import { useAskedCustomerFields } from '@/checkout/core/useCheckoutReads'

type CustomerFieldsArgs = { forMemberId?: number; sessionId?: number; membershipId?: number }

/** What the host asks its customers, with the form that takes the answers: each account has its own. */
export const useCustomerFieldsState = (args: CustomerFieldsArgs): CustomerFieldsState => {
  const { fields, isLoading } = useAskedCustomerFields(args)
  const form = useForm<CustomerFieldValues>({ mode: 'onChange' })
  const { reset, formState } = form
  const fieldIds = fields?.map(({ id }) => id).join()

  useEffect(() => {
    reset(getCustomerFieldDefaults(fields))
    // A refresh that brings the same fields must not wipe what was typed.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [args.forMemberId, fieldIds, reset])

  return { fields, isLoading, formProps: form, isFormValid: formState.isValid }
}
