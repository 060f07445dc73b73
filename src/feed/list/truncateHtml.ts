import { DomUtils } from 'htmlparser2'

import { parseMarkup } from '@/components/html/parseMarkup'

/** The beginning of a text with markup, as plain text. */
export const truncateHtml = (html: string | null | undefined, limit: number) => {
  const text = DomUtils.innerText(parseMarkup(html?.trim() ?? ''))
  return text.length > limit ? `${text.slice(0, limit)}...` : text
}
