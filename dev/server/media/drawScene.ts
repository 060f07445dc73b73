/*
 * Paints a scene in layers: sky, ground, the subject and, except on a table, a nearer line of
 * hills before it. The part of the name before the hyphen finds mood and drawing, and the whole
 * name seeds the hills.
 */
import { type Random, area, randomFrom, svg } from './shapes'
import { MOODS, SUBJECTS } from './subjects'

const WIDTH = 800
const HEIGHT = 600

const gradient = ([from, to]: [string, string]) =>
  `<defs><linearGradient id="sky" x1="0" y1="0" x2="0.3" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#sky)"/>`

/** A soft line of hills from edge to edge. */
const hills = (random: Random, top: number, colour: string) => {
  const heights = Array.from({ length: 5 }, () => top + random() * 90)
  // Curves end at x 0, 200, 400, 600 and 800; each `S` mirrors the control point before it, so the
  // joins stay smooth.
  const curve = heights
    .map((y, index) => `S${index * 200 - 60} ${y.toFixed(0)} ${index * 200} ${y.toFixed(0)}`)
    .join(' ')
  return area(`M-80 ${top} ${curve} V${HEIGHT} H-80Z`, colour)
}

/**
 * Scales about the point (400, 340), which stays in place: 1.3 needs a shift of -120 and -102.
 */
const enlarged = (scale: number, content: string) =>
  `<g transform="translate(${(400 * (1 - scale)).toFixed(0)} ${(340 * (1 - scale)).toFixed(0)}) scale(${scale})">${content}</g>`

/** "subject-2" is the same subject as "subject-1" in another light. */
export const drawScene = (name: string) => {
  const [subject = '', variant] = name.split('-')
  const [moodName, draw] = SUBJECTS[subject] ?? []
  if (!moodName || !draw) return undefined

  const { skies, ground, ink, accent } = MOODS[moodName]
  const [far, middle, near] = ground
  const random = randomFrom(name)
  // "tree-1" gives (4 + 1) % 3 = 2 and "tree-2" gives 0. Without a variant the index is NaN, and
  // the sky is white.
  const sky = skies[(subject.length + Number(variant)) % skies.length] ?? ['#fff', '#fff']
  const floor = area(`M0 470 H${WIDTH} V${HEIGHT} H0Z`, near)
  return svg(
    WIDTH,
    HEIGHT,
    gradient(sky) +
      (moodName === 'table' ? floor : hills(random, 330, far) + hills(random, 410, middle)) +
      (moodName === 'table' ? enlarged(1.3, draw(ink, accent)) : enlarged(1.1, draw(ink, accent))) +
      (moodName === 'table' ? '' : hills(random, 500, near)),
  )
}
