import type { PagedListProps } from '@/components/lists/PagedList'
import { Section, type SectionProps } from '@ui/lists/Section'

import { HostTabList } from './HostTabList'

export interface ListSection<Item> extends SectionProps<Item> {
  key: string
}

interface InfiniteSectionListProps<Item> extends Omit<
  PagedListProps<ListSection<Item>>,
  'items' | 'renderItem' | 'keyExtractor'
> {
  /** Of all loaded pages; nothing before the first. */
  sections?: readonly ListSection<Item>[]
}

/** A host's tab whose rows are titled rows of cards that scroll sideways. */
export function InfiniteSectionList<Item>({ sections, ...list }: InfiniteSectionListProps<Item>) {
  return (
    <HostTabList
      {...list}
      items={sections}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { key: _key, ...section } }) => <Section {...section} />}
    />
  )
}
