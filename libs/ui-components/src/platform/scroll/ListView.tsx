import type { ReactNode } from 'react'
import { FlatList } from 'react-native'
import Animated from 'react-native-reanimated'

import type { ListViewProps } from './listViewTypes'

/** React Native's virtualised list, whose `onScroll` may run on the UI thread. */
// Made animatable as a whole: the ready-made one wraps every single row in an animated view.
// Its type forgets what kind of items the list holds.
export const ListView = Animated.createAnimatedComponent(FlatList) as <Item>(
  props: ListViewProps<Item>,
) => ReactNode
