/*
 * Runs the email check against a member and two guests, with addresses that differ in case and
 * outer spaces, and with the place of the edited guest given or null.
 */
import { findEmailFault } from './guestEmail'

const ana = { firstName: 'Ana', lastName: 'Bell', email: 'ana@plavern.test', existingMemberId: null }
const ben = { ...ana, firstName: 'Ben', email: 'ben@plavern.test' }

it.each([
  ['a new address', ' Cleo@plavern.test', null, undefined],
  ["the member's own address in capitals", ' ROBIN@Plavern.test ', null, 'own email'],
  ["another guest's address in capitals", 'BEN@plavern.test', null, 'already been added'],
  ['the unchanged address of the guest who is edited', 'ana@plavern.test', 0, undefined],
  ['the address of the guest before, when another is edited', 'ana@plavern.test', 1, 'already been added'],
])('%s', (_, email, ticketNumber, fault) => {
  // Ana has place 0 and Ben place 1. Her address passes while place 0 is edited, as that place is
  // skipped, and is refused while place 1 is edited.
  const found = findEmailFault({ email, memberEmail: 'Robin@plavern.test', guests: [ana, ben], ticketNumber })

  if (fault) expect(found).toContain(fault)
  else expect(found).toBeUndefined()
})
