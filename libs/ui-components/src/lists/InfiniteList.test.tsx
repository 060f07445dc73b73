/*
 * Tests `InfiniteList` from the outside, by firing list events and rendering again with the props
 * a caller would pass next. The cases cover when the next page is requested, how a faulty item is
 * contained, when the refresh spinner shows and what appears in the loading, filled and empty
 * states. They share one `fetchNextPage` mock and a `List` wrapper with default props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ActivityIndicator, RefreshControl, Text } from 'react-native'

import { UIComponentsProvider } from '@ui/platform/UIComponentsProvider'

import { InfiniteList, type InfiniteListProps } from './InfiniteList'

type Props = InfiniteListProps<string>

const firstPage = ['a', 'b']
/**
 * Extends the first page, as the data of a caller grows once the next page has arrived.
 */
const bothPages = [...firstPage, 'c', 'd']
const fetchNextPage = jest.fn()

/**
 * `props` comes last, so a test can override any default. The header is there by default because
 * it has to show in every state of the list.
 */
const List = (props: Partial<Props>) => (
  <InfiniteList
    testID="list"
    data={firstPage}
    renderItem={({ item }) => <Text>{item}</Text>}
    fetchNextPage={fetchNextPage}
    ListHeaderComponent={<Text>header</Text>}
    {...props}
  />
)

/**
 * Reports the end without any drag, as a list may do by itself after a layout.
 */
const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached')
/**
 * The offset of 500 plus the visible 800 equals the content's 1300, so this drag starts exactly at
 * the end.
 */
const dragAtEnd = () =>
  fireEvent(screen.getByTestId('list'), 'scrollBeginDrag', {
    nativeEvent: {
      contentOffset: { x: 0, y: 500 },
      contentSize: { width: 390, height: 1300 },
      layoutMeasurement: { width: 390, height: 800 },
    },
  })

// The mock is shared, and calls left from an earlier test would falsify the counts.
beforeEach(() => fetchNextPage.mockClear())

describe('the next page', () => {
  it('is asked for once, however often the end is reached meanwhile', () => {
    render(<List />)
    // The second report arrives before any new props, so `isFetchingNextPage` cannot be what holds
    // it back.
    reachEnd()
    reachEnd()
    screen.rerender(<List isFetchingNextPage />)
    reachEnd()
    expect(fetchNextPage).toHaveBeenCalledTimes(1)

    // Longer data marks the page as loaded, which allows one more request and brings the total to
    // two.
    screen.rerender(<List data={bothPages} />)
    reachEnd()
    expect(fetchNextPage).toHaveBeenCalledTimes(2)
  })

  it('is asked for again after a failure only when the member scrolls', () => {
    render(<List />)
    reachEnd()
    // Fetching starts and stops while the data stays the same, which is how a failed request looks
    // to the list.
    screen.rerender(<List isFetchingNextPage />)
    screen.rerender(<List />)
    reachEnd()
    expect(fetchNextPage).toHaveBeenCalledTimes(1)

    // A drag by hand is what permits the retry; the report just before it did not raise the count.
    dragAtEnd()
    expect(fetchNextPage).toHaveBeenCalledTimes(2)
  })

  it.each<[string, Partial<Props>]>([
    ['the last one is loaded', { hasNextPage: false }],
    ['the screen shows a first few only', { enableInfiniteScroll: false }],
  ])('is never asked for when %s', (_, props) => {
    render(<List {...props} />)
    reachEnd()
    expect(fetchNextPage).not.toHaveBeenCalled()
  })
})

it('leaves out an item that cannot be rendered, until its record changes', () => {
  // React writes down the fault that this test makes.
  jest.spyOn(console, 'error').mockImplementation()
  const handleFault = jest.fn()
  const renderItem = ({ item }: { item: string }) => {
    if (item === 'bad') throw new Error('A bad record')
    return <Text>{item}</Text>
  }
  // Keys by index, so the row keeps key '1' when 'bad' becomes 'b'. The row is therefore not
  // remounted under a new key, and has to recover because its record changed.
  const keyExtractor = (_: string, index: number) => String(index)
  const shown = (data: string[]) => (
    <UIComponentsProvider onItemFault={handleFault}>
      <List data={data} keyExtractor={keyExtractor} renderItem={renderItem} />
    </UIComponentsProvider>
  )

  render(shown(['a', 'bad', 'c']))
  // The item after the faulty one still renders, and the fault is reported once.
  expect(screen.getByText('c')).toBeTruthy()
  expect(handleFault).toHaveBeenCalledTimes(1)

  screen.rerender(shown(['a', 'b', 'c']))
  expect(screen.getByText('b')).toBeTruthy()
})

it('shows the refresh spinner for a pull only', () => {
  const onRefresh = jest.fn()
  // A browser's list renders the spinner itself.
  const isSpinning = () =>
    screen.UNSAFE_queryByType(ActivityIndicator)?.props.animating ??
    screen.UNSAFE_getByType(RefreshControl).props.refreshing

  // Here the caller refreshes without a pull, so the spinner must stay off.
  render(<List onRefresh={onRefresh} refreshing />)
  expect(isSpinning()).toBe(false)

  screen.rerender(<List onRefresh={onRefresh} />)
  fireEvent(screen.getByTestId('list'), 'refresh')
  expect(onRefresh).toHaveBeenCalledTimes(1)
  // The same prop now follows a pull, and the spinner shows until `refreshing` is gone again.
  screen.rerender(<List onRefresh={onRefresh} refreshing />)
  expect(isSpinning()).toBe(true)

  screen.rerender(<List onRefresh={onRefresh} />)
  expect(isSpinning()).toBe(false)
})

// The last two columns are the texts that must show and those that must not. The loading row still
// has the default data, so 'a' proves that loading hides it; the empty row passes both a text and
// a card, and the text wins.
it.each<[string, Partial<Props>, string[], string[]]>([
  ['loading', { isLoading: true, loadingSkeleton: <Text>…</Text> }, ['header', '…'], ['a']],
  ['filled', {}, ['header', 'a', 'b'], ['nothing']],
  [
    'empty',
    { data: [], emptyComponentText: 'nothing', ListEmptyComponent: <Text>card</Text> },
    ['header', 'nothing'],
    ['card'],
  ],
])('a %s list shows what belongs to it', (_, props, shown, absent) => {
  render(<List {...props} />)
  // Accepts several matches, because a placeholder can be repeated and a query for a single one
  // would then throw.
  shown.forEach(text => expect(screen.getAllByText(text)).not.toHaveLength(0))
  absent.forEach(text => expect(screen.queryByText(text)).toBeNull())
})
