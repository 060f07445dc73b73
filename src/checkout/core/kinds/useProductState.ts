import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'

import type { CheckoutChoices } from '../cart/checkoutChoices'
import type { CheckoutState } from '../checkoutValue'
import { useProductInventories } from '../useCheckoutReads'
import { getInventoryLocations } from './getInventoryLocations'

type ProductStateArgs = {
  hostId: number
  productId?: number
  choices: CheckoutChoices
  change: (changes: Partial<CheckoutChoices>) => void
}

/** Which variant of a product, and where it's picked up: at the member's only location, unless another was chosen. */
export const useProductState = ({
  hostId,
  productId,
  choices: { productVariant, productLocation },
  change,
}: ProductStateArgs): Pick<
  CheckoutState,
  'productVariantState' | 'productInventoriesData' | 'productLocationState'
> => {
  const { getHostSelectedLocations } = useHostChoices()
  const inventories = useProductInventories(productId)
  const locations = getInventoryLocations(inventories.productInventories, productVariant?.id)
  const [onlySelectedLocation, ...otherLocations] = getHostSelectedLocations(hostId) ?? []
  const findLocation = (id?: number) => locations.find(location => location.id === id)

  return {
    productVariantState: {
      productVariant,
      setProductVariant: variant => change({ productVariant: variant }),
    },
    productInventoriesData: inventories,
    productLocationState: {
      productLocation:
        findLocation(productLocation?.id) ??
        (otherLocations.length === 0 ? findLocation(onlySelectedLocation) : undefined) ??
        null,
      setProductLocation: location => change({ productLocation: location }),
    },
  }
}
