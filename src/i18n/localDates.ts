import dayjs, { type PluginFunc } from 'dayjs'

// These put day and month in the order of the language; the full dates (`ll`) do so by themselves.
const localPatterns: Record<string, Record<string, string>> = {
  es: { 'MMM D': 'D MMM', 'dddd, D MMMM YYYY': 'dddd, D [de] MMMM [de] YYYY' },
  fr: { 'MMM D': 'D MMM', 'ddd, D MMM': 'ddd D MMM', 'dddd, D MMMM YYYY': 'dddd D MMMM YYYY' },
  it: { 'MMM D': 'D MMM', 'ddd, D MMM': 'ddd D MMM', 'dddd, D MMMM YYYY': 'dddd D MMMM YYYY' },
  de: { 'MMM D': 'D. MMM', 'ddd, D MMM': 'ddd, D. MMM', 'dddd, D MMMM YYYY': 'dddd, D. MMMM YYYY' },
}

const localDates: PluginFunc = (_, Dayjs) => {
  const format = Dayjs.prototype.format
  Dayjs.prototype.format = function formatLocally(pattern) {
    return format.call(this, (pattern && localPatterns[this.locale()]?.[pattern]) ?? pattern)
  }
}

dayjs.extend(localDates)
