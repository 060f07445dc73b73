import { ICON_FONT_FAMILY } from '@ui/icons/iconFont'
import { browserFonts } from '@ui/text/fonts'

import { addPageRules } from './addPageRules'

const iconFontSource: string = require('../../../../assets/fonts/plavern-icons.ttf')

const loadRest = () => document.fonts.forEach(face => void face.load())

/**
 * Names the fonts to the browser, which loads each one when a text first needs it, and the rest once it has time:
 * a text that waits for its font moves what stands around it when that comes.
 */
export const registerFonts = () => {
  const textFaces = browserFonts.map(
    ({ family, weight, source, correction = '' }) =>
      `@font-face{font-family:"${family}";font-weight:${weight};src:url("${source}");font-display:swap;${correction}}`,
  )
  // No other font has these characters: until it has come, they show as nothing.
  const iconFace = `@font-face{font-family:"${ICON_FONT_FAMILY}";src:url("${iconFontSource}");font-display:block}`
  addPageRules([iconFace, ...textFaces].join(''))
  globalThis.requestIdleCallback?.(loadRest)
}
