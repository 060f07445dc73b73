/*
 * Checks the validator at the edges of an age range and with several restrictions at once. The
 * dates of birth lie on either side of a birthday on the session's day, where a comparison by
 * hours would give another age.
 */
import { EntityType } from '@/api/enumerations/entities'

import { type AgeRestriction, createValidateAgeRestrictionsOnDateOfBirthField } from './ageRestrictions'

/**
 * Returns the text with its placeholders unfilled, which is enough to tell which message was
 * chosen.
 */
const t = (text: string) => text
const session: AgeRestriction = {
  startsAt: new Date('2026-06-15T09:00'),
  minAge: 16,
  maxAge: 60,
  entityType: EntityType.SESSION,
}

it.each([
  ['turns 16 that day, later than the session starts', '2010-06-15T18:00', undefined],
  ['turns 16 the day after', '2010-06-16T00:00', 'session'],
  ['is still 60', '1965-06-16T00:00', undefined],
  ['turned 61 that day', '1965-06-15T00:00', 'session'],
])('a guest who %s', (_, dateOfBirth, refused) => {
  // Born on 2010-06-15 at 18:00, a guest counts as 16 at 09:00 on 2026-06-15, since both dates are
  // cut to the start of their day.
  const validate = createValidateAgeRestrictionsOnDateOfBirthField({ ageRestrictions: [session], t })
  const message = validate(new Date(dateOfBirth))

  if (refused) expect(message).toContain('You cannot book this session')
  else expect(message).toBeUndefined()
})

it('names the first restriction that fails', () => {
  const membership = { ...session, minAge: 18, entityType: EntityType.MEMBERSHIP }
  // Appends the options, because the reason is passed in them and would otherwise not show up in
  // the message.
  const tWithReason = (text: string, options?: object) => text + JSON.stringify(options)
  const validate = createValidateAgeRestrictionsOnDateOfBirthField({
    ageRestrictions: [membership, session],
    t: tWithReason,
  })
  // The guest is 11 by then and fails both restrictions, so the order of the array decides.
  expect(validate(new Date('2015-01-01'))).toMatch(/^You cannot purchase this membership.*minimum age/)
})
