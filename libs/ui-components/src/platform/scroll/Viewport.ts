interface Anchor {
  node: Element
  start: number
}

/** Reads and moves the elements of a list along the axis on which it scrolls. */
export class Viewport {
  private scroller: HTMLElement | undefined
  private rows: HTMLElement | undefined

  constructor(
    private readonly isHorizontal: boolean,
    private readonly isInverted: boolean,
  ) {}

  /** The elements to watch: the one that scrolls and its content. */
  get elements() {
    return this.scroller && this.rows?.parentElement && [this.scroller, this.rows.parentElement]
  }

  /** How far the list is scrolled from its beginning. */
  get offset() {
    const { scrollLeft = 0, scrollTop = 0 } = this.scroller ?? {}
    if (this.isHorizontal) return scrollLeft
    return this.isInverted ? -scrollTop : scrollTop
  }

  /** 0 while the list is not shown. */
  get visibleLength() {
    const { clientWidth = 0, clientHeight = 0 } = this.scroller ?? {}
    return this.isHorizontal ? clientWidth : clientHeight
  }

  get contentLength() {
    const { offsetWidth = 0, offsetHeight = 0 } = this.rows?.parentElement ?? {}
    return this.isHorizontal ? offsetWidth : offsetHeight
  }

  /** What lies in the content before the rows: its padding and the header. */
  get rowsStart() {
    const { offsetLeft = 0, offsetTop = 0, offsetHeight = 0 } = this.rows ?? {}
    if (this.isHorizontal) return offsetLeft
    return this.isInverted ? this.contentLength - offsetTop - offsetHeight : offsetTop
  }

  get rowLengths() {
    return Array.from(this.rows?.children ?? [], node => this.lengthOf(node))
  }

  attachScroller = (node: unknown) => {
    this.scroller = typeof HTMLElement !== 'undefined' && node instanceof HTMLElement ? node : undefined
  }

  attachRows = (node: HTMLElement | null) => {
    this.rows = node ?? undefined
  }

  scrollTo(offset: number, isAnimated: boolean) {
    // Not `scrollTo`: React Native puts a method of its own under that name.
    this.scroller?.scroll({
      [this.isHorizontal ? 'left' : 'top']: this.isInverted ? -offset : offset,
      behavior: isAnimated ? 'smooth' : 'instant',
    })
  }

  scrollBy(distance: number) {
    if (!this.scroller || Math.abs(distance) < 0.5) return
    if (this.isHorizontal) this.scroller.scrollLeft += distance
    else this.scroller.scrollTop += distance
  }

  /** The first visible row and where it lies now. */
  findAnchor(): Anchor | null {
    if (!this.scroller || !this.rows) return null
    const edge = this.startOf(this.scroller)
    for (const node of this.rows.children) {
      const start = this.startOf(node)
      // An inverted list begins with the rows beyond the visible ones.
      if (start < edge + this.visibleLength && start + this.lengthOf(node) > edge) return { node, start }
    }
    return null
  }

  /** Brings a row back to where it was. */
  restore({ node, start }: Anchor) {
    if (node.isConnected) this.scrollBy(this.startOf(node) - start)
  }

  private startOf(node: Element) {
    const { left, top } = node.getBoundingClientRect()
    return this.isHorizontal ? left : top
  }

  private lengthOf(node: Element) {
    const { width, height } = node.getBoundingClientRect()
    return this.isHorizontal ? width : height
  }
}
