import { Component, PureComponent, startTransition, type ReactNode } from 'react'
import { RefreshControl, View } from 'react-native'
import { flushSync } from 'react-dom'
import Animated from 'react-native-reanimated'

import { renderSlot } from './renderSlot'
import type { ListViewHandle, ListViewProps, ScrollToIndexParams } from './listViewTypes'
import { RowMetrics } from './RowMetrics'
import { getRowsClass, getRowsPadding, getScrollPadding, listStyles, snapPoint, turnOver } from './rowStyles'
import { ScrollView } from './ScrollView'
import { Viewport } from './Viewport'

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView)

/** Rows stay rendered this many visible lengths before and after the visible ones. */
const MARGIN_SCREENS = 2
/** Rows come and go in groups, so that not every one of them renders the list again. */
const ROW_GROUP = 4
const GLIDE_REST_MS = 150

interface ListState<Item> {
  data: readonly Item[]
  keys: readonly string[]
  /** The rendered rows, both ends included. */
  first: number
  last: number
}

// Without a browser (in unit tests) nothing can be measured, and every row is rendered.
const canMeasure = typeof ResizeObserver !== 'undefined'

/** A virtualised list that renders the rows in and near the visible part, each of them once. */
export class ListView<Item>
  extends Component<ListViewProps<Item>, ListState<Item>>
  implements ListViewHandle
{
  private readonly metrics = new RowMetrics()
  private readonly viewport = new Viewport(Boolean(this.props.horizontal), Boolean(this.props.inverted))
  private observer: ResizeObserver | undefined
  /** What the page shows: while React renders in steps, `state` is ahead of it. */
  private shown: ListState<Item>
  private margin = 0
  private marginTimer: ReturnType<typeof setTimeout> | undefined
  /** A scroll asked for by the program is on its way. */
  private isGliding = false
  private glideTimer: ReturnType<typeof setTimeout> | undefined
  /** Content lengths at which an edge was reported, so that it is reported once for each. */
  private readonly reported = { start: 0, end: 0 }

  constructor(props: ListViewProps<Item>) {
    super(props)
    const { data, initialScrollIndex = 0, initialNumToRender = 10 } = props
    const keys = getRowKeys(props)
    const first = Math.max(0, Math.min(initialScrollIndex, keys.length - 1))
    this.state = { data, keys, first, last: canMeasure ? first + initialNumToRender - 1 : Infinity }
    this.shown = this.state
  }

  static getDerivedStateFromProps<Item>(props: ListViewProps<Item>, state: ListState<Item>) {
    if (props.data === state.data) return null
    const keys = getRowKeys(props)
    // Rows put in front move the rendered ones along instead of replacing them.
    const inFront = props.maintainVisibleContentPosition ? Math.max(0, keys.indexOf(state.keys[0] ?? '')) : 0
    return { data: props.data, keys, first: state.first + inFront, last: state.last + inFront }
  }

  componentDidMount() {
    const { elements } = this.viewport
    if (!elements) return
    elements[0]?.addEventListener('scroll', this.handleScroll, { passive: true })
    this.observer = new ResizeObserver(this.handleResize)
    for (const element of elements) this.observer.observe(element)
    this.measureRows()

    const { initialScrollIndex } = this.props
    // The first picture shows what can be seen; the rows around it follow.
    if (initialScrollIndex) this.scrollToIndex({ index: initialScrollIndex, animated: false })
    else this.renderWindow()
    this.marginTimer = setTimeout(() => {
      this.margin = MARGIN_SCREENS
      startTransition(() => this.renderWindow())
    })
  }

  componentWillUnmount() {
    this.viewport.elements?.[0]?.removeEventListener('scroll', this.handleScroll)
    this.observer?.disconnect()
    clearTimeout(this.marginTimer)
    clearTimeout(this.glideTimer)
  }

  /** Notes where the first visible row lies before rows are rendered or dropped around it. */
  getSnapshotBeforeUpdate(_: ListViewProps<Item>, previous: ListState<Item>) {
    const { maintainVisibleContentPosition: held } = this.props
    const { offset } = this.viewport
    // Who is at the beginning goes on seeing it, also when the header grows.
    const isReading = held && offset > (held.autoscrollToTopThreshold ?? -1)
    const isHeld = (previous.data === this.state.data && offset > 0) || isReading
    // A correction would end a scroll that is under way.
    return isHeld && !this.isGliding ? this.viewport.findAnchor() : null
  }

  componentDidUpdate(
    _: ListViewProps<Item>,
    previous: ListState<Item>,
    anchor: ReturnType<Viewport['findAnchor']>,
  ) {
    this.shown = this.state
    if (anchor) this.viewport.restore(anchor)
    this.measureRows()
    if (previous.data !== this.state.data) this.renderWindow()
  }

  scrollToOffset = ({ offset, animated = true }: { offset: number; animated?: boolean }) => {
    if (animated) this.glide()
    this.viewport.scrollTo(offset, animated)
  }

  scrollToIndex = (params: ScrollToIndexParams) => {
    if (params.animated !== false) return this.scrollToOffset({ offset: this.offsetOfIndex(params) })
    // Rendering the rows around the place shows where exactly it lies. This waits until React, which may
    // be calling, is done, and still comes before the next picture.
    queueMicrotask(() => {
      flushSync(() => this.forceUpdate())
      this.viewport.scrollTo(this.offsetOfIndex(params), false)
      flushSync(() => this.renderWindow())
      this.viewport.scrollTo(this.offsetOfIndex(params), false)
    })
  }

  private offsetOfIndex({ index, viewOffset = 0, viewPosition = 0 }: ScrollToIndexParams) {
    const { data, getItemLayout, numColumns = 1 } = this.props
    const row = Math.floor(index / numColumns)
    const start = getItemLayout?.(data, index).offset ?? this.viewport.rowsStart + this.metrics.offsetOf(row)
    const length = this.metrics.offsetOf(row + 1) - this.metrics.offsetOf(row)
    return Math.max(0, start - viewPosition * (this.viewport.visibleLength - length)) - viewOffset
  }

  private glide() {
    this.isGliding = true
    clearTimeout(this.glideTimer)
    this.glideTimer = setTimeout(() => {
      this.isGliding = false
    }, GLIDE_REST_MS)
  }

  private handleScroll = () => {
    if (this.isGliding) this.glide()
    const { first, last } = this.getWindow(0)
    const isBlank = first < this.shown.first || last > this.shown.last
    if (isBlank) flushSync(() => this.setState(this.getWindow(this.margin)))
    else startTransition(() => this.renderWindow())
    this.reportEdges()
  }

  private handleResize = () => {
    // A row above the visible part that changes its length must not move what is being read.
    const row = this.metrics.rowAt(this.viewport.offset - this.viewport.rowsStart)
    const before = this.metrics.offsetOf(row)
    this.measureRows()
    this.viewport.scrollBy(this.metrics.offsetOf(row) - before)
    this.renderWindow()
    this.reportEdges()
  }

  private measureRows() {
    if (this.viewport.visibleLength) this.metrics.measure(this.shown.first, this.viewport.rowLengths)
  }

  private renderWindow() {
    if (!this.viewport.visibleLength) return
    const { first, last } = this.getWindow(this.margin)
    if (first !== this.state.first || last !== this.state.last) this.setState({ first, last })
  }

  private getWindow(margin: number) {
    const { visibleLength } = this.viewport
    const offset = this.viewport.offset - this.viewport.rowsStart
    const first = this.metrics.rowAt(offset - margin * visibleLength)
    const last = this.metrics.rowAt(offset + (1 + margin) * visibleLength)
    if (margin === 0) return { first, last }
    return {
      first: Math.floor(first / ROW_GROUP) * ROW_GROUP,
      last: Math.ceil((last + 1) / ROW_GROUP) * ROW_GROUP - 1,
    }
  }

  private reportEdges() {
    const { offset, visibleLength, contentLength } = this.viewport
    const {
      onStartReached,
      onStartReachedThreshold = 2,
      onEndReached,
      onEndReachedThreshold = 2,
    } = this.props
    const { keys, first, last } = this.shown
    if (!visibleLength) return

    const report = (edge: 'start' | 'end', isNear: boolean, isRendered: boolean, onReached?: () => void) => {
      if (!isNear) this.reported[edge] = 0
      else if (isRendered && this.reported[edge] !== contentLength) {
        this.reported[edge] = contentLength
        onReached?.()
      }
    }
    const left = contentLength - visibleLength - offset
    report('start', offset <= onStartReachedThreshold * visibleLength, first === 0, onStartReached)
    report('end', left <= onEndReachedThreshold * visibleLength, last >= keys.length - 1, onEndReached)
  }

  render() {
    const {
      data,
      renderItem,
      keyExtractor,
      ItemSeparatorComponent,
      ListHeaderComponent,
      ListFooterComponent,
      numColumns = 1,
      columnWrapperStyle,
      inverted,
      getItemLayout,
      snapToOffsets,
      snapToInterval,
      pagingEnabled,
      onRefresh,
      refreshing = false,
      progressViewOffset,
      style,
      contentContainerStyle,
      ref: _ref,
      ...scrollProps
    } = this.props
    const { keys, first } = this.state
    const last = Math.min(this.state.last, keys.length - 1)
    const direction = scrollProps.horizontal ? 'horizontal' : inverted ? 'inverted' : 'vertical'
    const rowsClass = getRowsClass(direction)
    const isSnapping = Boolean(snapToOffsets || snapToInterval || pagingEnabled)
    const separator = renderSlot(ItemSeparatorComponent)

    this.metrics.setRows(keys, getItemPitch(this.props))
    const before = this.metrics.offsetOf(Math.min(first, keys.length))
    const after = this.metrics.total - this.metrics.offsetOf(last + 1)

    const renderCell = (index: number) => {
      const item = data[index]
      if (item === undefined) return null
      return (
        <ListItem
          key={keyExtractor(item, index)}
          item={item}
          index={index}
          renderItem={renderItem as ListItemProps['renderItem']}
        />
      )
    }
    const renderRow = (row: number) => {
      const isSnapPoint = snapToOffsets ? snapToOffsets.includes(this.metrics.offsetOf(row)) : isSnapping
      return (
        <div key={keys[row]} className={rowsClass} style={isSnapPoint ? snapPoint : undefined}>
          {numColumns === 1 ? (
            renderCell(row)
          ) : (
            <View style={[listStyles.columns, columnWrapperStyle]}>
              {range(row * numColumns, (row + 1) * numColumns - 1).map(renderCell)}
            </View>
          )}
          {row < keys.length - 1 && separator}
        </div>
      )
    }

    return (
      <AnimatedScrollView
        {...scrollProps}
        ref={this.viewport.attachScroller as never}
        style={[
          listStyles.scroller,
          inverted && listStyles.inverted,
          isSnapping && (direction === 'horizontal' ? listStyles.snapX : listStyles.snapY),
          snapToInterval ? getScrollPadding(contentContainerStyle) : undefined,
          style,
        ]}
        contentContainerStyle={inverted ? turnOver(contentContainerStyle) : contentContainerStyle}
        refreshControl={
          onRefresh && (
            <RefreshControl
              refreshing={refreshing}
              onRefresh={onRefresh}
              progressViewOffset={progressViewOffset}
            />
          )
        }
      >
        {renderSlot(ListHeaderComponent)}
        <div
          ref={this.viewport.attachRows}
          className={rowsClass}
          style={getRowsPadding(direction, before, after)}
        >
          {range(first, last).map(renderRow)}
        </div>
        {renderSlot(ListFooterComponent)}
      </AnimatedScrollView>
    )
  }
}

interface ListItemProps {
  item: unknown
  index: number
  renderItem: (info: { item: unknown; index: number }) => ReactNode
}

/** Rendered again for another item only: the list, a class too, remembers none of its elements. */
class ListItem extends PureComponent<ListItemProps> {
  render() {
    const { item, index, renderItem } = this.props
    return renderItem({ item, index })
  }
}

const range = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, position) => first + position)

/** A row goes by the key of its first item. */
const getRowKeys = <Item,>({ data, keyExtractor, numColumns = 1 }: ListViewProps<Item>) => {
  const keys: string[] = []
  for (let index = 0; index < data.length; index += numColumns) {
    keys.push(keyExtractor(data[index] as Item, index))
  }
  return keys
}

/** The distance from one item's start to the next one's, where the list knows its layout. */
const getItemPitch = <Item,>({ data, getItemLayout }: ListViewProps<Item>) => {
  if (!getItemLayout || data.length === 0) return undefined
  const { length, offset } = getItemLayout(data, 0)
  return data.length > 1 ? getItemLayout(data, 1).offset - offset : length
}
