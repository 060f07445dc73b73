/*
 * Joins the choices of variant and pickup location with the stock read from the server. The hook
 * holds no state itself: both setters write to the checkout's choices through change, and the next
 * render derives the location again from those choices, the stock and the locations the member has
 * selected at this host.
 */
import { getHostProductInventories } from '@/api/operations/products'
import { QUERY_HOST_PRODUCT_INVENTORIES } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { HostLocation } from '@/api/records/hosts'
import type { ProductInventory, ProductVariant } from '@/api/records/products'
import type { ChangeChoices, CheckoutChoices } from '@/checkout/core/cart/checkoutChoices'
import { useHostContext } from '@/host/context/HostContext'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'

import { getInventoryLocations } from './getInventoryLocations'

type ProductVariantState = {
  productVariant?: ProductVariant
  setProductVariant: (variant?: ProductVariant) => void
}

type ProductInventoriesData = {
  productInventories: ProductInventory[]
  isProductInventoriesFetching: boolean
  /** Without the stock nobody knows what is sold out. */
  isProductInventoriesFailed: boolean
  refetchProductInventories: () => void
}

type ProductLocationState = {
  productLocation: HostLocation | null
  setProductLocation: (location: HostLocation | null) => void
}

export type ProductState = {
  productVariantState: ProductVariantState
  productInventoriesData: ProductInventoriesData
  productLocationState: ProductLocationState
}

type ProductStateArgs = { productId?: number; choices: CheckoutChoices; change: ChangeChoices }

/** Which variant of a product, and where it's picked up: at the member's only location, unless another was chosen. */
export const useProductState = ({
  productId = 0,
  choices: { productVariant, productLocation },
  change,
}: ProductStateArgs): ProductState => {
  const { hostId } = useHostContext()
  const { getHostSelectedLocations } = useHostChoices()
  // Without a product the id is 0 and the read is off.
  const { data, isFetching, isError, refetch } = usePlavernQuery(
    [QUERY_HOST_PRODUCT_INVENTORIES, hostId, productId],
    getHostProductInventories({ hostId, productId }),
    { enabled: productId > 0 },
  )
  const productInventories = data ?? []
  // Only locations found in the inventories for the chosen variant can be picked, so a new variant
  // can change the list and with it the location below.
  const locations = getInventoryLocations(productInventories, productVariant?.id)
  // Three steps lead to the pickup location: the chosen one if it is in the list, else the
  // member's selected location if it is the only one and in the list, else null. With 4 and 6 in
  // the list and just 4 selected, the result is 4; with both selected it is null and the member
  // has to choose.
  const [onlySelectedLocation, ...otherLocations] = getHostSelectedLocations(hostId) ?? []
  const findLocation = (id?: number) => locations.find(location => location.id === id)

  // The stock counts as failed only if there is none at all. If a later read fails, the earlier
  // stock stays in use.
  return {
    productVariantState: {
      productVariant,
      setProductVariant: variant => change({ productVariant: variant }),
    },
    productInventoriesData: {
      productInventories,
      isProductInventoriesFetching: isFetching,
      isProductInventoriesFailed: isError && !data,
      // The promise is dropped on purpose to fit the void type; the outcome shows in the fetching
      // and failed flags.
      refetchProductInventories: () => void refetch(),
    },
    productLocationState: {
      productLocation:
        findLocation(productLocation?.id) ??
        (otherLocations.length === 0 ? findLocation(onlySelectedLocation) : undefined) ??
        null,
      // Null clears the choice, after which a single selected location applies again.
      setProductLocation: location => change({ productLocation: location }),
    },
  }
}
