// Makes assets/fonts/plavern-icons.ttf from icons.tsv. Its four packages are needed here alone and
// are not the app's; install them in any folder and name it:
//
//   npm install --prefix <folder> svgicons2svgfont@15 svg2ttf@6 @phosphor-icons/core@2 @mdi/svg@7
//   node scripts/icon-font/build.mjs <folder>

import { copyFileSync, createReadStream, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join, resolve } from 'node:path'
import { text } from 'node:stream/consumers'
import { pathToFileURL } from 'node:url'

const FIRST_CODE_POINT = 0xf101

const root = resolve(import.meta.dirname, '../..')
const packages = resolve(process.argv[2] ?? root, 'node_modules')
const phosphor = join(packages, '@phosphor-icons/core')
const mdi = join(packages, '@mdi/svg')

const { resolve: find } = createRequire(packages)
const load = name => import(pathToFileURL(find(name)).href)

const { SVGIcons2SVGFontStream } = await load('svgicons2svgfont')
const { default: svg2ttf } = await load('svg2ttf')

const getPicture = (set, icon) => {
  if (set === 'mdi') return join(mdi, 'svg', `${icon}.svg`)
  const style = set.replace('phosphor/', '')
  return join(phosphor, 'assets', style, style === 'regular' ? `${icon}.svg` : `${icon}-${style}.svg`)
}

const glyphs = readFileSync(join(import.meta.dirname, 'icons.tsv'), 'utf8')
  .split('\n')
  .filter(line => line && !line.startsWith('#'))
  .map(line => line.split('\t'))

const font = new SVGIcons2SVGFontStream({
  fontName: 'icons', // the name that iOS knows the font by
  fontHeight: 1000,
  normalize: true,
  fixedWidth: true,
})
const svgFont = text(font)

glyphs.forEach(([name, set, icon], index) => {
  const picture = createReadStream(getPicture(set, icon))
  picture.metadata = { name, unicode: [String.fromCodePoint(FIRST_CODE_POINT + index)] }
  font.write(picture)
})
font.end()

const fonts = join(root, 'assets/fonts')
// A fixed date: the same pictures give the same file.
writeFileSync(join(fonts, 'plavern-icons.ttf'), svg2ttf(await svgFont, { ts: 0 }).buffer)
copyFileSync(join(phosphor, 'LICENSE'), join(fonts, 'plavern-icons.phosphor-license.txt'))
copyFileSync(join(mdi, 'LICENSE'), join(fonts, 'plavern-icons.mdi-license.txt'))

console.log(`${glyphs.length} glyphs`)
