/*
 * Uses the feed as a member would: answers polls, likes, comments, scrolls far down and refreshes.
 * A refused change has to be taken back, and an accepted like has to show both on the page of the
 * post and in the list below it. Some tests alter `server.world.posts` while the app is running;
 * what appears next, and which requests were recorded, tells what was read again.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { press } from './support/controls'
import { closeBrowser, logIn, openApp } from './support/openApp'

after(closeBrowser)

const POLL_POST = 'A new hour on Saturdays?'

const openFeed = async (page: Page) => {
  await logIn(page)
  await page.getByRole('tab', { name: 'Feed' }).click()
  await page.getByText(POLL_POST).waitFor()
}
const postsButton = (page: Page, name: RegExp) => page.getByRole('button', { name }).first()

test('a poll that the server refuses shows the earlier answer again', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('PUT polls/answer', { status: 500, body: { error: 'Out of order' } })
  const [post] = server.world.posts
  assert.ok(post)
  // A post without a text, a question without options and a gap among them: the rest is shown.
  const pollQuestions = [{ id: 9, content: 'When?' }, ...post.pollQuestions, null]
  Object.assign(post, { postBody: null, pollQuestions })
  await openFeed(page)
  await page.getByText(POLL_POST).click()

  // The number of votes is part of an option's name, so name and state together tell whether a
  // vote counts.
  const option = (name: string, isChosen: boolean) => page.getByRole('radio', { name, checked: isChosen })
  await option('Slow flow 14', false).click()
  await page.getByText('Out of order').waitFor()
  await option('Slow flow 14', false).waitFor()

  await option('Slow flow 14', false).click()
  await option('Slow flow 15', true).waitFor()
  // A changed answer moves the vote: one option falls from 15 to 14, the other rises from 21 to
  // 22.
  await option('Reformer Pilates 21', false).click()
  await option('Slow flow 14', false).waitFor()
  await option('Reformer Pilates 22', true).waitFor()
})

test('a like is taken back when the server refuses it, and counts everywhere when it agrees', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('POST like', { status: 500, body: { error: 'Out of order' } })
  await openFeed(page)

  await postsButton(page, /^Like, 18/).click()
  await page.getByText('Out of order').waitFor()
  await postsButton(page, /^Like, 18/).click()
  await postsButton(page, /^Like, 19/).waitFor()

  await page.getByText(POLL_POST).click()
  // The post lies above the feed, hence the last match. The like is withdrawn here, and the feed
  // must show 18 as well after going back.
  await page.getByRole('button', { name: 'Like, 19' }).last().click()
  await page.getByRole('button', { name: 'Like, 18' }).last().waitFor()
  await press(page, 'Back')
  await postsButton(page, /^Like, 18/).waitFor()
})

test('a comment and a reply to another one are counted in the feed', async context => {
  const { page, server } = await openApp(context)
  server.answerNext('GET replies', { status: 500, body: { error: 'No replies today' } })
  await openFeed(page)
  await postsButton(page, /^Comments, 2/).click()
  await page.getByText('Yin with live music, please!').waitFor()

  const field = page.getByRole('textbox', { name: 'Your message' })
  await page.getByRole('button', { name: 'Reply' }).last().click()
  await page.getByText(/^Replying to/).waitFor()
  await page.getByText('No replies today').waitFor()
  await press(page, 'Load More')
  // The latest reply gives way to all of them.
  await page.getByText('Yes! Count me in.').waitFor()
  server.answerNext('POST reply', { status: 400, body: { error: 'Out of order' } })
  await field.fill('Me, too!')
  await press(page, 'Send')
  await page.getByText('Out of order').waitFor()
  // Nothing is typed again: the refused text and the reply it belongs to must have been kept.
  await press(page, 'Send')
  await page.getByText(/^Replying to/).waitFor({ state: 'detached' })
  await page.getByText('Me, too!', { exact: true }).last().waitFor()

  await field.fill('Saturday is perfect.')
  await press(page, 'Send')
  await page.getByText('Saturday is perfect.').last().waitFor()
  // The reply hangs on comment 100, while the text sent after it is a comment of its own, since a
  // sent reply ends the replying.
  const [reply, comment] = server.world.comments.slice(-2)
  assert.deepEqual([reply?.parentId, comment?.parentId], [100, null])

  await press(page, 'Back')
  await postsButton(page, /^Comments, 3/).waitFor()
})

test('who comes back after long scrolling keeps the place, whatever failed, and only the newest posts are read again', async context => {
  const { page, server } = await openApp(context)
  const [pattern] = server.world.posts
  assert.ok(pattern)
  // The full stop ends the number: `getByText` finds parts of a text, and `News 3` would also meet
  // `News 30`.
  const write = (id: number) => ({ ...pattern, id, postTitle: `News ${id}.` })
  server.world.posts = Array.from({ length: 30 }, (_, index) => write(30 - index))
  await logIn(page)
  await page.getByRole('tab', { name: 'Feed' }).click()
  await page.getByText('News 30.').waitFor()
  server.answerNext('GET feed', { status: 500, body: { error: 'Out of order' } })
  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, -400)
  await page.getByText('Out of order').waitFor()
  while (!(await page.getByText('News 12.').isVisible())) {
    await page.mouse.wheel(0, 2000)
    await page.waitForTimeout(50)
  }

  server.answerNext('GET feed/post/*', { body: { ...write(12), attachments: 'two of them' } })
  await page.getByText('News 12.').click()
  await press(page, 'Try again')
  await page.getByRole('radio').first().waitFor()
  server.world.posts.unshift(write(31))
  // Marks the end of the requests so far, so that only those after the return are counted.
  const readBefore = server.requests.length
  const refresh = page.waitForResponse(/\/feed\?/)
  await press(page, 'Back')
  await refresh
  // The newest posts have been read again by now, yet the old one must still be in view.
  assert.equal(await page.getByText('News 12.').isVisible(), true)

  await page.getByRole('tab', { name: 'Feed' }).click()
  await page.getByText('News 31.').waitFor()
  const reads = server.requests.slice(readBefore).filter(({ path }) => path.endsWith('/feed'))
  assert.deepEqual(
    reads.map(({ query }) => query.page),
    ['1'],
  )
})

test('a pull brings every post up to date, also when a post is liked meanwhile; a deleted one goes', async context => {
  const { page, server } = await openApp(context)
  await openFeed(page)
  // Scrolls on until the title is in view, with no limit of its own. The pointer has to be over
  // the list for the wheel to move it.
  const scrollTo = async (title: string) => {
    await page.mouse.move(200, 500)
    while (!(await page.getByText(title).isVisible())) {
      await page.mouse.wheel(0, 600)
      await page.waitForTimeout(100)
    }
  }
  // As many as a page holds: the next one brings nothing new.
  const [latest] = server.world.posts
  assert.ok(latest)
  server.world.posts.unshift(...[31, 32, 33].map(id => ({ ...latest, id })))
  await scrollTo('Ruth is back from leave')
  // Both objects are held before the list changes: the title of the deleted post is still needed,
  // and the other one is corrected in place later.
  const [deleted, corrected] = [4, 5].map(id => server.world.posts.find(post => post.id === id))
  assert.ok(deleted && corrected)
  server.world.posts = server.world.posts.filter(post => post !== deleted)
  await page.getByText(deleted.postTitle).click()
  await page.getByText('This post is no longer available.').waitFor()
  await press(page, 'Back')
  await page.getByText(deleted.postTitle).waitFor({ state: 'detached' })
  await scrollTo(corrected.postTitle)

  corrected.postTitle = 'Four Days by the Sea: sold out'
  await page.getByRole('tab', { name: 'Feed' }).click()
  await postsButton(page, /^Like, 18/).waitFor()
  await page.waitForTimeout(1000)
  // The delay keeps the pull under way while the post is liked. `waitForRequest` returns as soon
  // as the request leaves, not when its answer is there, so the like falls in between. The new
  // title must still arrive.
  server.answerNext('GET feed', { delay: 1000 })
  const refresh = page.waitForRequest(/\/feed\?/)
  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, -400)
  await refresh
  await postsButton(page, /^Like, 18/).click()
  await postsButton(page, /^Like, 19/).waitFor()
  await scrollTo(corrected.postTitle)
})
