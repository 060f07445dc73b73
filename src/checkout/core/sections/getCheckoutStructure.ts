/*
 * Builds the two checkout pages from their fixed segments: hidden sections drop out first, then
 * the rest is tested for missing answers. Both pages are judged by the same facts.
 */
import { isSectionVisible, type SectionFacts } from './sectionRule'
import { sectionRules } from './sectionRules'
import { CheckoutSectionType, CheckoutUtilElement } from './sectionTypes'
import { additionalPageSegments, mainPageSegments, normalizeSeparators } from './segments'
import type {
  CheckoutPageStructure,
  CheckoutSegment,
  CheckoutStructure,
  SegmentElement,
} from './structureTypes'

/**
 * Narrows the type too, so that sectionRules is never indexed with a separator.
 */
export const isCheckoutSection = (element: SegmentElement): element is CheckoutSectionType =>
  element !== CheckoutUtilElement.SEPARATOR

const getPage = (segments: readonly CheckoutSegment[], facts: SectionFacts): CheckoutPageStructure => {
  const isShown = (element: SegmentElement) =>
    !isCheckoutSection(element) || isSectionVisible(sectionRules[element], facts)
  // Separators pass the filter, so they are normalized only after the hidden sections are gone.
  // Segments left empty are dropped.
  const shownSegments = segments
    .map(segment => ({ ...segment, structure: normalizeSeparators(segment.structure.filter(isShown)) }))
    .filter(({ structure }) => structure.length > 0)

  // Only shown sections can be invalid, and the comparison with false lets those without an
  // isValid pass.
  return {
    segments: shownSegments,
    invalidSections: shownSegments
      .flatMap(({ structure }) => structure.filter(isCheckoutSection))
      .filter(section => sectionRules[section].isValid?.(facts) === false),
  }
}

/**
 * The additional page isn't worth opening for these alone.
 */
const ON_BOTH_PAGES: readonly SegmentElement[] = [
  CheckoutSectionType.SUMMARY,
  CheckoutSectionType.CHECKOUT_RESTRICTED,
]

/** What stands on the checkout's two pages, and whether it is enough to pay. */
export const getCheckoutStructure = (facts: SectionFacts): CheckoutStructure => {
  // Invalid sections don't hide the footer; a restriction or anything still unknown does.
  const { accessRestrictions, paymentTypes } = facts
  const additional = getPage(additionalPageSegments, facts)
  return {
    main: getPage(mainPageSegments, facts),
    additional,
    isAdditionalPageAvailable: additional.segments.some(({ structure }) =>
      structure.some(element => !ON_BOTH_PAGES.includes(element)),
    ),
    isFooterShown:
      !facts.isEntityFetching &&
      facts.cart.entity !== undefined &&
      paymentTypes.arePaymentTypesKnown &&
      accessRestrictions.isRestrictionKnown &&
      !accessRestrictions.restriction,
  }
}
