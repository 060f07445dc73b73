import { DomHandler, Parser } from 'htmlparser2'

import { keepTextSigns } from './keepTextSigns'

/** Whoever reads a tree goes down it by calls within calls, and those have an end. */
const MOST_LEVELS = 50

/** They hold no text to read, but a drawing, a word processor's settings or words for browsers without videos. */
const SILENT_TAGS = /^(audio|canvas|iframe|svg|title|video|xml)$/

/** Deeper tags go, their text stays. */
class ShallowTree extends DomHandler {
  private level = 0

  onopentag(name: string, attributes: Record<string, string>) {
    this.level += 1
    if (this.level <= MOST_LEVELS) super.onopentag(name, attributes)
  }

  onclosetag(name = '', isImplied = false) {
    if (this.level <= MOST_LEVELS) {
      const tag = this.tagStack.at(-1)
      // One without an end of its own would take the rest of the text along.
      if (tag && !isImplied && SILENT_TAGS.test(name)) tag.children = []
      super.onclosetag()
    }
    this.level -= 1
  }
}

/** The tree of a text with markup that others have written. */
export const parseMarkup = (html: string) => {
  const tree = new ShallowTree()
  new Parser(tree).end(keepTextSigns(html))
  return tree.dom
}
