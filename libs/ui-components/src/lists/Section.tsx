import { View } from 'react-native'

import { SectionHeader } from '@ui/cards/SectionHeader'
import type { BoxProps } from '@ui/primitives/Box'

import { FlatList, type FlatListProps } from './FlatList'
import { DEFAULT_LIST_ITEM_SPACING } from './listSpacing'

export interface SectionProps<Item> extends FlatListProps<Item> {
  title?: string
  /** Shows only together with `linkOnPress`. */
  linkText?: string
  linkOnPress?: () => void
  headerMarginLeft?: BoxProps['marginLeft']
  headerMarginRight?: BoxProps['marginRight']
  /** Of every card, where they are equal: the row stops at one of them. */
  cardWidth?: number
}

/** A titled row of cards that scrolls sideways. */
export function Section<Item>({
  title,
  linkText,
  linkOnPress,
  headerMarginLeft,
  headerMarginRight,
  cardWidth,
  itemSpacing = DEFAULT_LIST_ITEM_SPACING,
  ...list
}: SectionProps<Item>) {
  return (
    <View>
      <SectionHeader
        title={title}
        linkText={linkText}
        linkOnPress={linkOnPress}
        marginLeft={headerMarginLeft}
        marginRight={headerMarginRight}
      />
      <FlatList
        horizontal
        itemSpacing={itemSpacing}
        snapToInterval={cardWidth && cardWidth + (itemSpacing ?? 0)}
        decelerationRate={cardWidth ? 'fast' : undefined}
        {...list}
      />
    </View>
  )
}
