/*
 * Wraps the bare scroll view, adding a pull-to-refresh spinner and drag and momentum events. The
 * refresh control is never rendered itself: its props are handed to `PullToRefresh`, which lies
 * inside the scroll view before the children. Spinner and event hook find the element through one
 * shared reference.
 */
import { useRef, type ReactElement, type Ref } from 'react'
import { ScrollView as BareScrollView, StyleSheet } from 'react-native'
import type { RefreshControlProps, ScrollViewProps } from 'react-native'

import { PullToRefresh } from './PullToRefresh'
import { useScrollPhases } from './useScrollPhases'

type Props = Omit<ScrollViewProps, 'refreshControl'> & {
  refreshControl?: ReactElement<RefreshControlProps>
  ref?: Ref<BareScrollView>
}

/** React Native's scroll view for browsers lacks pull-to-refresh and the events of drag and fling. */
export function ScrollView({
  refreshControl,
  onScrollBeginDrag,
  onScrollEndDrag,
  onMomentumScrollBegin,
  onMomentumScrollEnd,
  style,
  children,
  ref,
  ...props
}: Props) {
  const scroller = useRef<BareScrollView>(null)
  useScrollPhases(scroller, {
    isHorizontal: Boolean(props.horizontal),
    onScrollBeginDrag,
    onScrollEndDrag,
    onMomentumScrollBegin,
    onMomentumScrollEnd,
  })

  // The node goes to the inner reference first, then to the caller's, which may be a function, an
  // object or missing.
  const attach = (node: BareScrollView | null) => {
    scroller.current = node
    if (typeof ref === 'function') return ref(node)
    if (ref) ref.current = node
  }

  // `scrollEventThrottle` stands before the spread props, so a caller's own value wins.
  return (
    <BareScrollView
      scrollEventThrottle={1}
      {...props}
      ref={attach}
      style={refreshControl ? [style, styles.ownPull] : style}
    >
      {refreshControl && <PullToRefresh scroller={scroller} {...refreshControl.props} />}
      {children}
    </BareScrollView>
  )
}

const styles = StyleSheet.create({
  // Otherwise the browser answers the same pull by loading the page again.
  ownPull: { overscrollBehaviorY: 'contain' } as object,
})
