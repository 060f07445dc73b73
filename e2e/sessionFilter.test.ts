/*
 * Drives the app in a browser to show that a tag filter and a teacher filter combine, outlive a
 * page reload and can be cleared again. The test plants three classes of its own before logging
 * in, and the counts it waits for (3, 1, 1 and 3) follow from them. The reload drops whatever the
 * page held in memory, so a filter that still applies afterwards was stored elsewhere.
 */
import { after, test } from 'node:test'

import type { Page } from 'playwright-core'

import { TAG } from '../dev/server/world/tags'
import { TEACHER } from '../dev/server/world/teachers'
import { closeBrowser, logIn, openApp } from './support/openApp'
import { card, dayButton, openSchedule, planClasses } from './support/scheduleSteps'

after(closeBrowser)

/**
 * The section is a zero-based position among the buttons named Select, so a section has to keep
 * that button after a choice or the later positions would shift.
 */
const chooseFrom = async (page: Page, section: number, name: string) => {
  await page.getByRole('button', { name: 'Select' }).nth(section).click()
  await page.getByRole('checkbox', { name }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
}
const TAGS = 1
const STAFF = 2

test('a filter narrows the schedule and is still there after a restart', async context => {
  const { page, server } = await openApp(context)
  planClasses(server.world, 1, [
    { name: 'Wild', tagIds: [TAG.DYNAMIC], teacherIds: [TEACHER.JONAH] },
    { name: 'Calm', tagIds: [TAG.GENTLE], teacherIds: [TEACHER.AMARA] },
    { name: 'Calm with Jonah', tagIds: [TAG.GENTLE], teacherIds: [TEACHER.JONAH] },
  ])
  await logIn(page)
  await openSchedule(page)
  await dayButton(page, 1).click()
  await page.getByText('3 classes').waitFor()

  await page.getByRole('button', { name: 'Filter: 0' }).click()
  await chooseFrom(page, TAGS, 'Gentle')
  await chooseFrom(page, STAFF, 'Jonah Reed')
  await page.getByRole('button', { name: 'Apply' }).click()
  // Wild fails on the tag and Calm on the teacher, which leaves one class. Without the exact
  // match, "11 classes" would do as well.
  await page.getByText('1 class', { exact: true }).waitFor()
  await card(page, 'Calm with Jonah').waitFor()

  await page.reload()
  await openSchedule(page)
  await dayButton(page, 1).click()
  await page.getByText('1 class', { exact: true }).waitFor()

  await page.getByRole('button', { name: 'Filter: 2' }).click()
  await page.getByText('Jonah Reed').last().waitFor()
  await page.getByRole('button', { name: 'Clear' }).last().click()
  await page.getByRole('button', { name: 'Apply' }).click()
  await page.getByText('3 classes').waitFor()
})
