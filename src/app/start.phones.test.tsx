/** @jest-environment node */
import { configure, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'

import type { LocalServer } from '../../dev/server/localServer'
import { DEMO_MEMBER } from '../../dev/server/world/people'
import { setClocksForward } from '../../e2e/support/journeyClock'
import { loadAllScreens, loadApp, startServerOfApp } from './testing/loadApp'

// The first time, before its cache is filled, Jest reads each screen's libraries slowly.
const PATIENCE_MS = 300_000
configure({ asyncUtilTimeout: PATIENCE_MS / 5 })

/** A Thursday morning: at noon there is a class to pay for. */
const CLASS_DAY = new Date('2026-12-10T09:00:00Z')

let server: LocalServer

beforeAll(async () => {
  // Comes before the server starts, so that whatever it derives from the clock falls on the class
  // day. The shift is the distance from now to that morning.
  setClocksForward(CLASS_DAY.getTime() - Date.now())
  server = await startServerOfApp()
})
afterAll(async () => {
  const { queryClient } = await import('@/api/queries/queryClient')
  queryClient.clear()
  await server.close()
})

/**
 * Takes the last match unless told otherwise, since a text may stand in a heading as well as on
 * its button, or on a page further down. `findAllByText` rejects when nothing turns up, so a
 * missing text fails the test here.
 */
const press = async (text: string, place = -1) => {
  const found = await screen.findAllByText(text)
  const target = found.at(place)
  if (target) fireEvent.press(target)
}

it(
  'leads from the welcome page to a price to pay',
  async () => {
    render(await loadApp())

    await press('Log In')
    fireEvent.changeText(await screen.findByLabelText('Email'), DEMO_MEMBER.email)
    fireEvent.changeText(await screen.findByLabelText('Password'), DEMO_MEMBER.password)
    await press('Log In')
    // Only there the terms are asked for.
    if (Platform.OS === 'android') await press('Accept')

    // Each tab is followed by a wait for words of its own, so a tab that fails to load is caught
    // at its own step.
    await press('Feed')
    await screen.findByText('Posts')
    await press('Inbox')
    await screen.findByText('No messages yet')
    await press('Account')
    await screen.findByText('Log out')
    await press('Home')
    await screen.findByText('Upcoming for you')

    // Place 0 takes the first match, in case the name shows more than once.
    await press('Harbour Yoga', 0)
    await press('Classes')
    await press('Lunchtime Flow')
    await press('Book now')
    await press('Card')
    await screen.findAllByText('£12.00')
    expect(server.violations).toEqual([])
    // Comes last, so that no screen is still being imported when Jest takes the environment down.
    await loadAllScreens()
  },
  PATIENCE_MS,
)
