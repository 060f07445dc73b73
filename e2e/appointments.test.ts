/*
 * Drives the booking of appointments in a browser page against a local server that the tests can
 * steer and look into. A test opens the app, queues failures or edits the server's world, walks
 * through board, option, people, day and time, and then checks both the page and what the server
 * logged or stored. The order matters: a queued answer or a changed reservation has to be in place
 * before the tap that makes the page ask for it. Counts taken early in a test serve as the
 * baseline for its last assertion.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import { SERVICE } from '../dev/server/world/appointments/boards'
import { ACCOUNT } from '../dev/server/world/people'
import { TEACHER } from '../dev/server/world/teachers'
import { at } from '../dev/server/world/time'
import { bringAna, chooseDay, findWorkday, FREE_TIME, openBoard, option } from './support/appointmentSteps'
import { acceptDocuments, payButton, seeConfirmation } from './support/checkoutSteps'
import { button, press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { card, DEVICE_ZONE } from './support/scheduleSteps'

after(closeBrowser)

const BROKEN = { status: 500, body: { error: 'Out of order' } }

test('who joins others and then takes another time comes to the checkout with that one alone', async context => {
  const { page, server } = await openApp(context)
  // Counts the logged requests that name a group to join. The log keeps growing, so only a
  // comparison of two counts tells whether a later step still asked to join.
  const countJoins = () => server.requests.filter(({ query }) => query.appointmentReservationId).length
  await openBoard(page, 'Klangwerk', 'Studio and instruments')
  await option(page, /^Open studio/).click()
  await press(page, 'Continue without additional spots')
  await chooseDay(page, findWorkday(1))
  // Queued before the tap, because choosing a time is what sends this look-up.
  server.answerNext('GET services/*/matching-reservation', BROKEN)
  await option(page, '3:00 PM - 4:00 PM*').click()
  // Booked without the others it would be another appointment, at another price.
  await button(page, 'Try again').waitFor()
  assert.ok(await button(page, 'Book').isDisabled())
  await press(page, 'Try again')
  await page.getByText('2/6 spots are already taken at this time').waitFor()
  await press(page, 'Book')
  await payButton(page).waitFor()
  // Read once the first checkout is open. Without the check for more than zero, the comparison at
  // the end could pass as 0 against 0.
  const joins = countJoins()
  assert.ok(joins > 0)

  // What was found for three o'clock must not live on when nothing is found out about the new time.
  await press(page, 'Close')
  server.answerNext('GET services/*/matching-reservation', BROKEN)
  await page.getByRole('button', { name: /3:00 PM$/ }).click()
  // The wait is set up before the tap, as an answer that comes quickly would otherwise be missed.
  // Only after this failed answer does the page know nothing about the new time, which is the case
  // to be tested.
  const lookUp = page.waitForResponse(/matching-reservation/)
  await option(page, FREE_TIME).first().click()
  await lookUp
  await page.getByText('spots are already taken').waitFor({ state: 'hidden' })
  await press(page, 'Book')
  await payButton(page).waitFor()
  // An unchanged count means that the second checkout sent no request with a group's id, so it is
  // for the member alone.
  assert.equal(countJoins(), joins)
})

test('a group with too few places is no choice for who brings somebody', async context => {
  const { page, server } = await openApp(context)
  // The test above reads six spots for this service. Five others leave one at most, and the member
  // and Ana need two: 5 + 2 is more than 6.
  server.world.reservations
    .filter(({ serviceId }) => serviceId === SERVICE.OPEN_STUDIO)
    .forEach(group => (group.others = 5))
  await openBoard(page, 'Klangwerk', 'Studio and instruments')
  await option(page, /^Open studio/).click()
  await bringAna(page)
  await chooseDay(page, findWorkday(1))
  await option(page, '3:00 PM - 4:00 PM*').click()
  await page.getByText("There aren't enough spots left for everyone.").waitFor()
  assert.ok(await button(page, 'Book').isDisabled())

  await page.getByRole('button', { name: /3:00 PM$/ }).click()
  await option(page, FREE_TIME).first().click()
  // A trial click waits until the button could be clicked and then doesn't click. It proves that
  // Book is enabled again without going on to the checkout.
  await button(page, 'Book').click({ trial: true })
})

test('a guest comes along, two people serve, and no day is asked for twice', async context => {
  const { page, server } = await openApp(context)
  await openBoard(page, 'Stillwater Bodywork', 'Massage and bodywork')
  await option(page, /^Massage for two/).click()

  await press(page, 'Book another spot')
  await page.getByRole('textbox', { name: 'First name' }).fill('Ana')
  await page.getByRole('textbox', { name: 'Last name' }).fill('Bell')
  const email = page.getByRole('textbox', { name: 'Email' })
  // The member's own address, partly in capitals: the form has to recognise it all the same.
  await email.fill('ROBIN@plavern.test')
  await press(page, 'Add')
  await page.getByText("You can't use your own email for a guest spot booking").waitFor()
  await email.fill('ana@plavern.test')
  await press(page, 'Add')
  await page.getByText('ana@plavern.test').waitFor()
  await press(page, 'Continue')

  // A double tap chooses nobody in the step that comes up under the finger.
  await option(page, 'Any location').dblclick()
  await option(page, 'Helen Marsh').click()
  // Only the first of the two people is named. The checkout sums up this pair as "Helen Marsh +
  // 1".
  await option(page, 'Any staff').click()
  server.answerNext('GET appointment-boards/*/available-times', BROKEN)
  await press(page, 'Continue')
  await page.getByText('Something went wrong. Please try again later.').waitFor()
  // A failure must not be passed off as a day without free times. count() doesn't wait, so it
  // comes after the error is in sight.
  assert.equal(await page.getByText('No available time spot.').count(), 0)
  await press(page, 'Try again')

  await chooseDay(page, findWorkday(2))
  await option(page, FREE_TIME).first().click()
  // The first request is the one that failed, and the retry rightly repeats its day, so it is left
  // out. Asked for days A, A, B, the list keeps A and B: two entries, two different ones.
  const [, ...daysAsked] = server.requests
    .filter(({ path }) => path.endsWith('/available-times'))
    .map(({ query }) => query.from)
  // A single day could not be a duplicate, and the next check would prove nothing.
  assert.ok(daysAsked.length > 1)
  assert.equal(new Set(daysAsked).size, daysAsked.length)

  await press(page, 'Book')
  await payButton(page).waitFor()
  await page.getByText('Ana Bell').waitFor()
  await page.getByText('Helen Marsh + 1').waitFor()
})

test("an appointment's page tells about it and cancels it", async context => {
  const { page, server } = await openApp(context)
  // Looks into the world anew at each call. It turns false when the reservation is gone and also
  // when it stays but no longer lists Robin.
  const isBooked = () =>
    server.world.reservations.some(({ id, accountIds }) => id === 861 && accountIds.includes(ACCOUNT.ROBIN))
  // Makes sure of the starting point, or the false after the cancellation could have been there
  // all along.
  assert.ok(isBooked())
  await logIn(page)
  await page.getByRole('button', { name: 'Stillwater Bodywork' }).click()
  await card(page, 'Deep tissue massage').getByText('Deep tissue massage').click()
  await page.getByRole('heading', { name: 'Deep tissue massage' }).waitFor()

  await page
    .getByRole('button', { name: /Robin Hale/ })
    .last()
    .click()
  await page.getByText("Robin's add-ons").waitFor()
  await page.getByText('Hot stones').waitFor()
  await press(page, 'Close')

  await press(page, 'Cancel')
  await press(page, 'Confirm cancellation')
  await page.getByText('Your attendance has been cancelled successfully').waitFor()
  assert.equal(isBooked(), false)
  // Back where the member came from, where it has gone too.
  await page.getByRole('tab', { name: 'Appointments' }).waitFor()
  await card(page, 'Deep tissue massage').waitFor({ state: 'detached' })
  // Asked for again it would be missed, and the error would take the good news away.
  const asked = server.requests.filter(({ path }) => path.endsWith('/appointment-reservations/861'))
  // Any request for this appointment after the cancellation would be the last in the list instead.
  // With no request at all the method is undefined, which fails too.
  assert.equal(asked.at(-1)?.method, 'DELETE')
})

test('a series tells which of its dates are impossible, and books the others', async context => {
  const { page, server } = await openApp(context)
  acceptDocuments(server)
  // Each date of a series is a reservation of its own here, so the difference between two counts
  // is the number of dates booked.
  const countBooked = () =>
    server.world.reservations.filter(({ accountIds }) => accountIds.includes(ACCOUNT.ROBIN)).length
  const bookedBefore = countBooked()
  // Helen is away all day a week after the first appointment.
  const [pattern] = server.world.reservations
  assert.ok(pattern)
  const day = findWorkday(2)
  // Midnight seven days after the chosen day. With 24 * 60 = 1440 minutes the reservation blocks
  // Helen whichever free time is picked below.
  const takenDay = at(server.world.now(), day + 7, '00:00', DEVICE_ZONE)
  server.world.reservations.push({
    ...pattern,
    id: server.world.newId(),
    accountIds: [],
    teacherIds: [TEACHER.HELEN],
    startsAt: takenDay,
    minutes: 24 * 60,
  })
  await openBoard(page, 'Stillwater Bodywork', 'Massage and bodywork')
  await option(page, /^Deep tissue massage/).click()
  await press(page, 'Continue without add-ons')
  await option(page, 'Manly Rooms').click()
  await option(page, 'Helen Marsh').click()
  await chooseDay(page, day)
  await option(page, FREE_TIME).first().click()
  await press(page, 'Book')

  // What isn't about paying is on the checkout's second page.
  await payButton(page).click()
  await page.getByRole('switch', { name: 'Book recurring' }).click()
  await page.getByRole('textbox', { name: 'After occurrences' }).fill('3')
  await page.getByText("Some future appointments won't be created").waitFor()
  const missing = page.getByText(/^ • /)
  // Formatted in the zone that takenDay was built in. In another zone this midnight could fall on
  // the day before, and the line would not be found.
  const takenDate = new Intl.DateTimeFormat('en-US', {
    timeZone: DEVICE_ZONE,
    month: 'short',
    day: 'numeric',
    year: 'numeric',
  }).format(takenDay)
  await missing.filter({ hasText: takenDate }).waitFor()
  // Read while the list is on screen and after the expected date is in it. Other dates may be
  // impossible as well, so the number isn't taken to be one.
  const countMissing = await missing.count()
  // Takes the first such request, which must already carry the 3. If there is none, the empty
  // object and Object(undefined) let the comparison below fail with a readable difference instead
  // of a TypeError.
  const { body } = server.requests.find(({ path }) => path.endsWith('/overlaps')) ?? {}
  assert.deepEqual(Object(body).recurringBooking, {
    mode: 'after_max_ocurrences',
    intervalInDays: 7,
    maxOcurrences: 3,
  })

  // The series is still there after a look at the page before.
  await press(page, 'Back')
  await payButton(page).click()
  assert.equal(await page.getByRole('textbox', { name: 'After occurrences' }).inputValue(), '3')
  await page.getByRole('textbox', { name: 'Where does it hurt?' }).fill('Left shoulder')
  await page.getByRole('textbox', { name: 'Preferred pressure, 1 to 5' }).fill('3')
  await payButton(page).click()
  await seeConfirmation(page)
  // With one impossible date, 3 - 1 = 2 reservations are added.
  assert.equal(countBooked(), bookedBefore + 3 - countMissing)
})
