/*
 * Checks how `joinLists` and `addPage` merge what is read with what is loaded. Lists are written
 * as digits, newest first: `list('876543', '543')` holds the ids 8 to 3, with `'543'` as its last
 * page. `write` turns the result back into such a text and leaves undefined, the sign of a gap, as
 * it is.
 */
import { addPage, joinLists, type LongList } from './longList'

type Item = { id: number }
const getItems = (page: string): Item[] => [...page].map(digit => ({ id: Number(digit) }))
const list = (ids: string, lastPage = ids): LongList<Item, string> => ({ items: getItems(ids), lastPage })
const write = (joined?: LongList<Item, string>) =>
  joined && `${joined.items.map(({ id }) => id).join('')} after ${joined.lastPage}`

// In the last row 9 is shared, but 7, the last item read, isn't loaded while 321 remain: 6 to 4
// may be missing.
it.each([
  ['new items stand in front, and the loaded ones stay', '98', list('876543', '543'), '9876543 after 543'],
  ['a list that was read whole ends where the reading ended', '876', list('87'), '876 after 876'],
  ['what the server has removed goes', '85', list('87654', '54'), '854 after 54'],
  ['without a common item there may be a gap', '98', list('65'), undefined],
  ['so there may behind a common one that came live', '987', list('9321'), undefined],
])('%s', (_, read, loaded, joined) => {
  expect(write(joinLists(list(read), loaded))).toBe(joined)
})

it.each([
  ['76', '8765 after 65'],
  ['', '8765 after 65'],
])('keeps what came live and a read copy of "%s" lacks', (read, joined) => {
  expect(write(joinLists(list(read), list('8765', '65'), true))).toBe(joined)
})

it.each([
  ['an item has gone', '9754', true],
  ['new ones have come', '9876', false],
])('tells whether the next page may have moved forward: %s', (_, read, hasShrunk) => {
  expect(joinLists(list(read), list('876543'))?.hasShrunk).toBe(hasShrunk)
})

it('leaves unchanged items the same objects, so that they are not rendered again', () => {
  const loaded = list('76')
  expect(joinLists(list('876'), loaded)?.items[1]).toBe(loaded.items[0])
})

it('takes each item of overlapping pages once', () => {
  expect(write(addPage(list('9876'), '765', getItems))).toBe('98765 after 765')
})
