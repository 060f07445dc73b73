/*
 * Lists the host's products in two columns, narrowed by the given category and, where possible, by
 * the member's chosen location. The choice of locations and the category go into useProducts,
 * whose pages are flattened into one list for HostTabList. Pressing a card opens the checkout for
 * that product.
 */
import { useNavigation } from '@react-navigation/native'

import { EntityType } from '@/api/enumerations/entities'
import { mapProductResponseToProductItemProps } from '@/components/products/mapProductResponseToProductItemProps'
import { ProductCard } from '@/components/products/ProductCard'
import { useHost } from '@/host/context/useHost'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { HostTabList } from '@/host/tabs/HostTabList'
import { Screens } from '@/navigation/screens'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { useProducts } from './productReads'

export function HostRetailProductsList({ categoryId }: { categoryId?: number }) {
  const navigation = useNavigation()
  const { host, hostId } = useHost()
  const { getHostSelectedLocations } = useHostChoices()
  // One chosen location filters the products. With none or several, say 3 and 7, locationId stays
  // undefined and the list isn't narrowed by location at all, rather than by just the first of
  // them.
  const locationIds = getHostSelectedLocations(hostId)
  // The server takes a single location.
  const locationId = locationIds?.length === 1 ? locationIds[0] : undefined
  const products = useProducts({ categoryId, locationId })

  // The checkout is told the entity type along with the id, since the id alone doesn't say that it
  // belongs to a product.
  const openCheckout = (id: number) =>
    navigation.navigate(Screens.HOST_CHECKOUT, { entityType: EntityType.PRODUCT, id })

  return (
    <HostTabList
      query={products}
      items={products.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      numColumns={2}
      columnWrapperStyle={styles.row}
      renderItem={({ item: product }) => (
        <Box width="50%" paddingH={SPACES[8]}>
          <ProductCard
            {...mapProductResponseToProductItemProps({ product, onPress: () => openCheckout(product.id) })}
            currency={host?.currency}
            showBuyButton
            flexGrow={1}
          />
        </Box>
      )}
      itemSpacing={16}
      loadingSkeleton={<ProductRowSkeleton />}
    />
  )
}

/**
 * Stands for one row of two cards, with the same half widths and row style as the real list, so
 * the columns don't shift once products arrive.
 */
function ProductRowSkeleton() {
  return (
    <HStack style={styles.row}>
      <Box width="50%" paddingH={SPACES[8]}>
        <Skeleton height="118px" borderRadius={RADIUS_PX['2xl']} />
      </Box>
      <Box width="50%" paddingH={SPACES[8]}>
        <Skeleton height="118px" borderRadius={RADIUS_PX['2xl']} />
      </Box>
    </HStack>
  )
}

const styles = createStyles({ row: { paddingHorizontal: SPACES[16] } })
