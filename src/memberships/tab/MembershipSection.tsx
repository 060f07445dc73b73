/*
 * Lays out one page of items as a titled section, whatever the item type, because the caller's
 * `toCard` turns each item into card props. The link text depends on the page's own numbers: 3
 * loaded of 7 in total gives a link, 3 of 3 gives none.
 */
import { useTranslation } from 'react-i18next'

import type { PagedResponse } from '@/api/core/paging'
import { MembershipCard, type MembershipCardProps } from '@/components/memberships/MembershipCard'
import { Section } from '@ui/lists/Section'
import { SPACES } from '@ui/theme/spaces'

interface MembershipSectionProps<Item> {
  title: string
  /** The first page. */
  page: PagedResponse<Item>
  /**
   * The result is spread before `horizontal`, so a `horizontal` returned from here is overridden.
   */
  toCard: (item: Item) => MembershipCardProps
  onSeeAll: () => void
}

/** A titled row of cards. One card alone is as wide as the screen. */
export function MembershipSection<Item>({
  title,
  page: { payload, pagination },
  toCard,
  onSeeAll,
}: MembershipSectionProps<Item>) {
  const { t } = useTranslation()

  return (
    <Section
      title={title}
      data={payload}
      renderItem={({ item }) => <MembershipCard {...toCard(item)} horizontal={payload.length > 1} />}
      linkText={pagination.totalCount > payload.length ? t('See all') : undefined}
      linkOnPress={onSeeAll}
      headerMarginLeft={SPACES[24]}
      headerMarginRight={SPACES[24]}
      initialSpace={24}
    />
  )
}
