import { DomUtils, parseDocument } from 'htmlparser2'

/** The beginning of a text with markup, as plain text. */
export const truncateHtml = (html: string | null | undefined, limit: number) => {
  const text = DomUtils.innerText(parseDocument(html?.trim() ?? '').children)
  return text.length > limit ? `${text.slice(0, limit)}...` : text
}
