import dayjs from 'dayjs'

import { API_DATE_FORMAT } from '@/api/core/dateFormats'

/** What a host offers is counted from yesterday on: in the host's zone that may still be today. */
export const getFirstCountedDay = () => dayjs().subtract(1, 'day').format(API_DATE_FORMAT)
