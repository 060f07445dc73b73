import { type HtmlBlock, parseHtml } from './parseHtml'

const getText = (blocks: HtmlBlock[]): string =>
  blocks
    .map(block => {
      switch (block.kind) {
        case 'text':
          return block.runs.map(({ text }) => text).join('')
        case 'list':
          return block.items.map(getText).join(', ')
        case 'quote':
          return getText(block.blocks)
        case 'picture':
          return ''
      }
    })
    .join(' ')

/** The words that a host has written, without their markup: for places with room for a line or two. */
export const toPlainText = (html: string) => getText(parseHtml(html)).replace(/\s+/g, ' ').trim()
