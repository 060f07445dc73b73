declare global {
  var plavernValues: Record<string, string> | undefined
}

/**
 * Build values that a page brings along in place of the built ones: one web build then serves any edition,
 * in previews and tests. Phones have none.
 */
export const startValues: Record<string, string | undefined> = globalThis.plavernValues ?? {}
