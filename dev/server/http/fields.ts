/**
 * Shapes of what the app sends. A field reads one value or throws a `Mismatch` that says what it
 * expected where, so that a wrong request shows up in a test as a sentence.
 */
export type Field<Value> = (value: unknown, place: Place) => Value

type Place = {
  name: string
  /** Addresses and forms carry every value as text. */
  isAllText: boolean
}

export type Fields = Record<string, Field<unknown>>
export type ValuesOf<Shape extends Fields> = { [Name in keyof Shape]: ReturnType<Shape[Name]> }

export class Mismatch extends Error {}

const expected = (what: string, value: unknown, { name }: Place) =>
  new Mismatch(`${name}: expected ${what}, got ${value === undefined ? 'nothing' : JSON.stringify(value)}`)

export const text: Field<string> = (value, place) => {
  if (typeof value !== 'string') throw expected('a text', value, place)
  return value
}

export const integer: Field<number> = (value, place) => {
  const number = place.isAllText && typeof value === 'string' && value !== '' ? Number(value) : value
  if (typeof number !== 'number' || !Number.isInteger(number)) throw expected('a whole number', value, place)
  return number
}

/** Amounts travel as numbers or as decimal texts. */
export const decimal: Field<number> = (value, place) => {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value
  if (typeof number !== 'number' || !Number.isFinite(number)) throw expected('a decimal', value, place)
  return number
}

export const flag: Field<boolean> = (value, place) => {
  if (typeof value === 'boolean') return value
  if (place.isAllText && (value === 'true' || value === 'false')) return value === 'true'
  throw expected('true or false', value, place)
}

export const instant: Field<Date> = (value, place) => {
  const date = typeof value === 'string' && /^\d{4}-\d\d-\d\dT/.test(value) ? new Date(value) : undefined
  if (!date || Number.isNaN(date.getTime())) throw expected('a date with a time', value, place)
  return date
}

export const day: Field<string> = (value, place) => {
  if (typeof value !== 'string' || !/^\d{4}-\d\d-\d\d$/.test(value))
    throw expected('a day (YYYY-MM-DD)', value, place)
  return value
}

export const oneOf =
  <const Value extends string | number | boolean>(...values: Value[]): Field<Value> =>
  (value, place) => {
    const found = values.find(known => known === value || (place.isAllText && String(known) === value))
    if (found === undefined) throw expected(`one of ${values.join(', ')}`, value, place)
    return found
  }

/** A value that the server keeps or ignores as it comes. */
export const anything: Field<unknown> = value => value

export const optional =
  <Value>(field: Field<Value>): Field<Value | undefined> =>
  (value, place) =>
    value === undefined ? undefined : field(value, place)

export const nullable =
  <Value>(field: Field<Value>): Field<Value | null> =>
  (value, place) =>
    value === null ? null : field(value, place)

export const listOf =
  <Value>(field: Field<Value>): Field<Value[]> =>
  (value, place) => {
    if (!Array.isArray(value)) throw expected('a list', value, place)
    return value.map((item, index) => field(item, { ...place, name: `${place.name}[${index}]` }))
  }

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Exactly these fields: one the interface doesn't know is as wrong as a missing one. */
export const record =
  <Shape extends Fields>(shape: Shape): Field<ValuesOf<Shape>> =>
  (value, place) => {
    if (!isRecord(value)) throw expected('a record', value, place)
    const unknown = Object.keys(value).find(name => !(name in shape))
    if (unknown) throw new Mismatch(`${place.name}.${unknown}: not part of the interface`)
    const entries = Object.entries(shape).map(([name, field]) => [
      name,
      field(value[name], { ...place, name: `${place.name}.${name}` }),
    ])
    return Object.fromEntries(entries)
  }
