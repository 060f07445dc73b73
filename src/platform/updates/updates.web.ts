/*
 * Plays the update service in a browser with two entries in the tab storage, one for the pending
 * package and one for the running one. A check compares the simulated offer with the newest stored
 * package, a download follows the simulated progress, and install writes the pending entry. That
 * entry becomes the running one when this module loads.
 */
import { simulated, type SimulatedPackage } from '../simulation'
import { tabStorage } from '../tabStorage'
import type { LocalPackage, RemotePackage, Updates } from './types'

/**
 * The update service as a simulation: a "restart" loads the page again, and what was installed before it
 * counts as running from then on. The scripts stay the same.
 */
const RUNNING_ENTRY = 'plavern-update-running'
const PENDING_ENTRY = 'plavern-update-pending'
const POLL_MS = 50

/**
 * A missing entry is parsed as the text 'null' and comes out as undefined.
 */
const readEntry = (entry: string): SimulatedPackage | undefined =>
  JSON.parse(tabStorage.getItem(entry) ?? 'null') ?? undefined

const runPendingPackage = () => {
  const pending = tabStorage.getItem(PENDING_ENTRY)
  if (!pending) return
  tabStorage.setItem(RUNNING_ENTRY, pending)
  tabStorage.removeItem(PENDING_ENTRY)
}
// Runs on import, before a reader below can be called, so that after a reload the package already
// counts as running.
runPendingPackage()

const restartIfPending = () => {
  if (tabStorage.getItem(PENDING_ENTRY)) globalThis.location?.reload()
}

const toLocalPackage = (content: SimulatedPackage, isPending: boolean): LocalPackage => ({
  ...content,
  isPending,
  failedInstall: false,
  install: async mode => {
    // A package that already runs is not stored as pending again.
    if (content.packageHash !== readEntry(RUNNING_ENTRY)?.packageHash)
      tabStorage.setItem(PENDING_ENTRY, JSON.stringify(content))
    if (mode === 'immediate') restartIfPending()
  },
})

const sleep = (duration: number) => new Promise(resolve => setTimeout(resolve, duration))

const toRemotePackage = (content: SimulatedPackage): RemotePackage => ({
  failedInstall: false,
  ...content,
  isPending: false,
  download: async onProgress => {
    // The simulation is read anew in each round, so that a change in progress or a failure is
    // noticed at the next poll. A `downloaded` of 0.4 reports 40 of 100 bytes, and 1 ends the
    // loop.
    for (;;) {
      const { downloaded, isDownloadFailing } = simulated('updates')
      if (isDownloadFailing) throw new Error('The simulated download failed')
      onProgress({ receivedBytes: downloaded * 100, totalBytes: 100 })
      if (downloaded >= 1) return toLocalPackage(content, false)
      await sleep(POLL_MS)
    }
  },
})

const readRunningPackage = async () => {
  const running = readEntry(RUNNING_ENTRY)
  return running ? toLocalPackage(running, false) : null
}

const readLatestPackage = async () => {
  const pending = readEntry(PENDING_ENTRY)
  return pending ? toLocalPackage(pending, true) : readRunningPackage()
}

export const updates: Updates = {
  wrapRoot: root => root,
  checkForUpdate: async () => {
    const { offered } = simulated('updates')
    const latest = await readLatestPackage()
    return offered && offered.packageHash !== latest?.packageHash ? toRemotePackage(offered) : null
  },
  readRunningPackage,
  readLatestPackage,
  restartIfPending,
  confirmStart: async () => undefined,
}
