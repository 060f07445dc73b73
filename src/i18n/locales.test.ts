/*
 * Compares each translated table with the English one, key by key.
 */
import german from './locales/de.json'
import english from './locales/en.json'
import spanish from './locales/es.json'
import french from './locales/fr.json'
import italian from './locales/it.json'
import type { TranslationTable } from './translations'

const source: TranslationTable = english
const tables: Record<string, TranslationTable> = { es: spanish, fr: french, it: italian, de: german }

/** Placeholders, nested texts and tags: whatever a text needs beside its words. */
const getMarks = (text = '') => text.match(/\{\{.*?\}\}|\$t\(.*?\)|<.*?>/g)?.sort() ?? []

it.each(Object.entries(tables))(
  'translates only English rows, with their placeholders, in "%s"',
  (_, table) => {
    // Only the translated table's own keys are checked, so an English row without a translation
    // passes.
    const keys = Object.keys(table)

    expect(keys.filter(key => !(key in source))).toEqual([])
    // The marks are sorted before they are compared as text, so a translation may move them:
    // "{{total}} … {{number}}" matches "{{number}} of {{total}}".
    expect(keys.filter(key => String(getMarks(table[key])) !== String(getMarks(source[key])))).toEqual([])
  },
)
