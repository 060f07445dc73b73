import type { Page } from 'playwright-core'

import type { LocalServer } from '../../dev/server/localServer'
import { HOUR, after } from '../../dev/server/world/time'
import { homeTab, press } from './controls'
import { logIn, openApp } from './openApp'

export const CHECKOUT_VALUES = { APP_SCHEME: 'plavern' }

/** The one button that ends a checkout page; the page beneath keeps its own. */
export const payButton = (page: Page) => page.getByTestId('pay-button').last()

/** The end of every purchase that went well. */
export const seeConfirmation = (page: Page) => page.getByText('You are all set!').waitFor()

/** Everybody has agreed to all of every host's documents. */
export const acceptDocuments = ({ world }: LocalServer) => {
  const types = ['waiver', 'privacy-policy', 'membership-waiver', 'child-waiver']
  const accounts = world.people.flatMap(({ memberId, children }) => [
    memberId,
    ...children.map(({ id }) => id),
  ])
  for (const account of accounts) {
    for (const hostId of world.hostRules.keys()) {
      for (const type of types) world.acceptedWaivers.add(`${account}/${hostId}/${type}`)
    }
  }
}

/** Answers what some hosts want to know about everybody. */
export const giveBirthday = async (page: Page) => {
  await press(page, 'Date of birth')
  await page.getByLabel('Select a date').last().fill('1988-05-14')
  await press(page, 'Confirm')
}

/** The next class of that name from tomorrow on, one with free places if there is any. */
export const findClass = ({ world }: LocalServer, name: string) => {
  const classes = world.sessions.filter(
    candidate => candidate.name === name && candidate.startsAt > after(world.now(), 24 * HOUR),
  )
  const session =
    classes.find(({ othersBooked, capacity }) => othersBooked < (capacity ?? Infinity)) ?? classes[0]
  if (!session) throw new Error(`The demo world has no ${name}`)
  return session
}

/** What the phone does with a link to the class's checkout. */
export const handOverClassLink = (page: Page, server: LocalServer, name: string) =>
  page.evaluate(
    link => dispatchEvent(new CustomEvent('plavern-link', { detail: link })),
    `plavern://s/${findClass(server, name).id}`,
  )

export const followClassLink = async (page: Page, server: LocalServer, name: string) => {
  await handOverClassLink(page, server, name)
  await payButton(page).or(page.getByRole('alert')).first().waitFor()
}

export const openClassCheckout = async (
  page: Page,
  server: LocalServer,
  name: string,
  member?: Parameters<typeof logIn>[1],
) => {
  await logIn(page, member)
  await homeTab(page).waitFor()
  await followClassLink(page, server, name)
}

/** What Lunch Express costs with a card. */
export const CLASS_TOTAL = '$18.45'

/** Chooses a card for Lunch Express and answers its one question: only the press is missing. */
export const fillInCheckout = async (page: Page) => {
  await press(page, 'Card')
  await page.getByText(CLASS_TOTAL).first().waitFor()
  await payButton(page).click()
  await page.getByText('Longer').click()
}

/** Past the page with the host's questions. */
export const payOnLastPage = async (page: Page) => {
  await payButton(page).click()
  await page.getByText('Additional information').waitFor()
  await payButton(page).click()
}

type OpenAppArgs = Parameters<typeof openApp>

/** A class that only has to be paid. */
export const openReadyCheckout = async (
  context: OpenAppArgs[0],
  simulation?: NonNullable<OpenAppArgs[1]>['simulation'],
) => {
  const app = await openApp(context, { values: CHECKOUT_VALUES, simulation })
  const { page, server } = app
  acceptDocuments(server)
  await openClassCheckout(page, server, 'Lunch Express')
  await fillInCheckout(page)
  return app
}

export const payCalls = ({ requests }: LocalServer) =>
  requests.filter(({ method, path }) => method === 'POST' && path.endsWith('/pay'))
