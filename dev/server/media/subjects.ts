/*
 * Holds the subjects of the scenes, each a mood's name paired with a function that returns SVG
 * markup for a canvas of 800 by 600. `drawScene` finds a subject, takes the colours of its mood
 * and passes ink and accent to the function. A colour changed in a mood therefore reaches the
 * drawings that use it, while colours written into a drawing stay. Helpers build the recurring
 * figures from the basic shapes. Nothing is random or remembered, so the same colours give the
 * same markup. Later pieces cover earlier ones, which makes the order of the terms matter.
 */
import { area, box, circle, line, repeat, ring } from './shapes'

/** The colours of a place: of its light, its ground, and of what stands in it. */
type Mood = {
  /**
   * Each pair is a gradient from the top left corner down to the bottom. The variant in a
   * picture's name moves through the pairs and starts over at the end: with three pairs, variants
   * 1 to 3 show three different skies, while `mat` has one pair and shows the same sky for each
   * variant. Adding a pair changes which sky existing names get.
   */
  skies: [string, string][]
  /**
   * Far, middle and near, in this order. The first two colour hills behind the subject, the third
   * a line of hills in front of it; in each mood with hills they darken towards the viewer. A
   * `table` scene paints the third alone, as a flat floor from y 470 down.
   */
  ground: [string, string, string]
  /**
   * The first argument of a drawing, used for figures and outlines. It has to stand out against
   * all skies of the mood, so it is light in `gym` and `night`, where the skies are dark or
   * strong, and dark in the others.
   */
  ink: string
  /**
   * The second argument of a drawing, for a sun, a tool or a highlight. Not every drawing asks for
   * it: `stones` takes the ink alone, and `kiln` takes neither, so a new accent leaves those two
   * as they are.
   */
  accent: string
}

/** Goods lie on a plain table. */
const TABLE: Mood = {
  skies: [
    ['#F7F1E8', '#EFE3D3'],
    ['#EAF1EE', '#D7E5DF'],
    ['#EEECF6', '#DCD8EC'],
  ],
  ground: ['#E4D3BF', '#E4D3BF', '#E4D3BF'],
  ink: '#31485E',
  accent: '#E4572E',
}

/**
 * `satisfies` checks each mood against `Mood` but keeps the exact keys in the type, so a
 * misspelled mood in `DRAWINGS` fails to compile; annotated as a record of any text, it would
 * pass. The key `table` also steers `drawScene`, which compares the name to choose a floor instead
 * of hills and a scale of 1.3 instead of 1.1. Renaming that key needs a change there as well.
 */
export const MOODS = {
  yoga: {
    skies: [
      ['#FBD9B5', '#F29C7D'],
      ['#FDEBC8', '#F5B98A'],
      ['#F9D5D3', '#E89AA0'],
    ],
    ground: ['#7FB7A6', '#3E8C80', '#0F5F58'],
    ink: '#173F3B',
    accent: '#FFF6E5',
  },
  calm: {
    skies: [
      ['#E9E4F5', '#B9B4DE'],
      ['#DDEAF3', '#A9BEDD'],
      ['#F3E3EE', '#CBB2D8'],
    ],
    ground: ['#9D97CC', '#726BB0', '#4A4487'],
    ink: '#2D2A55',
    accent: '#FFE3A8',
  },
  gym: {
    skies: [
      ['#39424E', '#171B22'],
      ['#4A3B3A', '#1E1718'],
      ['#2F4650', '#12191E'],
    ],
    ground: ['#2A313B', '#20262E', '#12161B'],
    ink: '#D5DCE4',
    accent: '#E4572E',
  },
  night: {
    skies: [
      ['#2B1055', '#D53A9D'],
      ['#10224F', '#3A8FD5'],
      ['#3A0F3F', '#E06A4A'],
    ],
    ground: ['#3B1670', '#2A0F52', '#160730'],
    ink: '#FFFFFF',
    accent: '#FFD166',
  },
  music: {
    skies: [
      ['#FCE7C8', '#F3B08C'],
      ['#F6E3D0', '#D9A7A0'],
      ['#E8E9D4', '#D6BF93'],
    ],
    ground: ['#C86B5C', '#8E3B56', '#4E1F3D'],
    ink: '#4E1F3D',
    accent: '#FFF3DC',
  },
  clay: {
    skies: [
      ['#F6EADB', '#E2BFA0'],
      ['#E7EBE0', '#C3CBB2'],
    ],
    ground: ['#C98F68', '#A56442', '#6E3A25'],
    ink: '#7A3D27',
    accent: '#F6EADB',
  },
  mat: {
    skies: [['#F4F1EC', '#CFC6BA']],
    ground: ['#B9483B', '#8E2B26', '#5A1715'],
    ink: '#1E1E1E',
    accent: '#FFFFFF',
  },
  coast: {
    skies: [
      ['#CFE6F2', '#FCE9CF'],
      ['#BFD9EA', '#E6EEF0'],
    ],
    ground: ['#8FB8C9', '#4F8AA3', '#245B74'],
    ink: '#1B4357',
    accent: '#F7B267',
  },
  table: TABLE,
} satisfies Record<string, Mood>

/**
 * Returns bare markup without an `svg` element around it, since `drawScene` puts it into a scaled
 * group between the layers of the ground. The scaling moves whatever isn't at (400, 340) outwards:
 * at 1.1, a point at x 600 ends up at 620, so a drawing needs some room at the edges. A drawing
 * with fixed colours may simply declare fewer parameters.
 */
type Draw = (ink: string, accent: string) => string

/**
 * The paths follow the middle of a limb, and the stroke's width gives it flesh: a torso drawn down
 * x 400 covers 373 to 427. One path can hold both arms or both legs, as a further `M` lifts the
 * pen; the legs of `warrior` start twice from 400 350. Everything has the same ink, so overlaps
 * melt into one silhouette and the joints needn't meet exactly. All points are absolute: to move a
 * figure, change the head and all three paths.
 */
const person = (ink: string, [x, y]: [number, number], torso: string, arms: string, legs: string) =>
  circle(x, y, 30, ink) + line(torso, ink, 54) + line(arms, ink, 22) + line(legs, ink, 32)

/**
 * Drawn around its own head at 0 0 and then shifted, so a caller chooses x alone. The head's
 * centre always lies at y 258, and the body's middle ends at 258 + 214 = 472. `mother` lays a
 * heart over this body at fixed points between y 346 and 424, so another height or shape here
 * would leave that heart out of place.
 */
const sitting = (x: number, ink: string) =>
  `<g transform="translate(${x} 258)">${circle(0, 0, 34, ink)}${area('M-26 46 Q0 34 26 46 L44 150 Q96 172 118 206 Q60 232 0 214 Q-60 232 -118 206 Q-96 172 -44 150Z', ink)}</g>`

/**
 * A disc with a pale ring and a hub whose sizes follow from its own: size 120 gives a ring of
 * radius 74 and a hub of 17 after rounding. The centre stays at y 340, the middle of the bar in
 * `barbell`, which runs from 332 to 348, so bar and plates have to move together. There the
 * smaller plates come later and partly cover the big ones.
 */
const plate = (x: number, size: number, colour: string) =>
  circle(x, 340, size, colour) +
  ring(x, 340, size * 0.62, '#fff', 8, 0.35) +
  circle(x, 340, size * 0.14, '#fff', 0.8)

/**
 * `height` counts upwards from y 480, and the box is 20 taller than that, so each candle stands on
 * y 500 whatever its height. With 200, the wax starts at 280, the flame reaches from 198 to 270
 * and the glow is centred at 230. The flame's control points lie 26 to each side, but such a curve
 * goes only half as far, which makes the flame 26 wide.
 */
const candle = (x: number, height: number, wax: string) =>
  circle(x, 430 - height, 62, '#FFD98A', 0.35) +
  box(x - 28, 480 - height, 56, height + 20, wax, 10) +
  area(
    `M${x} ${398 - height} Q${x + 26} ${446 - height} ${x} ${470 - height} Q${x - 26} ${446 - height} ${x} ${398 - height}Z`,
    '#FFB347',
  )

/**
 * The point given is the middle of the tilted head, not the foot of the stem. For 480 380 the stem
 * covers x 498 to 506 and y 262 to 378. Its lower end lies inside the head, so that no gap shows
 * between them. A note therefore needs about 120 of free space above its y.
 */
const note = (x: number, y: number, ink: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="27" ry="20" transform="rotate(-20 ${x} ${y})" fill="${ink}"/>${box(x + 18, y - 118, 8, 116, ink, 4)}`

/**
 * The pot stands on y 0 of its own drawing and is scaled before it is shifted, so its foot stays
 * on `floor` at any size. It is 200 tall at size 1: a pot of size 0.5 on floor 300 reaches up to y
 * 200. `potteryShelf` passes 300 and 486, the upper edges of its two boards. The stripe is scaled
 * too, so it gets thinner on small pots.
 */
const pot = (x: number, floor: number, size: number, colour: string) =>
  `<g transform="translate(${x} ${floor}) scale(${size})">${area('M-42 -200 H42 Q36 -160 88 -110 Q100 -40 44 0 H-44 Q-100 -40 -88 -110 Q-36 -160 -42 -200Z', colour)}${line('M-84 -104 H84', '#F6EADB', 9, 0.6)}</g>`

/**
 * The point given is the middle of the face. The dress starts 52 below it but always ends at y
 * 500, so a lower singer gets a shorter dress: from 372 at y 320, from 332 at y 280. The hair
 * comes after the face because it covers the forehead; its lower edge hangs down to 20 above the
 * middle, clear of the mouth, which is 20 below.
 */
const singer = (x: number, y: number, ink: string, dress: string) =>
  area(`M${x - 62} 500 Q${x - 56} ${y + 52} ${x} ${y + 52} Q${x + 56} ${y + 52} ${x + 62} 500Z`, dress) +
  circle(x, y, 46, '#E0AC85') +
  area(
    `M${x - 48} ${y} Q${x - 46} ${y - 56} ${x} ${y - 54} Q${x + 46} ${y - 56} ${x + 48} ${y} Q${x} ${y - 40} ${x - 48} ${y}Z`,
    ink,
  ) +
  `<ellipse cx="${x}" cy="${y + 20}" rx="9" ry="12" fill="#5A1715"/>`

/**
 * The `q` draws one crest, and each `t` mirrors the control point before it, so crests and troughs
 * take turns, each 100 wide. The line swings 17 up and down around y, half of the 34 in the
 * control point. It starts at x -20 to keep its round end out of the picture. `float` and
 * `coldWater` add their waves last, so that the water crosses in front of the bathers.
 */
const wave = (y: number, colour: string) =>
  line(`M-20 ${y} q50 -34 100 0 t100 0 t100 0 t100 0 t100 0 t100 0 t100 0 t100 0 t100 0`, colour, 16, 0.8)

/**
 * Two bends of 80 each lead from y 330 up to 170. The first leans left, and `t` mirrors it to the
 * right; both reach 18 from the middle, so at x 400 the line sways between 382 and 418. The
 * heights are fixed, and the stones in the `steam` scene end at y 350 or lower, just below its
 * start.
 */
const steam = (x: number, colour: string) => line(`M${x} 330 q-36 -40 0 -80 t0 -80`, colour, 18, 0.75)

/**
 * The instrument is drawn upright around x 400 and turned by 24 degrees as a group, so its parts
 * can be changed without minding the tilt. The strings at 394 and 406 lie within the neck, which
 * covers 389 to 411, and come after body and neck because they run over both. The bow follows
 * outside the group: its points are those of the canvas and don't turn with the rest. `wood`
 * colours the body alone.
 */
const violin = (ink: string, wood: string) =>
  `<g transform="rotate(24 400 320)">${area('M400 250 Q470 250 462 310 Q446 340 466 372 Q484 460 400 460 Q316 460 334 372 Q354 340 338 310 Q330 250 400 250Z', wood)}${box(389, 110, 22, 200, ink, 6)}${line('M382 110 H418', ink, 16)}${line('M394 130 V430 M406 130 V430', '#FFF3DC', 3)}${box(376, 400, 48, 12, ink, 4)}</g>${line('M250 470 L590 200', ink, 9)}`

/** What a picture can show. */
const DRAWINGS = {
  sitting: ['yoga', ink => sitting(400, ink)],
  warrior: [
    'yoga',
    (ink, accent) =>
      circle(560, 170, 70, accent, 0.85) +
      person(ink, [400, 186], 'M400 250 V340', 'M262 252 H538', 'M400 350 L306 388 V484 M400 350 L540 484'),
  ],
  downwardDog: [
    'yoga',
    (ink, accent) =>
      circle(220, 190, 62, accent, 0.85) +
      person(ink, [322, 402], 'M400 262 L346 330', 'M346 330 L250 484', 'M404 262 L540 484'),
  ],
  tree: [
    'yoga',
    (ink, accent) =>
      circle(400, 210, 130, accent, 0.5) +
      person(
        ink,
        [400, 212],
        'M400 276 V350',
        'M384 262 L350 190 L400 110 L450 190 L416 262',
        'M400 360 V490 M404 364 L478 402 L412 432',
      ),
  ],
  mother: [
    'yoga',
    (ink, accent) =>
      sitting(400, ink) + area('M400 424 C350 384 364 346 400 366 C436 346 450 384 400 424Z', accent),
  ],
  reformer: [
    'calm',
    (ink, accent) =>
      box(170, 452, 460, 20, ink) +
      box(190, 470, 16, 40, ink) +
      box(594, 470, 16, 40, ink) +
      box(230, 428, 250, 22, accent) +
      person(ink, [256, 388], 'M318 396 H404', 'M330 392 L400 320', 'M414 396 L486 330 L566 250') +
      line('M566 250 L622 452', accent, 6),
  ],
  legsUp: [
    'calm',
    (ink, accent) =>
      box(540, 130, 34, 370, accent, 4) +
      person(ink, [284, 450], 'M348 456 H430', 'M350 462 L300 490', 'M446 460 L516 170'),
  ],
  candles: [
    'calm',
    () => candle(300, 130, '#F5EFE6') + candle(400, 200, '#FFFFFF') + candle(500, 90, '#EDE3F2'),
  ],
  moon: [
    'calm',
    (ink, accent) =>
      circle(400, 300, 190, accent, 0.45) +
      area('M590 110 A66 66 0 1 0 640 220 A84 84 0 0 1 590 110Z', accent) +
      sitting(400, ink),
  ],
  stones: [
    'calm',
    ink =>
      repeat(
        4,
        index =>
          `<ellipse cx="${400 + (index % 2) * 14}" cy="${450 - index * 54}" rx="${130 - index * 26}" ry="32" fill="${ink}" fill-opacity="${0.95 - index * 0.14}"/>`,
      ),
  ],
  sideBend: [
    'calm',
    (ink, accent) =>
      circle(570, 190, 60, accent, 0.8) +
      person(
        ink,
        [456, 268],
        'M396 400 Q396 350 430 328',
        'M420 316 Q430 210 530 230 M404 350 L300 460',
        'M396 430 L280 478 L400 484 L520 478 L396 430',
      ),
  ],
  soundBowl: [
    'calm',
    (ink, accent) =>
      repeat(4, index => ring(400, 350, 130 + index * 46, accent, 7, 0.7 - index * 0.15)) +
      area('M276 350 H524 Q516 474 400 478 Q284 474 276 350Z', '#C9973F') +
      `<ellipse cx="400" cy="350" rx="124" ry="24" fill="${ink}"/>` +
      line('M520 320 L610 210', ink, 18),
  ],
  float: [
    'coast',
    (ink, accent) =>
      [280, 400, 520]
        .map(
          (x, index) =>
            circle(x, index === 1 ? 356 : 330, index === 1 ? 34 : 44, '#B97A50') +
            ring(x, 402, 56, accent, 24),
        )
        .join('') +
      wave(420, '#FFFFFF') +
      wave(458, ink),
  ],
  garden: [
    'coast',
    (ink, accent) =>
      circle(580, 160, 56, accent) +
      line('M230 490 V280', ink, 14) +
      circle(230, 230, 88, '#5E9C76') +
      line('M360 250 L400 390 H520 M400 390 L370 490 M500 390 L530 490', ink, 18) +
      line('M376 300 L396 378 H506', '#FFFFFF', 26),
  ],
  steam: [
    'calm',
    (ink, accent) =>
      [300, 400, 500].map(x => steam(x, '#FFFFFF')).join('') +
      [270, 340, 410, 480, 530].map((x, index) => circle(x, 430 - (index % 2) * 34, 46, ink)).join('') +
      box(220, 440, 360, 60, accent, 10),
  ],
  barbell: [
    'gym',
    ink =>
      box(60, 332, 680, 16, ink) +
      plate(190, 120, '#E4572E') +
      plate(610, 120, '#E4572E') +
      plate(272, 84, '#F2A33A') +
      plate(528, 84, '#F2A33A'),
  ],
  kettlebell: [
    'gym',
    (ink, accent) =>
      line('M336 330 Q320 190 400 190 Q480 190 464 330', ink, 34) +
      circle(400, 390, 104, accent) +
      circle(400, 390, 50, '#fff', 0.25),
  ],
  stopwatch: [
    'gym',
    (ink, accent) =>
      box(378, 128, 44, 50, ink) +
      circle(400, 320, 150, ink) +
      circle(400, 320, 124, '#1E242C') +
      area('M400 320 V196 A124 124 0 0 1 507 382Z', accent) +
      line('M400 320 L400 222', ink, 10),
  ],
  squat: [
    'gym',
    (ink, accent) =>
      line('M210 236 H590', accent, 14) +
      box(196, 176, 26, 120, accent) +
      box(578, 176, 26, 120, accent) +
      person(
        ink,
        [400, 198],
        'M400 262 V350',
        'M400 262 L320 300 L306 240 M400 262 L480 300 L494 240',
        'M400 366 L306 392 L330 488 M400 366 L494 392 L470 488',
      ),
  ],
  rope: [
    'gym',
    (ink, accent) =>
      line('M300 300 Q240 560 400 540 Q560 560 500 300 Q520 90 400 90 Q280 90 300 300', accent, 9) +
      person(
        ink,
        [400, 180],
        'M400 244 V340',
        'M400 250 L320 320 L300 300 M400 250 L480 320 L500 300',
        'M390 350 L372 470 M410 350 L428 470',
      ),
  ],
  bike: [
    'night',
    ink =>
      repeat(6, index =>
        area(`M${index * 150 - 40} 0 H${index * 150 + 50} L400 600Z`, 'rgba(255,255,255,.08)'),
      ) +
      ring(290, 410, 84, ink, 12) +
      ring(520, 410, 84, ink, 12) +
      line(
        'M290 410 L370 300 H480 L520 410 M370 300 L410 410 L480 300 M410 410 H290 M350 272 H392 M470 260 L480 300',
        ink,
        12,
      ),
  ],
  rower: [
    'night',
    (ink, accent) =>
      line('M190 470 H620', accent, 16) +
      ring(600, 400, 52, accent, 16) +
      person(ink, [300, 232], 'M320 300 L352 390', 'M326 304 L440 330', 'M360 410 L450 350 L530 430') +
      line('M440 330 L600 400', ink, 6),
  ],
  drum: [
    'music',
    (ink, accent) =>
      area('M270 300 V440 Q400 500 530 440 V300Z', '#D1495B') +
      line('M270 320 L335 456 L400 340 L465 456 L530 320', accent, 8) +
      `<ellipse cx="400" cy="300" rx="130" ry="40" fill="${accent}"/>` +
      line('M380 290 L260 160 M430 290 L560 170', ink, 14) +
      circle(260, 160, 16, ink) +
      circle(560, 170, 16, ink),
  ],
  guitar: [
    'music',
    (ink, accent) =>
      `<g transform="rotate(38 400 320)">${area('M400 270 Q470 264 462 330 Q454 350 480 380 Q500 480 400 480 Q300 480 320 380 Q346 350 338 330 Q330 264 400 270Z', '#C9772F')}${circle(400, 372, 34, ink)}${box(386, 80, 28, 250, ink, 6)}${box(378, 60, 44, 52, ink)}${line('M394 90 V440 M406 90 V440', accent, 3)}${box(368, 432, 64, 12, ink, 4)}</g>`,
  ],
  piano: [
    'music',
    (ink, accent) =>
      box(180, 210, 440, 70, ink, 14) +
      repeat(8, index => box(184 + index * 54, 280, 50, 190, accent, 6)) +
      [0, 1, 3, 4, 5].map(index => box(220 + index * 54, 280, 32, 112, ink, 4)).join(''),
  ],
  violin: ['music', ink => violin(ink, '#A9502C')],
  metronome: [
    'music',
    (ink, accent) =>
      area('M346 150 H454 L520 480 H280Z', '#A9502C') +
      area('M364 190 H436 L468 390 H332Z', accent) +
      line('M400 400 L470 170', ink, 10) +
      circle(446, 248, 20, ink),
  ],
  microphone: [
    'music',
    (ink, accent) =>
      `<g transform="rotate(32 400 300)">${box(372, 280, 56, 220, ink, 22)}${circle(400, 220, 74, '#D1495B')}${line('M332 220 H468 M346 180 H454 M346 260 H454', accent, 6, 0.7)}${box(352, 282, 96, 22, accent)}</g>`,
  ],
  orchestra: [
    'music',
    ink =>
      repeat(5, index =>
        line(`M-20 ${200 + index * 42} Q400 ${140 + index * 42} 820 ${220 + index * 42}`, ink, 4, 0.5),
      ) +
      [180, 290, 400, 510, 620]
        .map((x, index) => note(x, [330, 272, 356, 250, 306][index] ?? 300, ink))
        .join(''),
  ],
  choir: [
    'music',
    ink =>
      singer(270, 280, ink, '#D1495B') +
      singer(530, 280, '#7A4A2A', '#31728E') +
      singer(400, 320, '#2A1D18', '#F2A33A'),
  ],
  songbook: [
    'music',
    (ink, accent) =>
      area(
        'M400 230 Q310 190 200 220 V460 Q310 430 400 470 Q490 430 600 460 V220 Q490 190 400 230Z',
        accent,
      ) +
      line('M400 234 V466', ink, 5, 0.5) +
      line('M240 280 H360 M240 320 H350 M240 360 H360', ink, 7, 0.45) +
      note(480, 380, '#D1495B') +
      line('M560 400 L640 250', ink, 16),
  ],
  concert: [
    'music',
    (ink, accent) =>
      [170, 400, 630]
        .map(x => area(`M${x} 0 L${x - 110} 600 H${x + 110}Z`, 'rgba(255,255,255,.3)'))
        .join('') +
      box(250, 400, 300, 100, ink) +
      line('M300 400 V300 H500 V400', ink, 18) +
      note(380, 240, accent) +
      note(460, 210, accent),
  ],
  potteryWheel: [
    'clay',
    (ink, accent) =>
      `<ellipse cx="400" cy="440" rx="180" ry="34" fill="#4A2A1C"/>${box(380, 450, 40, 80, '#4A2A1C')}${pot(400, 440, 1.1, ink)}${line('M270 260 Q300 330 324 336 M530 260 Q500 330 476 336', accent, 20)}`,
  ],
  potteryShelf: [
    'clay',
    ink =>
      box(160, 300, 480, 16, '#4A2A1C', 3) +
      box(160, 486, 480, 16, '#4A2A1C', 3) +
      pot(240, 300, 0.7, ink) +
      pot(400, 300, 0.5, '#31728E') +
      pot(550, 300, 0.8, '#C98F68') +
      pot(270, 486, 0.6, '#6B8F71') +
      pot(420, 486, 0.8, ink) +
      pot(560, 486, 0.5, '#E2BFA0'),
  ],
  kiln: [
    'clay',
    () =>
      area('M230 500 V300 Q230 150 400 150 Q570 150 570 300 V500Z', '#5A2E20') +
      area('M300 500 V340 Q300 240 400 240 Q500 240 500 340 V500Z', '#FFB347') +
      area('M330 500 Q340 400 380 350 Q390 400 420 330 Q470 410 470 500Z', '#E4572E') +
      pot(400, 500, 0.5, '#FFE9B8'),
  ],
  belt: [
    'mat',
    ink =>
      area('M140 300 Q400 250 660 300 V346 Q400 296 140 346Z', ink) +
      area(
        'M372 270 H428 V336 H372Z M380 330 L320 470 L366 478 L404 336Z M420 330 L480 470 L434 478 L396 336Z',
        ink,
      ),
  ],
  jacket: [
    'mat',
    (ink, accent) =>
      area(
        'M330 150 L230 190 L170 360 L240 384 L276 300 V500 H524 V300 L560 384 L630 360 L570 190 L470 150 L400 300Z',
        accent,
      ) +
      line('M330 152 L400 310 L470 152 M400 310 V494', '#CFC6BA', 12) +
      box(270, 380, 260, 34, ink, 3) +
      line('M392 400 L360 466 M408 400 L440 466', ink, 22),
  ],
  farmhouse: [
    'coast',
    (ink, accent) =>
      circle(600, 170, 54, accent) +
      box(280, 320, 240, 160, '#FFFFFF', 2) +
      area('M256 330 L316 230 H484 L544 330Z', ink) +
      box(440, 200, 30, 60, ink, 2) +
      box(384, 400, 44, 84, '#B9483B', 3) +
      box(310, 360, 40, 40, accent, 3) +
      box(460, 360, 40, 40, accent, 3),
  ],
  coldWater: [
    'coast',
    (ink, accent) =>
      circle(220, 170, 54, accent) +
      circle(400, 330, 40, '#E0AC85') +
      area('M358 326 Q356 270 400 272 Q444 270 442 326Z', '#D1495B') +
      line('M330 420 Q400 360 470 420', '#E0AC85', 40) +
      wave(420, '#FFFFFF') +
      wave(462, ink),
  ],
  lighthouse: [
    'coast',
    (ink, accent) =>
      area('M400 180 L-20 90 V250Z', 'rgba(255,240,200,.6)') +
      area('M366 220 H434 L456 490 H344Z', '#FFFFFF') +
      area('M360 290 H440 L446 350 H354Z M350 420 H450 L456 480 H344Z', '#D1495B') +
      box(372, 160, 56, 60, accent, 4) +
      area('M360 164 L400 120 L440 164Z', ink),
  ],
  yogaMat: [
    'table',
    () =>
      area('M250 210 H560 L620 450 H310Z', '#C08A57') +
      repeat(14, index => circle(330 + ((index * 67) % 230), 240 + ((index * 43) % 180), 6, '#8F5F36', 0.6)) +
      line('M250 210 L310 450', '#8F5F36', 44) +
      line('M250 210 L310 450', '#D7A775', 16),
  ],
  eyePillow: [
    'table',
    () =>
      area('M210 290 Q400 230 590 290 Q620 350 590 400 Q400 450 210 400 Q180 350 210 290Z', '#8FA69A') +
      line('M240 310 Q400 262 560 310', '#FFFFFF', 5, 0.6) +
      line('M370 350 q30 -40 60 0 M400 330 V390', '#FFFFFF', 7, 0.8),
  ],
  sweatshirt: [
    'table',
    (ink, accent) =>
      area(
        'M320 160 L230 200 L170 430 L236 448 L280 310 V480 H520 V310 L564 448 L630 430 L570 200 L480 160 Q400 214 320 160Z',
        '#0F766E',
      ) +
      line('M330 166 Q400 218 470 166', '#0A524D', 14) +
      line('M284 470 H516', '#0A524D', 16) +
      line('M350 320 q25 -24 50 0 t50 0', accent === ink ? ink : '#FFFFFF', 10),
  ],
  blanket: [
    'table',
    () =>
      ['#B9483B', '#F2E3CF', '#31485E']
        .map((colour, index) => box(220, 400 - index * 70, 360, 72, colour, 32))
        .join('') + repeat(9, index => line(`M${250 + index * 38} 472 V500`, '#B9483B', 7)),
  ],
  socks: [
    'table',
    () =>
      [0, 150]
        .map(
          x =>
            `<g transform="translate(${x} ${x / 6})">${area('M270 160 H350 V340 Q352 372 390 396 Q440 430 400 458 Q370 476 320 440 Q264 400 270 340Z', '#6D5BD0')}${box(264, 156, 92, 32, '#F2A33A')}${repeat(5, dot => circle(312 + dot * 19, 398 + dot * 10, 6, '#FFFFFF', 0.9))}</g>`,
        )
        .join(''),
  ],
  shake: [
    'table',
    (ink, accent) =>
      area('M320 220 H480 L460 490 H340Z', '#F7C9D0') +
      area('M326 300 H474 L460 490 H340Z', '#E58A9B') +
      box(306, 180, 188, 46, ink, 12) +
      line('M420 180 L450 90', accent, 16),
  ],
  oatBar: [
    'table',
    () =>
      `<g transform="rotate(-14 400 330)">${box(220, 270, 360, 120, '#C08A4A', 22)}${repeat(16, index => `<ellipse cx="${250 + ((index * 71) % 300)}" cy="${294 + ((index * 37) % 74)}" rx="14" ry="8" fill="#EBD3A2"/>`)}${area('M400 262 H590 V398 H400 L420 370 L400 340 L420 310Z', '#0F766E')}${line('M460 330 H550', '#FFFFFF', 12)}</g>`,
  ],
  coldBrew: [
    'table',
    () =>
      area('M310 180 H490 L470 490 H330Z', '#FFFFFF') +
      area('M318 250 H482 L468 480 H332Z', '#5A3420') +
      [350, 410, 380]
        .map(
          (x, index) =>
            `<g transform="rotate(${index * 20} ${x} ${300 + index * 40})">${box(x, 280 + index * 40, 46, 46, 'rgba(255,255,255,.35)')}</g>`,
        )
        .join('') +
      line('M440 240 L480 110', '#D1495B', 12),
  ],
} satisfies Record<string, [keyof typeof MOODS, Draw]>

/**
 * The exact names of the drawings, which `satisfies` above keeps in the type; a new entry joins by
 * itself. Keys must not contain a hyphen: `drawScene` splits a picture's name there and looks up
 * the first piece, so "tree-2" finds `tree`, while a key like "tall-tree" would never be found.
 */
export type Subject = keyof typeof DRAWINGS

/**
 * The same object under a wider type, not a copy. `drawScene` looks up a piece of a picture's
 * name, which is plain text, so any text must be allowed as a key. The `undefined` in the type
 * makes it deal with a name that has no drawing before it uses mood and function.
 */
export const SUBJECTS: Record<string, [keyof typeof MOODS, Draw] | undefined> = DRAWINGS
