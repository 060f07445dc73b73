/*
 * Joins three groups of rules into one table; the Record type makes a section type without a rule
 * fail to compile.
 */
import { additionalSectionRules } from './additionalSectionRules'
import { bookingSectionRules } from './bookingSectionRules'
import { paymentSectionRules } from './paymentSectionRules'
import type { SectionRule } from './sectionRule'
import type { CheckoutSectionType } from './sectionTypes'

export const sectionRules: Record<CheckoutSectionType, SectionRule> = {
  ...bookingSectionRules,
  ...paymentSectionRules,
  ...additionalSectionRules,
}
