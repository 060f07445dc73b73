/*
 * Renders the day strip and the month choice, presses what they show and compares the reported
 * days, while the paged list of days is also driven alone as a hook. Every test gets a fresh query
 * client, since the days are cached there without end. First days of weeks follow dayjs's global
 * locale, Sunday for English.
 */
import 'dayjs/locale/de'

import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import dayjs from 'dayjs'
import i18next from 'i18next'
import type { ReactNode } from 'react'

import { DateMonthSelect } from './DateMonthSelect'
import { DateSelect } from './DateSelect'
import { useDays } from './useDays'

let client: QueryClient
beforeEach(() => {
  client = new QueryClient()
})
afterEach(() => client.clear())

/**
 * Dayjs goes first: the change in i18next renders the strip again, and days made then take their
 * week start from dayjs and are cached under the new language.
 */
const changeLanguage = async (language: string) => {
  dayjs.locale(language)
  await i18next.changeLanguage(language)
}

const show = (strip: ReactNode) => {
  const view = render(<QueryClientProvider client={client}>{strip}</QueryClientProvider>)
  // Until a layout arrives the strip has no width and shows its skeleton. A width of 350 makes
  // cells of 50.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 350 } } })
  return view
}
it('lets only the days between the bounds be chosen', () => {
  const handleSelect = jest.fn()
  show(
    <DateSelect
      minDate={dayjs('2025-03-12T15:30')}
      maxDate={dayjs('2025-03-14T08:00')}
      isDateDisabled={day => day.date() === 13}
      onSelect={handleSelect}
    />,
  )
  // Both bounds lie in the week of 9 to 15 March, so seven days are pressed. The hours of the
  // bounds don't count: the 12th and the 14th stay open, and the 13th is refused by the callback.
  for (const day of screen.getAllByRole('radio')) fireEvent.press(day)
  expect(handleSelect.mock.calls.map(([day]) => day.format('YYYY-MM-DD HH:mm'))).toEqual([
    '2025-03-12 00:00',
    '2025-03-14 00:00',
  ])
})

it('grows by whole weeks at both ends, up to the bounds', async () => {
  const bounds = {
    minDate: dayjs('2025-02-12'),
    maxDate: dayjs('2025-04-30'),
    selectedDate: dayjs('2025-03-19'),
  }
  const { result } = renderHook(() => useDays(bounds), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  })
  expect(result.current.days).toHaveLength(35)
  // The first page is the week of 16 March with two more on each side. Going back adds two weeks,
  // then only the one of 9 February, where the lower bound lies. Going on adds two and two, up to
  // 3 May, and the last call finds no further page.
  const growth = [
    ['loadPrevious', 7],
    ['loadPrevious', 8],
    ['loadNext', 10],
    ['loadNext', 12],
    ['loadNext', 12],
  ] as const
  for (const [edge, weeks] of growth) {
    act(() => result.current[edge]())
    // A load asked for during another is ignored, so each has to arrive before the next.
    await waitFor(() => expect(result.current.days).toHaveLength(weeks * 7))
  }
  expect(result.current.days).toEqual(
    Array.from({ length: 12 * 7 }, (_, index) => dayjs('2025-02-09').add(index, 'day').valueOf()),
  )
})

it('begins the weeks anew after a change of language', async () => {
  show(<DateSelect selectedDate={dayjs('2025-03-19')} />)
  expect(screen.getAllByRole('radio')[0]).toHaveTextContent('SUN16')

  await act(() => changeLanguage('de'))
  expect(screen.getAllByRole('radio')[0]).toHaveTextContent('MO.17')
  await act(() => changeLanguage('en'))
})

describe('another month', () => {
  const startDate = dayjs('2025-03-12T15:30')
  const may = dayjs('2025-05-21')

  it.each([
    ['moves the day to the first of the month', 'Jun 2025', may, '2025-06-01T00:00'],
    ['moves the day to the first moment on offer', 'Mar 2025', may, '2025-03-12T15:30'],
    ['leaves a day of the same month alone', 'May 2025', may, undefined],
    ['chooses no day by itself', 'May 2025', undefined, undefined],
  ])('%s', (_, month, value, reported) => {
    const handleChange = jest.fn()
    show(<DateMonthSelect startDate={startDate} value={value} onChange={handleChange} />)
    fireEvent.press(screen.getByText(month))
    // A row without an expected day demands that the handler is not called at all.
    expect(handleChange.mock.calls.map(([day]) => day.format('YYYY-MM-DDTHH:mm'))).toEqual(
      reported ? [reported] : [],
    )
  })

  it('comes by itself when the shown one ends', () => {
    const showAt = (now: dayjs.Dayjs) => (
      <QueryClientProvider client={client}>
        <DateMonthSelect startDate={now} value={now} onChange={jest.fn()} />
      </QueryClientProvider>
    )
    // Rendering again keeps the component mounted, so the month it shows has to follow the new
    // dates.
    const { rerender } = render(showAt(dayjs('2025-03-31T23:59')))
    rerender(showAt(dayjs('2025-04-01T00:01')))
    expect(screen.getByRole('radio', { checked: true, name: 'Apr 2025' })).toBeTruthy()
  })

  it('takes the day away where it is told to', () => {
    const handleChange = jest.fn()
    show(<DateMonthSelect startDate={startDate} value={may} onChange={handleChange} clearDateOnMonthChange />)
    // The first call comes from mounting, before any press.
    expect(handleChange.mock.calls).toEqual([[undefined]])
    fireEvent.press(screen.getByText('Jun 2025'))
    expect(handleChange.mock.calls).toEqual([[undefined], [undefined]])
  })
})
