import { memo, type ReactElement } from 'react'
import { View } from 'react-native'

import { SectionHeader } from '@ui/cards/SectionHeader'
import type { BoxProps } from '@ui/primitives/Box'

import { FlatList, type FlatListProps } from './FlatList'

export interface SectionProps<Item> extends FlatListProps<Item> {
  title?: string
  /** Shows only together with `linkOnPress`. */
  linkText?: string
  linkOnPress?: () => void
  headerMarginLeft?: BoxProps['marginLeft']
  headerMarginRight?: BoxProps['marginRight']
}

function SectionFn<Item>({
  title,
  linkText,
  linkOnPress,
  headerMarginLeft,
  headerMarginRight,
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
      <FlatList horizontal {...list} />
    </View>
  )
}

/** A titled row of cards that scrolls sideways. */
// Wrapping a component forgets that its items have a type.
export const Section = memo(SectionFn) as <Item>(props: SectionProps<Item>) => ReactElement
