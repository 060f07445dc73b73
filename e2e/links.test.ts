/*
 * Sends links into the app in two ways, by loading a URL and by an event in the running page, and
 * checks which screen the member ends up on. The tests take ids of sessions and plans from the
 * local server's world, line up slow or failed answers before the link goes out, and then follow
 * the visible texts. Some also search the server's request log, to show that the id in a link was
 * not asked for.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import type { Page } from 'playwright-core'

import type { LocalServer } from '../dev/server/localServer'
import { HOST } from '../dev/server/world/hosts'
import { homeTab, openNotification } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

const waiting = (page: Page) => page.getByText('Loading checkout...')

/**
 * Takes the first class of the host that lies ahead and that nobody has booked: the bookings are
 * not narrowed to one member. A test stops here if there is none.
 */
const findSession = ({ world }: LocalServer, wantedHostId: number) => {
  const booked = world.bookings.map(({ sessionId }) => sessionId)
  const session = world.sessions.find(
    ({ id, hostId, startsAt }) => hostId === wantedHostId && startsAt > world.now() && !booked.includes(id),
  )
  assert.ok(session)
  return session
}
const findPlan = ({ world }: LocalServer, wantedHostId: number) => {
  const plan = world.plans.find(({ hostId }) => hostId === wantedHostId)
  assert.ok(plan)
  return plan
}

/** A link that reaches the running app. */
const tapLink = (page: Page, path: string) =>
  page.evaluate(link => dispatchEvent(new CustomEvent('plavern-link', { detail: link })), `plavern://${path}`)

const openSignedIn = async (context: Parameters<typeof openApp>[0]) => {
  const app = await openApp(context, { values: { APP_SCHEME: 'plavern' } })
  await logIn(app.page)
  await homeTab(app.page).waitFor()
  return app
}

const seeCheckout = (page: Page, name: string) => page.getByText(`${name} x1`).waitFor()

test('a link opens the checkout above its host and the tabs, whether it starts the app or reaches it', async context => {
  const { page, server } = await openSignedIn(context)
  const session = findSession(server, HOST.HARBOUR_YOGA)
  await page.getByRole('button', { name: 'Harbour Yoga', exact: true }).waitFor()
  // The session is there before anyone knows which hosts the member follows.
  server.answerNext('GET hosts/following', { status: 500 })
  server.answerNext('GET hosts/following', { delay: 1000 })
  await page.goto(`${server.url}/s/${session.id}`)
  await page.getByRole('button', { name: 'Try again' }).click()
  await seeCheckout(page, session.name)
  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('heading', { name: 'Harbour Yoga' }).first().waitFor()

  // This time the page stays loaded, and the plan belongs to another host than the one on screen.
  const plan = findPlan(server, HOST.IRONLINE)
  await tapLink(page, `m/${plan.id}`)
  await seeCheckout(page, plan.name)
})

test('signed out, a link shows the welcome screen and is forgotten', async context => {
  const { page, server } = await openApp(context, { path: '/s/12', values: { APP_SCHEME: 'plavern' } })
  await page.getByRole('button', { name: 'Sign Up' }).waitFor()
  await tapLink(page, 's/12')
  await logIn(page)
  await homeTab(page).waitFor()
  // Covers both links, the one in the start address and the one tapped before the login.
  assert.ok(!server.requests.some(({ path }) => path.endsWith('/sessions/12')))
})

test('a link to nothing that can be bought waits for the member to leave', async context => {
  const { page, server } = await openSignedIn(context)
  for (const path of ['checkout/session/abc', 'checkout/membership/0', 'checkout/product/5']) {
    await tapLink(page, path)
    await waiting(page).waitFor()
    // Home below has Cancel buttons of its own, so the last one is taken.
    await page.getByRole('button', { name: 'Cancel', exact: true }).last().click()
    // Otherwise the next round could take the old loading text for its own.
    await waiting(page).waitFor({ state: 'detached' })
    await homeTab(page).waitFor()
  }
  // The slash before the id matters: a path ending in `/5` counts, one ending in `/15` doesn't.
  assert.ok(!server.requests.some(({ path }) => /\/(abc|0|5)$/.test(path)))
})

test('a link to a host that the member does not follow leads home', async context => {
  const { page, server } = await openSignedIn(context)
  const { id } = findSession(server, HOST.WILDTHORN)
  server.answerNext(`GET sessions/${id}`, { delay: 500 })
  await page.goto(`${server.url}/checkout/session/${id}`)
  await waiting(page).waitFor()
  await homeTab(page).waitFor()
})

test('who opens a chat while a link is still loading stays there, and finds the checkout on the way back', async context => {
  const { page, server } = await openSignedIn(context)
  const session = findSession(server, HOST.HARBOUR_YOGA)
  server.answerNext(`GET sessions/${session.id}`, { delay: 1500 })
  // Listening starts before the tap, so that the answer can't slip past.
  const answered = page.waitForResponse(answer => answer.url().includes(`/sessions/${session.id}`))
  await tapLink(page, `s/${session.id}`)
  await waiting(page).waitFor()
  await openNotification(page, {
    payload: { category: 'INBOX_NEW_MESSAGE', hostId: String(HOST.KLANGWERK) },
  })
  await page.getByRole('textbox', { name: 'Your message' }).fill('Half a')
  await answered
  // Gives the checkout time to push the chat aside, if it were going to; the chat's Back button
  // must still be there afterwards.
  await page.waitForTimeout(500)
  await page.getByRole('button', { name: 'Back' }).last().click()
  await seeCheckout(page, session.name)
})
