/*
 * Tests the chats between a member and hosts while messages are refused, delayed, lost or never
 * announced. Messages reach the page in two ways, through the live connection and by reading the
 * conversation, and the tests cut one of them to see what the other makes good. They replace the
 * world's announce function or queue answers for that, and compare the page with the messages that
 * the server holds.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page, WebSocketRoute } from 'playwright-core'

import { HOST } from '../dev/server/world/hosts'
import { DEMO_MEMBER, findByEmail } from '../dev/server/world/people'
import { messagesWith, sendFromHost, toMessage } from '../dev/server/world/social/chat'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { chooseFromMenu, press } from './support/controls'

after(closeBrowser)

const inboxTab = (page: Page) => page.getByRole('tab', { name: /^Inbox/ })
/**
 * A row's name starts with the host's name and goes on after it. The dot asks for at least one
 * more character, so a button with the bare name doesn't match.
 */
const chatRow = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}.`) })
const messageField = (page: Page) => page.getByRole('textbox', { name: 'Your message' })

const openChat = async (page: Page, name: string) => {
  await logIn(page)
  await inboxTab(page).click()
  await chatRow(page, name).click()
  await messageField(page).waitFor()
}

test('a refused message comes back into the field, also after its page was left, and can be sent again', async context => {
  const { page, server } = await openApp(context)
  // The delay of a second leaves time to press Back, so the refusal arrives when the chat is no
  // longer open.
  server.answerNext('POST member-messages', { status: 400, body: { error: 'Out of order' }, delay: 1000 })
  await openChat(page, 'Stillwater Bodywork')

  // The spaces and the line break around the text are there on purpose: the server is expected to
  // hold it without them.
  await messageField(page).fill('  Much better, thank you!\n')
  await press(page, 'Send')
  await press(page, 'Back')
  await page.getByText('Out of order').waitFor()
  await chatRow(page, 'Stillwater Bodywork').click()

  // Both taps of a double tap: the second one finds nothing to send.
  await page.getByRole('button', { name: 'Send' }).dblclick()
  // The world is read only after the message is marked as read, when it has surely been stored.
  await page.getByRole('img', { name: 'Read' }).last().waitFor()
  const robin = findByEmail(server.world.people, DEMO_MEMBER.email)
  assert.ok(robin)
  const written = messagesWith(server.world, robin, HOST.STILLWATER).map(({ body }) => body)
  assert.deepEqual(written.slice(-2), [
    'Much better, thank you!',
    'How is your shoulder after the treatment?',
  ])
})

test('a sent message stays in sight until the conversation holds it', async context => {
  const { page, server } = await openApp(context)
  const robin = findByEmail(server.world.people, DEMO_MEMBER.email)
  assert.ok(robin)
  await openChat(page, 'Stillwater Bodywork')
  // Taken before the question is sent, so this copy doesn't contain it.
  const messages = messagesWith(server.world, robin, HOST.STILLWATER).map(toMessage)
  // The live connection loses it, and the read copy lags behind.
  server.world.announce = () => {}
  // The next two reads get the old copy, and a later one gets the real conversation. Until then
  // only the page itself knows of the question.
  server.answerNext('GET hosts/*/member-messages', {
    body: { payload: { messages }, cursorParams: { pageSize: 50 } },
    times: 2,
  })

  await messageField(page).fill('Are you open on Monday?')
  await press(page, 'Send')
  // A new draft, begun right after sending. Neither leaving the chat nor the message under way may
  // wipe it out.
  await messageField(page).fill('And on')
  await press(page, 'Back')
  await chatRow(page, 'Stillwater Bodywork').click()
  assert.equal(await messageField(page).inputValue(), 'And on')
  const question = page.getByText('Are you open on Monday?', { exact: true })
  await page.getByText('Good question.').waitFor()
  await question.waitFor()
  // The page's own copy has to give way to the stored one. If both were shown, this would be 2.
  assert.equal(await question.count(), 1)
})

test('a message that came while the live connection was broken is seen', async context => {
  const { page, server } = await openApp(context)
  const robin = findByEmail(server.world.people, DEMO_MEMBER.email)
  assert.ok(robin)
  const connections: WebSocketRoute[] = []
  // Must come before the chat is opened, since only connections made afterwards pass through here.
  // Messages are forwarded to the server as usual, and the connection is kept so that it can be
  // closed later.
  await page.routeWebSocket(/socket\.io/, connection => {
    connection.connectToServer()
    connections.push(connection)
  })
  await openChat(page, 'Harbour Yoga')
  await page.getByText('Perfect, thank you.').waitFor()

  // Announcing is switched off just while the host writes, then restored. The message exists but
  // no connection was told, so the page can only learn of it by reading again once it has
  // reconnected.
  const { announce } = server.world
  server.world.announce = () => {}
  sendFromHost(server.world, robin, HOST.HARBOUR_YOGA, 'The door code has changed.')
  server.world.announce = announce
  // With a second connection open, closing the first would not cut the page off.
  assert.equal(connections.length, 1)
  await connections[0]?.close()
  await page.getByText('The door code has changed.').last().waitFor()
})

test('a message that arrives in the open chat is read there, and unread nowhere', async context => {
  const { page, server } = await openApp(context)
  const robin = findByEmail(server.world.people, DEMO_MEMBER.email)
  assert.ok(robin)
  // Waits for the next mark only, so it has to be called before the step that causes one. The
  // first mark is awaited before the second wait begins, or one answer could satisfy both.
  const nextReadMark = () => page.waitForResponse(/member-messages\/read$/)
  await logIn(page)
  await inboxTab(page).click()
  const firstMark = nextReadMark()
  await chatRow(page, 'Harbour Yoga').click()
  await firstMark

  const secondMark = nextReadMark()
  sendFromHost(server.world, robin, HOST.HARBOUR_YOGA, 'The door code has changed.')
  await page.getByText('The door code has changed.').last().waitFor()
  await secondMark

  await press(page, 'Back')
  await chatRow(page, 'Harbour Yoga').getByText('The door code has changed.').waitFor()
  // The exact name allows nothing after "Inbox", unlike inboxTab, which accepts a longer name.
  await page.getByRole('tab', { name: 'Inbox', exact: true }).waitFor()
  assert.equal(await page.getByRole('img', { name: 'Unread messages' }).count(), 0)

  // After a reload nothing is left of what the page had noted itself, so the tab shows what the
  // server thinks is unread.
  await page.reload()
  await page.getByRole('tab', { name: 'Inbox', exact: true }).waitFor()
})

test('a search that found nothing can be emptied, and the member types on', async context => {
  const { page } = await openApp(context)
  await logIn(page)
  await inboxTab(page).click()
  const search = page.getByRole('textbox', { name: 'Search' })
  await search.fill('zzz')
  await page.getByText('No chats yet').waitFor()
  await search.fill('')
  // Unlike fill, this types into whatever has the focus. The letters arrive only if the search
  // field kept it while the empty result was replaced.
  await page.keyboard.type('iron')

  await chatRow(page, 'Ironline Fitness').waitFor()
  assert.equal(await search.inputValue(), 'iron')
})

test('a blocked host disappears from the chats, also after a restart', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('POST report-inappropriate-content', { status: 500, body: { error: 'Out of order' } })
  await openChat(page, 'Ironline Fitness')

  await press(page, 'Chat menu')
  await chooseFromMenu(page, 'Report Content')
  await page.getByText('Out of order').waitFor()
  // The error is already in sight, so a wrong thank-you would not be overlooked by coming later.
  assert.equal(await page.getByText('Report received. Thank you!').count(), 0)

  await press(page, 'Chat menu')
  await chooseFromMenu(page, 'Block User')
  await chatRow(page, 'Ironline Fitness').waitFor({ state: 'detached' })
  await chatRow(page, 'Harbour Yoga').waitFor()

  await page.reload()
  await inboxTab(page).click()
  // Waiting for another host shows that the list has loaded. In a list still empty, the count of 0
  // below would mean nothing.
  await chatRow(page, 'Harbour Yoga').waitFor()
  assert.equal(await chatRow(page, 'Ironline Fitness').count(), 0)
})
