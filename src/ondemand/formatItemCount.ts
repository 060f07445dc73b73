/*
 * Phrases the number of items in a course, and wraps that phrase in a second one when there are
 * chapters.
 */
import type { TFunction } from 'i18next'

/** How much a course holds. */
export const formatItemCount = (t: TFunction, totalCount: number, chapterCount = 0) => {
  // i18next picks the plural form by `count`, so items and chapters are each worded by their own
  // number.
  const items = t('{{totalCount}} items', { totalCount, count: totalCount })
  return chapterCount > 0 ? t('{{items}} in {{count}} chapters', { items, count: chapterCount }) : items
}
