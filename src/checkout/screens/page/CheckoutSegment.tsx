/*
 * Turns one segment of the page structure into a card with its sections and separators. The
 * segment says which elements it holds and how the card looks; the rules and views are looked up
 * by section name. The title and its loading state come from the checkout, so they follow the
 * entity.
 */
import { Fragment } from 'react'

import { isCheckoutSection } from '@/checkout/core/sections/getCheckoutStructure'
import { sectionRules } from '@/checkout/core/sections/sectionRules'
import type { CheckoutSegment as Segment, SegmentElement } from '@/checkout/core/sections/structureTypes'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Separator } from '@ui/cards/Separator'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutGroup } from './CheckoutGroup'
import { sectionViews } from './sectionViews'
import { useSegmentTitle } from './useSegmentTitle'

interface CheckoutSegmentProps {
  segment: Segment
  isErrorHighlighted: boolean
}

/** One group of a checkout page, with what belongs to it now. */
export function CheckoutSegment({ segment, isErrorHighlighted }: CheckoutSegmentProps) {
  const { structure, isVisibleOnEntityRefetch = false } = segment
  const title = useSegmentTitle(segment)
  // Without an entity the title is loading for every segment. With one, a refetch brings the
  // skeleton back unless the segment is marked as visible meanwhile.
  const isTitleLoading = useCheckout(
    ({ cart, isEntityFetching }) => !cart.entity || (isEntityFetching && !isVisibleOnEntityRefetch),
  )

  // One required section is enough to mark the whole card. Separators are sorted out first, as
  // they have no entry in the rules.
  return (
    <CheckoutGroup
      title={title}
      isTitleLoading={isTitleLoading}
      isFlatStyle={segment.isFlatStyle}
      isCollapsible={segment.isCollapsible}
      collapsedByDefault={segment.collapsedByDefault}
      isRequired={structure.some(element => isCheckoutSection(element) && sectionRules[element].isRequired)}
      isErrorHighlighted={isErrorHighlighted}
    >
      <VStack gap={SPACES[16]}>{structure.map(renderElement)}</VStack>
    </CheckoutGroup>
  )
}

/**
 * A section is keyed by its name, so it keeps its state when elements before it come or go.
 * Separators have no name and no state, so their position will do.
 */
const renderElement = (element: SegmentElement, place: number) => {
  if (!isCheckoutSection(element)) return <Separator key={place} color={COLORS.gray[300]} />
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const SectionView = sectionViews[element]
  return (
    <Fragment key={element}>
      <SectionView />
    </Fragment>
  )
}
