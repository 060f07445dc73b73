/** What has succeeded isn't done again. */
export const doOnce = <Result>(step: () => Promise<Result>) => {
  let done: { result: Result } | undefined
  return async () => (done ??= { result: await step() }).result
}
