/*
 * Checks the live connection of the inbox: that a message sent by a host arrives without a reload,
 * and that connections are replaced and ended when they should be. A watcher counts the page's
 * sockets from outside the app, and the tests wait until its numbers are as expected. It must be
 * set up before the log-in, as the browser reports a socket only when it opens.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { HOST } from '../dev/server/world/hosts'
import { DEMO_MEMBER, findByEmail } from '../dev/server/world/people'
import { readFromHost, sendFromHost } from '../dev/server/world/social/chat'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

/** The live connections that the server has accepted, and those of them that are still open. */
const watchConnections = (page: Page) => {
  // The first number only grows, the second also falls. Together they tell a replaced connection,
  // 2 and 1, from a second one beside the first, 2 and 2.
  const connections = { accepted: 0, open: 0 }
  page.on('websocket', socket => {
    // Kept for each socket, so that one the server never accepted is not subtracted when it
    // closes.
    let isAccepted = false
    socket.on('framereceived', ({ payload }) => {
      // The first packet of an accepted connection.
      if (isAccepted || !String(payload).startsWith('40')) return
      isAccepted = true
      connections.accepted += 1
      connections.open += 1
    })
    socket.on('close', () => {
      if (isAccepted) connections.open -= 1
    })
  })

  return async (accepted: number, open: number) => {
    // Looks every 50 milliseconds and returns as soon as both numbers fit. After eight seconds the
    // check inside the loop fails and names the numbers it found.
    const deadline = Date.now() + 8000
    while (connections.accepted !== accepted || connections.open !== open) {
      assert.ok(Date.now() < deadline, `${JSON.stringify(connections)}, not ${accepted} and ${open}`)
      await new Promise(resolve => setTimeout(resolve, 50))
    }
  }
}

test('a live message reaches the chat list and the unread mark of the tab', async context => {
  const { page, server } = await openApp(context)
  const robin = findByEmail(server.world.people, DEMO_MEMBER.email)
  assert.ok(robin)
  // Leaves no unread message from this host, so that it cannot be the cause of the mark on the
  // tab.
  readFromHost(server.world, robin, HOST.HARBOUR_YOGA)
  const connectionsAre = watchConnections(page)
  await logIn(page)
  await page.getByRole('tab', { name: 'Inbox', exact: true }).click()
  await page.getByRole('button', { name: /^Harbour Yoga/ }).waitFor()
  // The connection has to stand before the message is sent, or the message could come with the
  // ordinary loading of the list.
  await connectionsAre(1, 1)

  sendFromHost(server.world, robin, HOST.IRONLINE, 'The lift is back in order.')
  await page.getByRole('tab', { name: 'Inbox, Unread messages' }).waitFor()
  const chat = page.getByRole('button', { name: /Ironline Fitness.*Unread messages/ })
  await chat.getByText('The lift is back in order.').waitFor()
})

test('the connection is opened anew with a renewed token and ends with the sign-out', async context => {
  const { page, server } = await openApp(context)
  const connectionsAre = watchConnections(page)
  await logIn(page)
  await connectionsAre(1, 1)

  // The refused call makes the app renew its token. The old connection has to close and a new one
  // open, hence two accepted and one open.
  server.answerNext('GET member-messages', { status: 401 })
  await page.getByRole('tab', { name: 'Inbox' }).click()
  await connectionsAre(2, 1)

  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByRole('button', { name: 'Log out' }).click()
  // Signing out closes the last connection and must not open a third.
  await connectionsAre(2, 0)
})
