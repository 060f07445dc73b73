import type { TFunction } from 'i18next'

/** How much a course holds. */
export const formatItemCount = (t: TFunction, totalCount: number, chapterCount = 0) =>
  chapterCount > 0
    ? t('{{totalCount}} items in {{chapterCount}} chapters', { totalCount, chapterCount })
    : t('{{totalCount}} items', { totalCount })
