/**
 * Draws the demo's pictures, so that none has to be stored or fetched: a scene for each subject, logos
 * and faces. The same name always gives the same picture.
 */
import { drawPortrait } from './drawPortrait'
import { drawScene } from './drawScene'
import { svg } from './shapes'

const LOGO_COLOURS: Record<string, string> = {
  teal: '#0F766E',
  slate: '#20262E',
  violet: '#6D28D9',
  sand: '#A9825A',
  clay: '#A4502F',
  red: '#B3261E',
}

const drawLogo = (name: string) => {
  const [initials = '', colour = ''] = name.split('-')
  return svg(
    240,
    240,
    `<rect width="240" height="240" fill="${LOGO_COLOURS[colour] ?? '#6360E1'}"/><circle cx="120" cy="120" r="84" fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="4"/><text x="120" y="147" text-anchor="middle" font-family="Georgia, serif" font-size="76" fill="#fff">${initials.replace(/[^A-Z]/g, '')}</text>`,
  )
}

/** The picture at a path below /media/, if there is one. */
export const drawPicture = (path: string) => {
  const [, kind, name = ''] = /^(scene|logo|portrait)\/(.+)\.svg$/.exec(path) ?? []
  if (kind === 'scene') return drawScene(name)
  if (kind === 'logo') return drawLogo(name)
  return kind === 'portrait' ? drawPortrait(decodeURIComponent(name)) : undefined
}
