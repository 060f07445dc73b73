import { parseDocument } from 'htmlparser2'

import { addBreak, addText, finishLine, type TextMarks, type TextRun } from './textLine'
import { toOpenableAddress } from './toOpenableAddress'

type HtmlNode = ReturnType<typeof parseDocument>['children'][number]

export type HtmlTextTag = 'p' | 'div' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6'

export type HtmlBlock =
  | { kind: 'text'; tag: HtmlTextTag; runs: TextRun[] }
  | { kind: 'list'; isNumbered: boolean; items: HtmlBlock[][] }
  | { kind: 'quote'; blocks: HtmlBlock[] }

const isTextTag = (name: string): name is HtmlTextTag => /^(p|div|h[1-6])$/.test(name)

const marksOfTags: Partial<Record<string, TextMarks>> = {
  b: { isBold: true },
  strong: { isBold: true },
  i: { isItalic: true },
  em: { isItalic: true },
  u: { isUnderlined: true },
  s: { isStruck: true },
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
    } else {
      const ownMarks = name === 'a' ? { href: toOpenableAddress(attribs.href) } : marksOfTags[name]
      children.forEach(child => read(child, tag, { ...marks, ...ownMarks }))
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
export const parseHtml = (html: string) => readBlocks(parseDocument(html).children)
