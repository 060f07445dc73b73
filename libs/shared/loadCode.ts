const RETRY_DELAY_MS = 1000

const sleep = (duration: number) => new Promise(resolve => setTimeout(resolve, duration))

/** Imports code that is first needed now. A browser fetches it: without a connection it comes later. */
export const loadCode = async <Code>(load: () => Promise<Code>): Promise<Code> => {
  try {
    return await load()
  } catch {
    await sleep(RETRY_DELAY_MS)
    return loadCode(load)
  }
}
