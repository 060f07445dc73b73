import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import ts from 'typescript'

import english from './locales/en.json'
import { getOwnTexts } from './ownTexts'

const ROOT = join(__dirname, '../..')

// These have no row and show as they are in every language.
const UNTRANSLATED = ['Play store', 'App store']

const straighten = (text: string) => text.replace(/[‘’]/g, "'").replace(/[“”]/g, '"')

// A counted text may have rows for its plural forms only.
const rows = new Set(Object.keys({ ...english, ...getOwnTexts('en') }).map(key => key.replace(/_other$/, '')))
const straightRows = new Set([...rows].map(straighten))

const getLiterals = (node?: ts.Expression): string[] => {
  if (!node) return []
  if (ts.isStringLiteralLike(node)) return [node.text]
  if (ts.isParenthesizedExpression(node)) return getLiterals(node.expression)
  if (ts.isConditionalExpression(node)) return [node.whenTrue, node.whenFalse].flatMap(getLiterals)
  return []
}

const hasDefault = (options?: ts.Expression) =>
  options !== undefined &&
  (ts.isStringLiteralLike(options) ||
    (ts.isObjectLiteralExpression(options) &&
      options.properties.some(
        ({ name }) => name !== undefined && ts.isIdentifier(name) && name.text === 'defaultValue',
      )))

/** The literal keys that a file looks up and no table has. */
const findMissingKeys = (fileName: string, text: string) => {
  const missing: string[] = []
  const visit = (node: ts.Node) => {
    if (ts.isCallExpression(node) && /(^|\.)t$/.test(node.expression.getText())) {
      const [key, options] = node.arguments
      const unknown = getLiterals(key).filter(
        literal => !rows.has(literal) && !UNTRANSLATED.includes(literal),
      )
      // A default hides a missing row, but not one that is only spelled with another apostrophe.
      missing.push(
        ...unknown.filter(literal => !hasDefault(options) || straightRows.has(straighten(literal))),
      )
    }
    ts.forEachChild(node, visit)
  }
  visit(
    ts.createSourceFile(
      fileName,
      text,
      ts.ScriptTarget.Latest,
      true,
      fileName.endsWith('x') ? ts.ScriptKind.TSX : ts.ScriptKind.TS,
    ),
  )
  return missing
}

it('finds a row for every text that the code looks up', () => {
  const missing = ['src', 'libs'].flatMap(folder =>
    readdirSync(join(ROOT, folder), { recursive: true, encoding: 'utf8' })
      .filter(file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
      .flatMap(file => {
        const path = join(folder, file)
        return findMissingKeys(path, readFileSync(join(ROOT, path), 'utf8')).map(key => `${path}: ${key}`)
      }),
  )

  expect(missing).toEqual([])
})
