import { useState } from 'react'

import { useCheckout } from '@/checkout/core/useCheckout'

import { getAgeRestrictionsForCheckoutState } from './getAgeRestrictionsForCheckoutState'

export const useCheckoutAgeRestrictions = () => {
  const entity = useCheckout(({ cart }) => cart.entity)
  const autoBookEntity = useCheckout(({ cart }) => cart.autoBookEntity)
  const [now] = useState(() => new Date())

  return getAgeRestrictionsForCheckoutState({ entity, autoBookEntity }, now)
}
