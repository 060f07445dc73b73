/*
 * Follows push notifications from the registration of the device to the page that a tapped message
 * opens. Permission, token and the launching notification are simulated in the browser, while the
 * local server records the requests that the tests inspect. Most tests log in first and then hand
 * the app a payload, whose category decides whether a chat, a review or a checkout opens. Failures
 * are queued just ahead of the request they should hit, to show that no text is lost and that no
 * second sheet gets in the way.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import { CustomerReviewStatus } from '@/api/enumerations/wire'

import { HOST } from '../dev/server/world/hosts'
import { ACCOUNT } from '../dev/server/world/people'
import { button, homeTab, openNotification, press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { openSchedule } from './support/scheduleSteps'

after(closeBrowser)

/**
 * Ids travel as strings in a payload, hence the conversion here and in the tests below.
 */
const MESSAGE = { category: 'INBOX_NEW_MESSAGE', hostId: String(HOST.KLANGWERK), title: 'Your lesson' }

test('a device is registered once notifications are allowed, and again when its token changes', async context => {
  const { page, server } = await openApp(context, {
    values: { WHITELABEL_CONFIG: `{"HOSTS":[{"id":${HOST.HARBOUR_YOGA},"name":"Harbour Yoga"}]}` },
    simulation: { push: { permission: 'denied', token: 'first' } },
  })
  // The token is stored as JSON, quotes included: for the token first, the entry reads "first"
  // with its quotation marks, and a comparison with the bare word would wait in vain.
  const isRegistered = (token: string) =>
    page.waitForFunction(stored => localStorage.getItem('DEVICE_TOKEN') === `"${stored}"`, token)
  // Imitates the return to the app by sending the event alone; the page is not really hidden in
  // between.
  const comeBack = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  const registrations = () => server.requests.filter(({ path }) => path.endsWith('/devices'))
  // Keeps the first registration under way for half a second. The member comes back within that
  // time, and the count of one further down proves that no second registration was started
  // alongside it.
  server.answerNext('POST devices', { delay: 500 })
  const asked = page.waitForRequest(request => request.url().endsWith('/devices'))
  await logIn(page)
  await press(page, 'Enable Notifications')
  await asked
  await comeBack()
  await isRegistered('first')
  assert.equal(registrations().length, 1)

  // Taking the old token off the server is made to fail. The new one must be registered all the
  // same, and the last assertion makes sure the member doesn't get to see the error.
  server.answerNext('DELETE devices/first', { status: 500, body: { error: 'No such device' } })
  // Changes the token in the running page, without a reload, so the app has to look at it again
  // when the member comes back.
  await page.evaluate(() => {
    globalThis.plavernSimulation = { push: { permission: 'granted', token: 'second' } }
  })
  await comeBack()
  await isRegistered('second')
  assert.ok(server.requests.some(({ path }) => path.endsWith('/devices/first')))
  // Looks at the latest registration. The host comes from the configuration above, which names no
  // corporate, so corporateId is null.
  assert.deepEqual(registrations().at(-1)?.body, {
    deviceToken: 'second',
    devicePlatform: 'ios',
    appHostIds: [HOST.HARBOUR_YOGA],
    corporateId: null,
    iosBundleId: 'app.plavern.member',
    firebaseProjectName: '',
  })
  assert.equal(await page.getByText('No such device').count(), 0)
})

test('the notification that starts the app opens its chat', async context => {
  const { page } = await openApp(context, { simulation: { push: { launchedBy: { payload: MESSAGE } } } })
  await logIn(page)
  const chat = page.getByRole('textbox', { name: 'Your message' })
  await chat.waitFor()

  // The next start finds the member signed in.
  await page.reload()
  await chat.waitFor()
})

test('a member answers a message without opening the app', async context => {
  const { page, server } = await openApp(context)
  await logIn(page)
  await homeTab(page).waitFor()
  // Set up before the notification arrives, because the reply is sent without any further step on
  // the page.
  const sent = page.waitForResponse(answer => answer.url().endsWith('/member-messages'))
  await openNotification(page, {
    payload: MESSAGE,
    action: 'INBOX_NEW_MESSAGE_REPLY',
    text: ' See you on Friday ',
  })
  await sent
  const reply = server.requests.find(
    ({ method, path }) => method === 'POST' && path.endsWith(`hosts/${HOST.KLANGWERK}/member-messages`),
  )
  // The spaces around the typed text are gone from what is sent.
  assert.deepEqual(reply?.body, { message: 'See you on Friday' })
  assert.ok(await homeTab(page).isVisible())

  // One that the server refuses waits in its chat.
  server.answerNext('POST member-messages', { status: 400, body: { error: 'Out of order' } })
  // After a refusal the app does open the chat, with the text in its input, so that the member can
  // send it again.
  await openNotification(page, { payload: MESSAGE, action: 'INBOX_NEW_MESSAGE_REPLY', text: 'At nine?' })
  await page.getByText('Out of order').waitFor()
  assert.equal(await page.getByRole('textbox', { name: 'Your message' }).inputValue(), 'At nine?')
})

test('a review request opens the review, an offer its checkout', async context => {
  const { page, server } = await openApp(context)
  const booking = server.world.bookings[0]
  assert.ok(booking)
  await logIn(page)
  await homeTab(page).waitFor()
  await openNotification(page, {
    payload: { category: 'CUSTOMER_REVIEW_REQUEST', sessionBookingId: String(booking.id) },
  })
  await page.getByText('Add a review').waitFor()
  await press(page, 'Exit')

  const [offered] = server.world.offers
  assert.ok(offered)
  const offer = {
    category: 'SPOTFILLER_OFFER',
    hostId: String(offered.hostId),
    sessionId: String(offered.sessionId),
    spotfillerBookingAttemptId: String(offered.id),
  }
  // The same offer is delivered twice. Addressed to Noa it must not open for Robin, who is signed
  // in; addressed to Robin it does.
  await openNotification(page, { payload: { ...offer, memberId: String(ACCOUNT.NOA) } })
  assert.equal(await page.getByText('Last minute spot').count(), 0)
  await openNotification(page, { payload: { ...offer, memberId: String(ACCOUNT.ROBIN) } })
  await page.getByText('Last minute spot').last().waitFor()
})

test('a review request waits for a modal page to close, and never hides what the member wrote before', async context => {
  const { page, server } = await openApp(context)
  const booking = server.world.bookings[0]
  assert.ok(booking)
  // With a finished review on the server, the request has to end in editing that review. An empty
  // form would invite the member to overwrite it.
  booking.review = { status: CustomerReviewStatus.COMPLETED, grade: 5, comment: 'Best hour of my week' }
  await logIn(page)
  await openSchedule(page)
  await press(page, 'Filter: 0')
  await button(page, 'Apply').waitFor()
  await openNotification(page, {
    payload: { category: 'CUSTOMER_REVIEW_REQUEST', sessionBookingId: String(booking.id) },
  })

  // A chat opens above that page.
  await openNotification(page, { payload: MESSAGE })
  await page.getByRole('textbox', { name: 'Your message' }).waitFor()
  await press(page, 'Back')
  // A trial click checks that the button is visible, enabled and not covered, but doesn't press
  // it. It shows that the filter page is back on top, still open.
  await button(page, 'Apply').click({ trial: true })
  await page.waitForTimeout(1000)
  assert.equal(await page.getByRole('dialog').count(), 0)

  // Queued before Apply closes the filter page, since that is what lets the waiting review open
  // and read its data. The failed read must offer another try and not a blank form.
  server.answerNext('GET customer-reviews', { status: 500, body: {} })
  await press(page, 'Apply')
  await button(page, 'Try again').waitFor()
  // What it is about is read beside it, not after it.
  assert.ok(server.requests.some(({ path }) => path.endsWith(`/session-bookings/${booking.id}`)))
  await press(page, 'Try again')
  await page.getByText('Edit your review').waitFor()
  assert.equal(await page.getByPlaceholder('This experience was...').inputValue(), 'Best hour of my week')
})
