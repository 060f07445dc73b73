import dayjs, { type PluginFunc } from 'dayjs'

// Short dates put day and month in the order of the language; the full ones (`ll`) do so by themselves.
const localPatterns: Record<string, Record<string, string>> = {
  es: { 'MMM D': 'D MMM' },
  fr: { 'MMM D': 'D MMM', 'ddd, D MMM': 'ddd D MMM' },
  it: { 'MMM D': 'D MMM', 'ddd, D MMM': 'ddd D MMM' },
  de: { 'MMM D': 'D. MMM', 'ddd, D MMM': 'ddd, D. MMM' },
}

const localDates: PluginFunc = (_, Dayjs) => {
  const format = Dayjs.prototype.format
  Dayjs.prototype.format = function formatLocally(pattern) {
    return format.call(this, (pattern && localPatterns[this.locale()]?.[pattern]) ?? pattern)
  }
}

dayjs.extend(localDates)
