import { parseMarkup } from './parseMarkup'
import { addBreak, addText, finishLine, type TextMarks, type TextRun } from './textLine'
import { toOpenableAddress } from './toOpenableAddress'

type HtmlNode = ReturnType<typeof parseMarkup>[number]

export type HtmlTextTag = 'p' | 'div' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6'

export type HtmlBlock =
  | { kind: 'text'; tag: HtmlTextTag; runs: TextRun[] }
  | { kind: 'list'; isNumbered: boolean; items: HtmlBlock[][] }
  | { kind: 'quote'; blocks: HtmlBlock[] }
  | HtmlPicture

/** `width` is the one that the host has chosen, in pixels. */
export type HtmlPicture = {
  kind: 'picture'
  address: string
  description: string
  width?: number
  href?: string
}

const isTextTag = (name: string): name is HtmlTextTag => /^(p|div|h[1-6])$/.test(name)

const marksOfTags: Partial<Record<string, TextMarks>> = {
  b: { isBold: true },
  th: { isBold: true },
  strong: { isBold: true },
  i: { isItalic: true },
  em: { isItalic: true },
  u: { isUnderlined: true },
  s: { isStruck: true },
}

/** Google Docs sets all that it copies in a "b" of normal weight, and makes words bold by their style alone. */
const readWeight = (style = ''): TextMarks => {
  const [, weight] = /font-weight:\s*(\w+)/i.exec(style) ?? []
  return weight ? { isBold: /^(bold|[6-9]00)/i.test(weight) } : {}
}

/** Only what the app may load and a member can see: senders of letters count readers by tiny pictures. */
const readPicture = (attributes: Partial<Record<string, string>>): HtmlPicture | undefined => {
  const { src = '', alt = '', width = '', height = '' } = attributes
  const address = src.trim()
  const isTiny = [width, height].some(size => parseInt(size, 10) <= 1)
  if (!/^https?:/i.test(address) || isTiny) return undefined
  return {
    kind: 'picture',
    address,
    description: alt,
    width: width.endsWith('%') ? undefined : parseInt(width, 10) || undefined,
  }
}

const isFilled = (block: HtmlBlock) => block.kind !== 'text' || block.runs.some(({ text }) => text.trim())

const CELL_GAP: TextRun = { text: '\u2003' }

/** Sets the cells of a table's row side by side; what follows a cell's first line stands below. */
const joinCells = (cells: HtmlBlock[][]): HtmlBlock[] => {
  const blocks: HtmlBlock[] = []
  for (const [first, ...others] of cells) {
    const before = blocks.at(-1)
    if (before?.kind === 'text' && first?.kind === 'text') {
      blocks.splice(-1, 1, { ...before, runs: [...before.runs, CELL_GAP, ...first.runs] })
    } else if (first) {
      blocks.push(first)
    }
    blocks.push(...others)
  }
  return blocks
}

const readBlocks = (nodes: HtmlNode[]): HtmlBlock[] => {
  const blocks: HtmlBlock[] = []
  let line: TextRun[] = []

  const endLine = (tag: HtmlTextTag, isWhole = false) => {
    const runs = finishLine(line, isWhole)
    if (runs.length > 0) blocks.push({ kind: 'text', tag, runs })
    line = []
  }

  const read = (node: HtmlNode, tag: HtmlTextTag, marks: TextMarks) => {
    if (node.type === 'text') return addText(line, node.data, marks)
    if (node.type !== 'tag') return // a script, a style or a comment

    const { name, attribs, children } = node
    if (name === 'br') {
      addBreak(line)
    } else if (isTextTag(name)) {
      endLine(tag)
      const blocksBefore = blocks.length
      children.forEach(child => read(child, name, marks))
      endLine(name, blocks.length === blocksBefore)
    } else if (name === 'ul' || name === 'ol') {
      endLine(tag)
      const items = children.map(item => readBlocks([item])).filter(item => item.length > 0)
      blocks.push({ kind: 'list', isNumbered: name === 'ol', items })
    } else if (name === 'blockquote') {
      endLine(tag)
      blocks.push({ kind: 'quote', blocks: readBlocks(children) })
    } else if (name === 'tr') {
      endLine(tag)
      blocks.push(...joinCells(children.map(cell => readBlocks([cell]))))
    } else if (name === 'img') {
      const picture = readPicture(attribs)
      if (!picture) return
      endLine(tag)
      blocks.push({ ...picture, href: marks.href })
    } else {
      const ownMarks = name === 'a' ? { href: toOpenableAddress(attribs.href) } : marksOfTags[name]
      children.forEach(child => read(child, tag, { ...marks, ...ownMarks, ...readWeight(attribs.style) }))
    }
  }

  nodes.forEach(node => read(node, 'div', {}))
  endLine('div')
  return blocks
}

/**
 * Reads text with markup, written by hosts, into what the app can show. Of a tag that isn't known here
 * the text stays, of scripts and styles nothing. Links open only as http, https, mailto or tel.
 */
export const parseHtml = (html: string) => {
  const blocks = readBlocks(parseMarkup(html))
  // Above the first words a word processor's page has only the line feeds between its settings.
  return blocks.slice(Math.max(blocks.findIndex(isFilled), 0))
}
