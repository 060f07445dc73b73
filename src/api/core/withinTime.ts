/** Fails once the time is over, and tells the step by its signal. */
export const withinTime = async <Result>(
  limitMs: number,
  step: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> => {
  const request = new AbortController()
  const limit = new Promise<never>((_resolve, reject) =>
    request.signal.addEventListener('abort', () => reject(new Error('It took too long'))),
  )
  const timer = setTimeout(() => request.abort(), limitMs)
  try {
    // A call that waits for a renewed login hears of the end only after it.
    return await Promise.race([step(request.signal), limit])
  } finally {
    clearTimeout(timer)
  }
}
