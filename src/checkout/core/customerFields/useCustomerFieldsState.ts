import { useEffect } from 'react'
import { useForm, type UseFormReturn } from 'react-hook-form'

import { getAskAtCheckoutCustomerFields } from '@/api/operations/hosts'
import { QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { CustomerField } from '@/api/records/hosts'
import {
  type CustomerFieldValues,
  getCustomerFieldDefaults,
} from '@/bookings/customerFields/customerFieldValues'
import { type RequiredRead, toRequiredRead } from '@/checkout/core/requiredRead'
import { useHostContext } from '@/host/context/HostContext'

export type CustomerFieldsState = {
  fields?: CustomerField[]
  fieldsRead: RequiredRead
  formProps: UseFormReturn<CustomerFieldValues>
  /** The form's `isValid`, read where the form is made: the form itself stays the same object when it changes. */
  isFormValid: boolean
}

type CustomerFieldsArgs = { forMemberId?: number; sessionId?: number; membershipId?: number }

/** What the host asks its customers, with the form that takes the answers: each account has its own. */
export const useCustomerFieldsState = (args: CustomerFieldsArgs): CustomerFieldsState => {
  const { hostId } = useHostContext()
  const query = { hostId, ...args, preserveDateOfBirth: true }
  const fieldsQuery = usePlavernQuery(
    [QUERY_HOST_ASK_AT_CHECKOUT_CUSTOMER_FIELDS, query],
    getAskAtCheckoutCustomerFields(query),
    { staleTime: STALE_TIME_5MIN },
  )
  const fields = fieldsQuery.data?.fields
  const fieldIds = fields?.map(({ id }) => id).join()
  const form = useForm<CustomerFieldValues>({ mode: 'onChange' })
  const { reset, formState } = form

  useEffect(() => {
    reset(getCustomerFieldDefaults(fields))
    // A refresh that brings the same fields must not wipe what was typed.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [args.forMemberId, fieldIds, reset])

  return { fields, fieldsRead: toRequiredRead(fieldsQuery), formProps: form, isFormValid: formState.isValid }
}
