// Draws the app's own pictures into assets/: npx tsx scripts/art/draw.ts
import { readFileSync } from 'node:fs'
import { join } from 'node:path'

import { chromium } from 'playwright-core'

import { findBrowser } from '../findBrowser'

/**
 * Names are joined to the script's own folder, so the pictures are found whatever folder the
 * command is run from.
 */
const read = (name: string) => readFileSync(join(__dirname, name), 'utf8')
/**
 * A page filled through `setContent` has no folder to load a font from, so the font travels inside
 * the markup as a base64 data URL.
 */
const font = readFileSync(
  require.resolve('@expo-google-fonts/epilogue/600SemiBold/Epilogue_600SemiBold.ttf'),
).toString('base64')

const mark = read('mark.svg')
const name = `<style>@font-face { font-family: Epilogue; src: url(data:font/ttf;base64,${font}) }</style>
  <div style="font: 30px Epilogue; letter-spacing: -0.5px">Plavern</div>`

/**
 * `width` and `height` are the viewport in CSS pixels, and `size` is the width of the drawing
 * inside it. The saved picture has twice as many pixels each way: 512 by 512 becomes 1024 by 1024.
 */
const pictures = [
  {
    file: 'icon',
    width: 512,
    height: 512,
    style: 'background: #6360E1; color: white',
    size: 360,
    body: mark,
  },
  {
    file: 'android-icon',
    width: 512,
    height: 512,
    style: 'background: #6360E1; color: white',
    size: 240,
    body: mark,
  },
  {
    file: 'logo',
    width: 180,
    height: 180,
    style: 'color: white; --dot: #A5A3F2',
    size: 116,
    body: mark + name,
  },
  { file: 'splash', width: 390, height: 844, style: '', size: 390, body: read('splash.svg') },
  { file: 'host_search', width: 220, height: 250, style: '', size: 220, body: read('host_search.svg') },
]

const draw = async () => {
  const browser = await chromium.launch({ executablePath: await findBrowser() })
  for (const { file, width, height, style, size, body } of pictures) {
    const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 })
    await page.setContent(`<style>
      body { margin: 0; height: 100vh; display: flex; flex-direction: column; align-items: center; justify-content: center; ${style} }
      svg { width: ${size}px }
    </style>${body}`)
    // The font loads asynchronously even from a data URL; without this wait the name could be
    // drawn in a fallback font.
    await page.evaluate(() => document.fonts.ready)
    // Where `style` sets no background, as for the logo, the PNG stays transparent instead of
    // turning white.
    await page.screenshot({ path: join(__dirname, `../../assets/${file}.png`), omitBackground: true })
  }
  await browser.close()
}

void draw()
