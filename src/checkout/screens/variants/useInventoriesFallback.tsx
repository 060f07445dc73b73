import { useCheckout } from '@/checkout/core/useCheckout'
import { LoadFailed } from '@/components/states/LoadFailed'
import { TableViewSkeleton } from '@ui/tables/TableViewSkeleton'

/** What stands in place of choices that depend on the stock, until it is known. */
export const useInventoriesFallback = () => {
  const inventories = useCheckout(({ productInventoriesData }) => productInventoriesData)

  if (inventories.isProductInventoriesFailed) {
    return <LoadFailed onRetry={inventories.refetchProductInventories} />
  }
  const isFirstLoad = inventories.isProductInventoriesFetching && inventories.productInventories.length === 0
  return isFirstLoad ? <TableViewSkeleton /> : undefined
}
