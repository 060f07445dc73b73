import type { Script } from './script'
import type { PlayedPayment } from './world/transactions'
import type { World } from './world/world'

/**
 * What a test does with a server. A call is named by its method and the end of its path, "*" being any one
 * piece; each step counts once unless told, and steps for the same call are taken in their order:
 *
 *     server.answerNext('GET entities-count', { status: 500, body: { error: 'Out of order' } })
 *     server.answerNext('POST pay', { delay: 2000 })    the usual answer, but late
 *     server.dropNext('POST pay')      lost on the way there: nothing is bought
 *     server.loseAnswer('POST pay')    lost on the way back: it is bought, and the app doesn't know
 *     server.replaceAnswer('POST pay', { status: 504 })    it is bought, and the app hears something else
 *     server.playNextPayment({ answer: 'redirect', outcome: 'voided' })
 *
 * `requests` tells what the app asked, `world` what has become of it. `violations` lists what a right app
 * never sends, a wrong price among it, and should be empty at the end.
 */
export type LocalServer = Pick<
  Script,
  'answerNext' | 'dropNext' | 'loseAnswer' | 'replaceAnswer' | 'requests' | 'violations'
> & {
  url: string
  outsideUrl: string
  world: World
  /** Decides over the next payment, in place of the card's last digits. */
  playNextPayment: (payment: PlayedPayment) => void
  /** Access tokens issued from now on last so long. */
  tokensLive: (seconds: number) => void
  refuseRenewals: () => void
  /** Back to the first day: a fresh world, an empty script and empty logs. */
  reset: () => void
  close: () => Promise<void>
}
