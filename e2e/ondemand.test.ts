/*
 * Plays videos and audio, buys a video and a course, and works through a course and a quiz. The
 * thread through much of it is the `watched-seconds` report: the player sends it, and it is what
 * opens the next item of a course. `watch` and `hearInStretches` begin on the page of an item and
 * wait for that report before they leave the player. Purchases and quiz answers meet failures set
 * on the server beforehand, from which the page must offer a way on.
 */
import assert from 'node:assert/strict'
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { ACCOUNT } from '../dev/server/world/people'
import { after as later, DAY } from '../dev/server/world/time'
import { acceptDocuments, CHECKOUT_VALUES, payButton, payOnLastPage } from './support/checkoutSteps'
import { button, press } from './support/controls'
import { closeBrowser, openApp, KIM } from './support/openApp'
import { openHostTab } from './support/openHostTab'

after(closeBrowser)

/** Watches until the app has told the server so. */
const watch = async (page: Page, label: string) => {
  // The wait begins before the press, so a quick report isn't missed.
  const reported = page.waitForResponse(/watched-seconds$/)
  await press(page, label)
  const answer = await reported
  // A double tap leaves the player only.
  await button(page, 'Back').last().dblclick()
  return { path: new URL(answer.url()).pathname, body: answer.request().postDataJSON() as unknown }
}

/** Four seconds, a pause, and the fifth one. */
const hearInStretches = async (page: Page) => {
  await press(page, 'Play Audio')
  const player = page.locator('video')
  // Runs in the page and looks at the player every 100 ms, so the pause falls just after second 4.
  await player.evaluate(async (video: HTMLVideoElement) => {
    while (video.currentTime < 4) await new Promise(resolve => setTimeout(resolve, 100))
    video.pause()
    await new Promise(resolve => setTimeout(resolve, 100))
    await video.play()
  })
  // The report is due after five seconds. Four are played, so one more is enough; a count that
  // started over at the pause would need five and miss the limit of four.
  await page.waitForResponse(/watched-seconds$/, { timeout: 4000 })
  await press(page, 'Back')
}

test('a stream is watched and becomes a favourite on Home', async context => {
  const { page } = await openApp(context)
  await openHostTab(page, 'Harbour Yoga', 'On-demand')

  await page.getByText('Sun salutations, slowly').click()
  const { path, body } = await watch(page, 'Watch now')
  assert.match(path, /hosts\/1\/collections\/videos\/102\/watched-seconds$/)
  assert.deepEqual(body, { secondsWatched: 5 })

  await press(page, 'Ten-minute mornings')
  await page.getByText('Breath of fire').click()
  await page.getByText('Breath of fire: 8 minutes').waitFor()
  await press(page, 'Back')

  await press(page, 'Favorite video')
  await button(page, 'Remove from favorites').waitFor()
  await press(page, 'Back')
  await press(page, 'Back')
  // Two steps back lead to Home, where the video must now be listed.
  await button(page, /Sun salutations, slowly/).click()
  await button(page, 'Remove from favorites').waitFor()
})

test('a video without access is bought and watched', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openHostTab(page, 'Harbour Yoga', 'On-demand', KIM)
  await page.getByText('Sun salutations, slowly').click()
  await press(page, 'Buy now')

  await payButton(page).click()
  await page.getByText('Additional information').waitFor()
  // Set after the first page of the checkout, so that the failures meet the video once it's
  // bought.
  server.answerNext('GET collections/videos/*', { status: 500, times: 2 })
  await payButton(page).click()
  await press(page, 'Go to video')
  await press(page, 'Try again')
  await watch(page, 'Watch now')
  assert.equal(server.world.receipts.at(-1)?.total, 4)
})

test('a bought course is open at once, and says so in the list', async context => {
  const { page, server } = await openApp(context, { values: CHECKOUT_VALUES })
  acceptDocuments(server)
  await openHostTab(page, 'Harbour Yoga', 'On-demand', KIM)
  await page.getByRole('tab', { name: 'Courses' }).click()
  await page.getByText('Understand Your Breath').click()
  await press(page, 'Buy now')

  await payOnLastPage(page)
  await press(page, 'Go to course')
  await button(page, /^What did you notice/).waitFor()
  assert.equal(await button(page, 'Buy now').count(), 0)
  await press(page, 'Back')
  await button(page, /Purchased\s*Understand Your Breath/).waitFor()
})

test('the next item of a course opens once the one before it was watched', async context => {
  const { page } = await openApp(context)
  await openHostTab(page, 'Klangwerk', 'On-demand')
  await page.getByRole('tab', { name: 'Courses' }).click()
  await page.getByText('Read Music in Two Weeks').click()

  const audio = button(page, /^Hear the difference/)
  const pdf = button(page, /The staff, to print/)
  await audio.waitFor()
  assert.ok(await audio.isDisabled())

  // The report arrives only when the member is back at the course.
  await page.route(/watched-seconds$/, route => page.waitForTimeout(1500).then(() => route.continue()), {
    times: 1,
  })
  await press(page, /^Lines and spaces/)
  // Waits for the request and not the answer, since the route holds it for 1.5 seconds. The member
  // is thus back at the course before the server knows.
  const reported = page.waitForRequest(/watched-seconds$/)
  await press(page, 'Watch now')
  await reported
  await press(page, 'Back')
  await press(page, 'Back')
  // Unlike `audio`, this locator matches only an enabled button, so it waits for the lock to go.
  await page.getByRole('button', { name: /^Hear the difference/, disabled: false }).waitFor()
  assert.ok(await pdf.isDisabled())

  await audio.click()
  await hearInStretches(page)
  await press(page, 'Read Music in Two Weeks')
  await pdf.click()
  await press(page, 'View PDF')
  // `owner` is the iframe element itself: its presence is checked, not what the PDF shows.
  await page.frameLocator('iframe[title="PDF"]').owner().waitFor()
})

test('a quiz is sent again after a failure, and shows which answer was wrong', async context => {
  const { page, server } = await openApp(context)
  const longAgo = later(server.world.now(), -9 * DAY)
  // Puts the course into the member's hands without a purchase, dated nine days back.
  server.world.courseRentals.push({ memberId: ACCOUNT.ROBIN, courseId: 1, rentedAt: longAgo })
  // The second before the refusal leaves time to press Back while the answers are on their way.
  server.answerNext('POST quizzes/*/submit', { status: 400, body: { error: 'Out of order' }, delay: 1000 })
  await openHostTab(page, 'Harbour Yoga', 'On-demand')
  await page.getByRole('tab', { name: 'Courses' }).click()
  await page.getByText('Understand Your Breath').click()
  await press(page, /^What did you notice/)
  await press(page, 'Start the quiz')

  await page.getByRole('radio', { name: 'The biceps' }).click()
  await page.getByRole('checkbox', { name: 'Humming' }).click()
  await press(page, 'Submit')
  // The answers aren't left behind before they have arrived.
  await press(page, 'Back')
  await page.getByText('Out of order').waitFor()
  // No answer is chosen again: the first choices must have survived both the failure and the press
  // on Back.
  await press(page, 'Submit')

  // The biceps are marked wrong below, so the one right answer is Humming.
  await page.getByText('You got 1/2 answers correct!').waitFor()
  await press(page, /^Which muscle does most of the work\?.*Wrong answer/)
  await page.getByRole('radio', { name: 'The biceps', checked: true }).last().waitFor()
  await press(page, 'Back')
  await press(page, 'Exit')
  await button(page, 'Start the quiz').waitFor()
})
