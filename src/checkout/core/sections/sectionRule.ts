import type { EntityType } from '@/api/enumerations/entities'
import type { Host } from '@/api/records/hosts'
import type { HostFeatureFlags } from '@/api/records/hostFeatureFlags'
import type { CheckoutDecisions, CheckoutState } from '@/checkout/core/checkoutValue'

/** All that the sections' rules look at. */
export type SectionFacts = CheckoutState &
  Omit<CheckoutDecisions, 'structure'> & {
    host?: Host
    hostFeatureFlags: HostFeatureFlags
    memberChildrenLength: number
  }

type Rule = (facts: SectionFacts) => boolean

export type SectionRule = {
  isVisible: Rule
  /** What the member has chosen is enough to pay. Without a rule it always is. */
  isValid?: Rule
  /** Marks the group's title; it doesn't decide about paying. */
  isRequired?: boolean
  /** Stays when the member may not buy the thing. */
  isVisibleWhenRestricted?: boolean
  /** Only for this kind, and only once it has loaded. */
  entityType?: EntityType
}

export const isSectionVisible = (rule: SectionRule, facts: SectionFacts) => {
  const { isRestrictionKnown, restriction } = facts.accessRestrictions
  const isRestricted = isRestrictionKnown && restriction !== undefined
  if (isRestricted && !rule.isVisibleWhenRestricted) return false
  if (rule.entityType && rule.entityType !== facts.cart.entity?.type) return false
  return rule.isVisible(facts)
}
