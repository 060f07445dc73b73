import { useInfiniteQuery } from '@tanstack/react-query'
import dayjs, { type Dayjs } from 'dayjs'
import { useTranslation } from 'react-i18next'

import { generateDays, toLocalDay } from './generateDays'

interface DayBounds {
  minDate?: Dayjs
  maxDate?: Dayjs
  selectedDate?: Dayjs
}

type Page = Pick<Parameters<typeof generateDays>[0], 'referenceDate' | 'weekCount' | 'direction'>

/** The days of a strip: made on the device, kept in the cache, growing by weeks at both ends. */
export const useDays = ({ minDate, maxDate, selectedDate }: DayBounds) => {
  const { i18n } = useTranslation()
  const queryKey = [
    'DATE_SELECT',
    minDate && toLocalDay(minDate).format('YYYY-MM-DD'),
    maxDate && toLocalDay(maxDate).format('YYYY-MM-DD'),
    // Cached midnights and week starts hold for one zone and one language.
    i18n.language,
    new Intl.DateTimeFormat().resolvedOptions().timeZone,
  ]
  const makePage = (page: Page) => generateDays({ ...page, minDate, maxDate })
  const firstPage: Page = {
    referenceDate: selectedDate ?? minDate ?? dayjs(),
    weekCount: 3,
    direction: 'both',
  }

  const { data, fetchNextPage, fetchPreviousPage, hasNextPage, hasPreviousPage, isFetching } =
    useInfiniteQuery({
      queryKey,
      queryFn: ({ pageParam }) => makePage(pageParam),
      initialPageParam: firstPage,
      // No frame without days when the bounds change.
      initialData: () => ({ pages: [makePage(firstPage)], pageParams: [firstPage] }),
      getNextPageParam: (lastPage): Page | undefined => {
        const last = lastPage.at(-1)
        if (last === undefined || (maxDate && last >= toLocalDay(maxDate).valueOf())) return undefined
        return { referenceDate: dayjs(last).add(1, 'week'), direction: 'forward', weekCount: 2 }
      },
      getPreviousPageParam: ([first]): Page | undefined => {
        if (first === undefined || (minDate && first <= toLocalDay(minDate).valueOf())) return undefined
        return { referenceDate: dayjs(first).subtract(1, 'week'), direction: 'backward', weekCount: 2 }
      },
      networkMode: 'always',
      staleTime: 'static',
      gcTime: Infinity,
    })

  return {
    /** Changes with the bounds and with the language: other days, or other names for them. */
    stripKey: queryKey.join(),
    days: data.pages.flat(),
    loadNext: () => {
      if (hasNextPage && !isFetching) void fetchNextPage()
    },
    loadPrevious: () => {
      if (hasPreviousPage && !isFetching) void fetchPreviousPage()
    },
  }
}
