import type { QueryKey } from '@tanstack/react-query'

import type * as Constants from './queryKeys'
import type { QueryKeyShapes } from './queryKeyShapes'

type Name = keyof QueryKeyShapes

/** An id may still be unknown while its read waits. */
type Waiting<Shape extends unknown[]> = { [Position in keyof Shape]: Shape[Position] | undefined }

type PartOf<Value> = Value extends readonly unknown[] ? Value : Value extends object ? Partial<Value> : Value

type BeginningOf<Shape extends unknown[]> =
  Required<Shape> extends [infer First, ...infer Rest] ? [] | [PartOf<First>, ...BeginningOf<Rest>] : []

/** The whole key of one entry. A bare constant is the same key as the list that holds only it. */
export type PlavernQueryKey = {
  [N in Name]:
    | readonly [(typeof Constants)[N], ...Waiting<QueryKeyShapes[N]>]
    | ([] extends QueryKeyShapes[N] ? (typeof Constants)[N] : never)
}[Name]

/** How keys begin: reaches every entry whose key goes on from there. The empty list reaches all. */
export type QueryKeyFilter =
  | readonly []
  | {
      [N in Name]: (typeof Constants)[N] | readonly [(typeof Constants)[N], ...BeginningOf<QueryKeyShapes[N]>]
    }[Name]

export const toQueryKey = (key: PlavernQueryKey | QueryKeyFilter): QueryKey =>
  typeof key === 'string' ? [key] : key
