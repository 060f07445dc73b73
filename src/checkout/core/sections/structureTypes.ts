import type { CheckoutSectionType, CheckoutSegmentType, CheckoutUtilElement } from './sectionTypes'

export type SegmentElement = CheckoutSectionType | CheckoutUtilElement

/** A group of a page, and how it is framed. */
export type CheckoutSegment = {
  segment: CheckoutSegmentType
  /** In the order in which they are rendered. */
  structure: readonly SegmentElement[]
  isCollapsible?: boolean
  collapsedByDefault?: boolean
  /** Without a shadow, and with a quiet title. */
  isFlatStyle?: boolean
  /** Keeps its title while the thing is loaded again. */
  isVisibleOnEntityRefetch?: boolean
}

export type CheckoutPageStructure = {
  /** Only what shows now. */
  segments: readonly CheckoutSegment[]
  /** What on this page keeps the member from paying, in its order. */
  invalidSections: readonly CheckoutSectionType[]
}

export type CheckoutStructure = {
  main: CheckoutPageStructure
  additional: CheckoutPageStructure
  /** There is more to ask than the main page holds. */
  isAdditionalPageAvailable: boolean
  isFooterShown: boolean
}
