/**
 * All journeys begin on a Wednesday at ten in Rome, whenever they run: what a schedule shows and a card
 * offers depends on the hour. `JOURNEY_START` plays them at another time.
 */
const START = new Date(process.env.JOURNEY_START ?? '2026-12-09T09:00:00Z')

/** It runs in the page too, so it knows nothing but its argument. */
export const setClocksForward = (byMs: number) => {
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, args: []) => (args.length > 0 ? new RealDate(...args) : new RealDate(Date.now())),
    get: (RealDate, name) => (name === 'now' ? () => RealDate.now() + byMs : Reflect.get(RealDate, name)),
  })
}

export const CLOCK_SHIFT_MS = START.getTime() - Date.now()
