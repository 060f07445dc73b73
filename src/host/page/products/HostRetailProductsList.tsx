/*
 * Shows the host's products in two columns, where pressing a card opens the checkout for that
 * product. The pages from useHostProducts are flattened into one array, and toListPaging derives
 * the list's paging props from the same query. The props from useHostTabList connect the list to
 * the host's tabs.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { toListPaging } from '@/components/lists/toListPaging'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHost } from '@/host/context/useHost'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { Screens } from '@/navigation/screens'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { mapProductResponseToProductItemProps } from '@/components/products/mapProductResponseToProductItemProps'
import { ProductCard } from '@/components/products/ProductCard'
import { useHostProducts } from './useHostProducts'

/** All products of the host, or those of one category. */
export function HostRetailProductsList({ categoryId }: { categoryId?: number }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { host } = useHost()
  const { ref, ...list } = useHostTabList()
  const products = useHostProducts(categoryId)

  const openCheckout = (id: number) =>
    navigation.navigate(Screens.HOST_CHECKOUT, { entityType: EntityType.PRODUCT, id })

  // Later props win over the two spreads where both set the same one, so their order matters.
  // After a failed first load the empty slot holds the retry block, and the empty text is left
  // undefined so that a failure isn't reported as a host without products.
  return (
    <InfiniteList
      ref={ref}
      {...list}
      {...toListPaging(products)}
      data={products.data?.pages.flatMap(({ payload }) => payload)}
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
      ListHeaderComponent={CollapsibleListPaddingHeader}
      ListEmptyComponent={products.isLoadingError && <LoadFailed onRetry={() => void products.refetch()} />}
      emptyComponentText={products.isLoadingError ? undefined : t('No items to display')}
      loadingSkeleton={<ProductRowSkeleton />}
      safeAreaBottom
      extraBottomSpace={BOTTOM_SPACE}
    />
  )
}

/**
 * One row of placeholders with the same half widths and side padding as the real cards, so the
 * columns stay in place when products arrive. It can use styles, declared further down, because it
 * runs only once the module has loaded.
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

/** The chooser of locations floats over the list's end. */
const BOTTOM_SPACE = 80

/**
 * Shared by the real rows and the skeleton. It adds to the padding of the cells: the outer margin
 * is SPACES[16] plus SPACES[8], and the gap between two cards is twice SPACES[8].
 */
const styles = createStyles({ row: { paddingHorizontal: SPACES[16] } })
