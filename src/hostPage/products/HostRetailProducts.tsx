import { useTranslation } from 'react-i18next'

import { getHostProductsCategories } from '@/api/operations/products'
import { QUERY_HOST_PRODUCT_CATEGORIES } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'
import { CollapsibleBadgedTabBar } from '@/host/tabs/CollapsibleBadgedTabBar'
import type { SceneProps } from '@ui/tabs/tabRoute'

import { HostRetailProductsList } from './HostRetailProductsList'

const ALL = 'all'

const renderScene = ({ route: { key } }: SceneProps) => (
  <HostRetailProductsList categoryId={key === ALL ? undefined : parseInt(key, 10)} />
)

/** What the host sells over the counter, by category. */
export function HostRetailProducts() {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const { data: categories = [], isLoading } = usePlavernQuery(
    [QUERY_HOST_PRODUCT_CATEGORIES, hostId],
    getHostProductsCategories({ hostId }),
    { hasNoFace: true },
  )
  const tabs = [
    { key: ALL, title: t('All') },
    ...categories.map(({ id, name }) => ({ key: String(id), title: name })),
  ]

  return <CollapsibleBadgedTabBar tabRoutes={tabs} renderScene={renderScene} isLoading={isLoading} />
}
