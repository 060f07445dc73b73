import { startValues } from './startValues'

export type WhitelabelHost = { id: number; name: string }

/** What a branded or corporate build is made for. A generic build has an empty record. */
type WhitelabelRecord = {
  HOSTS?: WhitelabelHost[]
  CORPORATE?: { id: number }
  PRIMARY_COLOR?: string | null
}

// The bundler writes the value in place of exactly this expression.
const builtRecord = process.env.EXPO_PUBLIC_WHITELABEL_CONFIG
const record = startValues.WHITELABEL_CONFIG ?? builtRecord

export const whitelabelConfig: WhitelabelRecord = record ? JSON.parse(record) : {}
