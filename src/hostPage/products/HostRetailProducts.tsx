/*
 * Builds one tab for all products and one for each category, and lets HostRetailProductsList fill
 * the open one. The tab key carries the category: its id is written as a string here and parsed
 * back in renderScene.
 */
import { useTranslation } from 'react-i18next'

import { CollapsibleBadgedTabBar } from '@/host/tabs/CollapsibleBadgedTabBar'
import type { SceneProps } from '@ui/tabs/tabRoute'

import { HostRetailProductsList } from './HostRetailProductsList'
import { useProductCategories } from './productReads'

const ALL = 'all'

/**
 * Key "12" becomes category 12, while "all" becomes undefined, which leaves the category filter
 * out.
 */
const renderScene = ({ route: { key } }: SceneProps) => (
  <HostRetailProductsList categoryId={key === ALL ? undefined : parseInt(key, 10)} />
)

/** What the host sells over the counter, by category. */
export function HostRetailProducts() {
  const { t } = useTranslation()
  const { data: categories = [], isLoading } = useProductCategories()
  const tabs = [
    { key: ALL, title: t('All') },
    ...categories.map(({ id, name }) => ({ key: String(id), title: name })),
  ]

  return <CollapsibleBadgedTabBar tabRoutes={tabs} renderScene={renderScene} isLoading={isLoading} />
}
