/*
 * Turns the parameters of an address into nested values, which stay texts, and splits and decodes
 * paths.
 */
import { isRecord } from './fields'

/** Reads `a=1`, `list[]=1&list[]=2` and `record[key]=value`. */
export const readParameters = (parameters: URLSearchParams) => {
  const values: Record<string, unknown> = {}
  for (const [name, value] of parameters) {
    // A plain name doesn't match, so `outer` falls back to the whole name and `inner` stays
    // undefined; `list[]` gives an empty `inner`, `record[key]` gives "key".
    const [, outer = name, inner] = /^([^[]+)\[([^\]]*)\]$/.exec(name) ?? []
    const existing = values[outer]
    if (inner === undefined) values[outer] = value
    else if (inner === '') values[outer] = [...(Array.isArray(existing) ? existing : []), value]
    else values[outer] = { ...(isRecord(existing) ? existing : {}), [inner]: value }
  }
  return values
}

export const pathPieces = (path: string) => path.split('/').filter(piece => piece !== '')

export const decodePath = (path: string) => {
  try {
    return decodeURIComponent(path)
  } catch {
    // Not an encoding at all: it stands for itself.
    return path
  }
}
