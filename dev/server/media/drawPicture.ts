/**
 * Draws the demo's pictures, so that none has to be stored or fetched: a scene for each subject, logos
 * and faces. The same name always gives the same picture.
 */
type Scene = { sky: [string, string]; shades: [string, string, string]; shape: (random: Random) => string }

/** A number from 0 to 1. */
type Random = () => number

const WIDTH = 800
const HEIGHT = 600

const randomFrom = (name: string): Random => {
  let state = [...name].reduce((sum, letter) => (sum * 8191 + letter.charCodeAt(0)) % 2147483647, 7)
  return () => (state = (state * 48271) % 2147483647) / 2147483647
}

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

const gradient = ([from, to]: [string, string]) =>
  `<defs><linearGradient id="sky" x1="0" y1="0" x2="0.3" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#sky)"/>`

/** A soft line of hills from edge to edge. */
const hills = (random: Random, top: number, colour: string) => {
  const heights = Array.from({ length: 5 }, () => top + random() * 90)
  const curve = heights
    .map((y, index) => `S${index * 200 - 60} ${y.toFixed(0)} ${index * 200} ${y.toFixed(0)}`)
    .join(' ')
  return `<path d="M-80 ${top} ${curve} V${HEIGHT} H-80Z" fill="${colour}"/>`
}

const circle = (x: number, y: number, radius: number, style: string) =>
  `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${radius.toFixed(0)}" ${style}/>`

const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('')

/** Somebody sitting cross-legged. */
const sitting = (x: number, colour: string) =>
  `<g transform="translate(${x} 250)" fill="${colour}"><circle cx="0" cy="0" r="34"/><path d="M-26 46 Q0 34 26 46 L44 150 Q96 172 118 206 Q60 232 0 214 Q-60 232 -118 206 Q-96 172 -44 150Z"/></g>`

const plate = (x: number, y: number, size: number, colour: string) =>
  circle(x, y, size, `fill="${colour}"`) +
  circle(x, y, size * 0.62, 'fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="8"') +
  circle(x, y, size * 0.14, 'fill="#fff" fill-opacity=".8"')

const SCENES: Record<string, Scene> = {
  yoga: {
    sky: ['#FBD9B5', '#F29C7D'],
    shades: ['#7FB7A6', '#3E8C80', '#0F5F58'],
    shape: random =>
      circle(520 + random() * 160, 190, 70, 'fill="#fff" fill-opacity=".85"') +
      sitting(260 + random() * 160, '#173F3B'),
  },
  calm: {
    sky: ['#E9E4F5', '#B9B4DE'],
    shades: ['#9D97CC', '#726BB0', '#4A4487'],
    shape: random =>
      repeat(4, index => {
        const width = 120 - index * 24
        return `<ellipse cx="${(400 + random() * 16).toFixed(0)}" cy="${410 - index * 46}" rx="${width}" ry="28" fill="#2D2A55" fill-opacity="${0.95 - index * 0.15}"/>`
      }),
  },
  strength: {
    sky: ['#39424E', '#171B22'],
    shades: ['#2A313B', '#20262E', '#12161B'],
    shape: random => {
      const y = 330 + random() * 30
      return `<rect x="60" y="${y - 8}" width="680" height="16" rx="8" fill="#C9D1DA"/>${plate(190, y, 120, '#E4572E')}${plate(610, y, 120, '#E4572E')}${plate(270, y, 84, '#F2A33A')}${plate(530, y, 84, '#F2A33A')}`
    },
  },
  ride: {
    sky: ['#2B1055', '#D53A9D'],
    shades: ['#3B1670', '#2A0F52', '#160730'],
    shape: random =>
      repeat(
        6,
        index =>
          `<path d="M${index * 150 - 40} 0 L${(index * 150 + 60 + random() * 60).toFixed(0)} 0 L400 600Z" fill="#fff" fill-opacity=".07"/>`,
      ) +
      `<g fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round"><circle cx="290" cy="400" r="84"/><circle cx="520" cy="400" r="84"/><path d="M290 400 L370 290 L480 290 L520 400 M370 290 L410 400 L480 290 M410 400 L290 400 M350 262 H392 M470 250 L480 290"/></g>`,
  },
  music: {
    sky: ['#FCE7C8', '#F3B08C'],
    shades: ['#C86B5C', '#8E3B56', '#4E1F3D'],
    shape: random =>
      repeat(
        5,
        index =>
          `<path d="M-20 ${180 + index * 36} Q400 ${120 + index * 36} 820 ${200 + index * 36}" stroke="#4E1F3D" stroke-opacity=".55" stroke-width="4" fill="none"/>`,
      ) +
      repeat(5, index => {
        const x = 130 + index * 135
        const y = 205 + random() * 110
        return `<g fill="#4E1F3D"><ellipse cx="${x}" cy="${y.toFixed(0)}" rx="25" ry="18" transform="rotate(-20 ${x} ${y.toFixed(0)})"/><rect x="${x + 18}" y="${(y - 112).toFixed(0)}" width="7" height="110"/></g>`
      }),
  },
  pottery: {
    sky: ['#F6EADB', '#E2BFA0'],
    shades: ['#C98F68', '#A56442', '#6E3A25'],
    shape: random => {
      const belly = 90 + random() * 40
      return `<path d="M350 200 H450 Q440 250 ${400 + belly} 330 Q${400 + belly} 440 450 450 H350 Q${400 - belly} 440 ${400 - belly} 330 Q360 250 350 200Z" fill="#8C4A2F"/><path d="M${400 - belly} 335 H${400 + belly}" stroke="#F6EADB" stroke-opacity=".6" stroke-width="10"/>`
    },
  },
  grappling: {
    sky: ['#F4F1EC', '#CFC6BA'],
    shades: ['#B9483B', '#8E2B26', '#5A1715'],
    shape: () =>
      '<path d="M140 300 Q400 250 660 300 L660 346 Q400 296 140 346Z" fill="#1E1E1E"/><path d="M372 270 H428 V336 H372Z M380 330 L320 470 L366 478 L404 336Z M420 330 L480 470 L434 478 L396 336Z" fill="#1E1E1E"/>',
  },
  landscape: {
    sky: ['#CFE6F2', '#FCE9CF'],
    shades: ['#8FB8C9', '#4F8AA3', '#245B74'],
    shape: random => circle(180 + random() * 440, 180, 56, 'fill="#F7B267"'),
  },
  food: {
    sky: ['#FDF3DC', '#F8D99B'],
    shades: ['#E9B872', '#D08C4E', '#8A5A34'],
    shape: random =>
      `<path d="M330 170 H470 L450 440 H350Z" fill="#fff" fill-opacity=".9"/><path d="M338 ${(250 + random() * 50).toFixed(0)} H462 L450 440 H350Z" fill="#7A4E2D"/><path d="M420 170 L460 70" stroke="#D9534F" stroke-width="14" stroke-linecap="round"/>`,
  },
}

const drawScene = (name: string) => {
  const scene = SCENES[name.split('-')[0] ?? '']
  if (!scene) return undefined
  const random = randomFrom(name)
  const [far, middle, near] = scene.shades
  return svg(
    WIDTH,
    HEIGHT,
    gradient(scene.sky) +
      hills(random, 330, far) +
      hills(random, 400, middle) +
      scene.shape(random) +
      hills(random, 490, near),
  )
}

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

const SKIN = ['#F3D0B5', '#E0AC85', '#B97A50', '#8A5636', '#5E3A26']
const HAIR = ['#2A1D18', '#5B3A24', '#A5682A', '#D9B26A', '#7C7C80']
const CLOTHES = ['#0F766E', '#6360E1', '#E4572E', '#F2A33A', '#31485E']
const BACKGROUNDS = ['#DDEFEA', '#E7E4F7', '#FBE5DA', '#FBF0D6', '#DFE8EF']

const pick = (random: Random, colours: string[]) => colours[Math.floor(random() * colours.length)] ?? ''

const drawPortrait = (name: string) => {
  const random = randomFrom(name)
  const [skin, hair, clothes, background] = [SKIN, HAIR, CLOTHES, BACKGROUNDS].map(colours =>
    pick(random, colours),
  )
  const longHair =
    random() > 0.5 ? `<path d="M66 112 Q60 190 84 196 H156 Q180 190 174 112Z" fill="${hair}"/>` : ''
  return svg(
    240,
    240,
    `<rect width="240" height="240" fill="${background}"/>${longHair}<path d="M36 240 Q44 182 120 182 Q196 182 204 240Z" fill="${clothes}"/><rect x="102" y="150" width="36" height="46" rx="16" fill="${skin}"/><ellipse cx="120" cy="116" rx="44" ry="52" fill="${skin}"/><path d="M74 118 Q70 54 120 54 Q170 54 166 118 Q158 86 130 82 Q96 84 74 118Z" fill="${hair}"/><g fill="#2A1D18"><circle cx="103" cy="118" r="4"/><circle cx="137" cy="118" r="4"/></g><path d="M106 141 Q120 152 134 141" stroke="#2A1D18" stroke-width="3.5" fill="none" stroke-linecap="round"/>`,
  )
}

/** The picture at a path below /media/, if there is one. */
export const drawPicture = (path: string) => {
  const [, kind, name = ''] = /^(scene|logo|portrait)\/(.+)\.svg$/.exec(path) ?? []
  if (kind === 'scene') return drawScene(name)
  if (kind === 'logo') return drawLogo(name)
  return kind === 'portrait' ? drawPortrait(name) : undefined
}
