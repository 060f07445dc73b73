/** A refusal that the interface foresees: it reaches the app as an answer, not as a fault of either side. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: { error: unknown; message?: string; errorCode?: string },
  ) {
    super(String(body.error))
  }
}

/** The app shows `error` to the member, so it reads as a sentence. */
export const refuse = (status: number, error: string, errorCode?: string) =>
  new Refusal(status, { error, message: error, errorCode })

export const found = <Item>(item: Item | null | undefined, what: string): Item => {
  if (item === undefined || item === null) throw refuse(404, `${what} not found`)
  return item
}
