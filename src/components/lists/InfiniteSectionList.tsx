import type { Ref } from 'react'

import { InfiniteList, type InfiniteListProps } from '@ui/lists/InfiniteList'
import { Section, type SectionProps } from '@ui/lists/Section'
import type { ListViewHandle } from '@ui/platform/scroll/listViewTypes'

export interface ListSection<Item> extends SectionProps<Item> {
  key: string
}

interface InfiniteSectionListProps<Item> extends Omit<
  InfiniteListProps<ListSection<Item>>,
  'data' | 'renderItem' | 'keyExtractor'
> {
  /** Of all loaded pages; nothing before the first. */
  sections?: readonly ListSection<Item>[]
  ref?: Ref<ListViewHandle>
}

/** A paged list whose rows are titled rows of cards that scroll sideways. */
export function InfiniteSectionList<Item>({ sections, ...list }: InfiniteSectionListProps<Item>) {
  return (
    <InfiniteList
      {...list}
      data={sections}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { key: _key, ...section } }) => <Section {...section} />}
    />
  )
}
