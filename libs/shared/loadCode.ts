const RETRY_DELAY_MS = 1000

const sleep = (duration: number) => new Promise(resolve => setTimeout(resolve, duration))

/** A browser fetches code when it's first needed; this is the bundler's name for a piece that didn't come. */
const isUnfetched = (failure: unknown) => failure instanceof Error && failure.name === 'AsyncRequireError'

/** Imports code that is first needed now. Without a connection it comes later; any other failure is final. */
export const loadCode = async <Code>(load: () => Promise<Code>): Promise<Code> => {
  try {
    return await load()
  } catch (failure) {
    if (!isUnfetched(failure)) throw failure
    await sleep(RETRY_DELAY_MS)
    return loadCode(load)
  }
}
