/*
 * Checks when a phone number has to be asked for. Each row lays its differences over a member who
 * lacks nothing, so the expected answer hinges on those differences alone.
 */
import { needsPhoneNumber } from './needsPhoneNumber'

/**
 * The account has a number and both hosts have a contact, which gives false.
 */
const member = {
  phoneNumber: '+442079460123',
  memberId: 7,
  hosts: [
    { id: 1, memberId: 7 },
    { id: 2, memberId: 7 },
  ],
  smsContacts: [
    { hostId: 1, number: '+442079460123' },
    { hostId: 2, number: '+442079460123' },
  ],
  isAppOfSeveralHosts: false,
}
/**
 * Used alone, it leaves host 2 without a contact.
 */
const [firstContact] = member.smsContacts

it.each([
  ['every host has the number', {}, false],
  ['the account has none', { phoneNumber: null }, true],
  ['a host has no contact', { smsContacts: [firstContact] }, true],
  ['it isn’t known whose host it is', { smsContacts: [firstContact], hosts: [{ id: 2 }] }, false],
  [
    'a host of an app of several has no contact',
    { smsContacts: [firstContact], isAppOfSeveralHosts: true },
    false,
  ],
  ['a contact is empty', { smsContacts: [{ hostId: 1, number: '' }], isAppOfSeveralHosts: true }, true],
])('when %s', (_, difference, isAsked) => {
  expect(needsPhoneNumber({ ...member, ...difference } as typeof member)).toBe(isAsked)
})
