/*
 * Draws a face in a square of 240 by 240 from a person's name. The first word of the name looks up
 * kind, skin and hair in a fixed table, while the whole name seeds the numbers that choose
 * background, clothes and haircut. A haircut gives two pieces of markup, one painted before the
 * body and one after the face.
 */
import { area, box, circle, line, randomFrom, svg } from './shapes'

type Kind = 'woman' | 'man' | 'girl' | 'boy'
type Look = { kind: Kind; skin: string; hair: string }

const SKIN = { fair: '#F3D0B5', olive: '#E0AC85', tan: '#C68B5E', brown: '#8A5636', dark: '#5E3A26' }
const HAIR = { black: '#2A1D18', brown: '#5B3A24', ginger: '#A5682A', blond: '#D9B26A', grey: '#9A9AA0' }
const CLOTHES = ['#0F766E', '#6360E1', '#E4572E', '#F2A33A', '#31485E']
const BACKGROUNDS = ['#DDEFEA', '#E7E4F7', '#FBE5DA', '#FBF0D6', '#DFE8EF']

/**
 * The parameter types are the keys of the two tables, so a misspelled colour fails to compile.
 */
const look = (kind: Kind, skin: keyof typeof SKIN, hair: keyof typeof HAIR): Look => ({
  kind,
  skin: SKIN[skin],
  hair: HAIR[hair],
})

/** How the people of the demo look, by first name. */
const LOOKS: Record<string, Look | undefined> = {
  Robin: look('man', 'fair', 'brown'),
  Mila: look('girl', 'fair', 'blond'),
  Theo: look('boy', 'fair', 'brown'),
  Kim: look('woman', 'olive', 'black'),
  Amara: look('woman', 'dark', 'black'),
  Jonah: look('man', 'fair', 'ginger'),
  Priya: look('woman', 'tan', 'black'),
  Marcus: look('man', 'brown', 'black'),
  Dani: look('woman', 'olive', 'brown'),
  Lena: look('woman', 'fair', 'blond'),
  Tomasz: look('man', 'fair', 'brown'),
  Helen: look('woman', 'fair', 'grey'),
  Kai: look('man', 'olive', 'black'),
  Ruth: look('woman', 'brown', 'black'),
  Inés: look('woman', 'tan', 'brown'),
  Victor: look('man', 'fair', 'grey'),
  Alex: look('man', 'fair', 'blond'),
  Bea: look('woman', 'fair', 'ginger'),
  Carlos: look('man', 'tan', 'black'),
  Dina: look('woman', 'olive', 'brown'),
  Emil: look('man', 'fair', 'brown'),
  Farah: look('woman', 'tan', 'black'),
  Gus: look('man', 'fair', 'grey'),
  Hana: look('woman', 'olive', 'black'),
  Ivo: look('man', 'olive', 'brown'),
  Jada: look('woman', 'brown', 'black'),
  Kofi: look('man', 'dark', 'black'),
  Liv: look('woman', 'fair', 'blond'),
}

const SOMEBODY = look('woman', 'olive', 'brown')

/**
 * A share of 0.5 among five colours gives index 2. Shares from `randomFrom` stay below 1, so the
 * index never passes the end.
 */
const pick = (colours: string[], share: number) => colours[Math.floor(share * colours.length)] ?? ''

/**
 * The outer edge runs over the crown at y 54 and the inner edge returns at about y 85, which
 * leaves the face below it open.
 */
const FRINGE = 'M74 120 Q68 54 120 54 Q172 54 166 120 Q158 88 130 84 Q96 86 74 120Z'
const SHORT = 'M73 112 Q68 58 120 56 Q172 58 167 112 Q162 84 120 82 Q78 84 73 112Z'

/** Behind the face, and before it. */
const HAIRCUTS: Record<Kind, ((hair: string, share: number) => [string, string])[]> = {
  woman: [
    hair => [
      area('M66 112 Q58 196 80 206 H160 Q182 196 174 112 Q170 50 120 50 Q70 50 66 112Z', hair),
      area(FRINGE, hair),
    ],
    hair => [circle(120, 46, 25, hair), area(FRINGE, hair)],
    hair => [
      area('M64 112 Q56 160 76 166 H164 Q184 160 176 112 Q170 48 120 48 Q70 48 64 112Z', hair),
      area(SHORT, hair),
    ],
  ],
  man: [
    hair => ['', area(SHORT, hair)],
    hair => [
      '',
      area(SHORT, hair) +
        area(
          'M76 118 Q78 176 120 176 Q162 176 164 118 Q160 138 142 134 Q120 126 98 134 Q80 138 76 118Z',
          hair,
        ) +
        line('M108 150 H132', '#D98F7E', 9),
    ],
    hair => [
      '',
      area('M72 112 Q64 50 128 48 Q176 54 168 112 Q160 90 148 78 Q110 92 84 84 Q76 94 72 112Z', hair),
    ],
  ],
  girl: [
    hair => [
      circle(62, 112, 20, hair) +
        circle(178, 112, 20, hair) +
        circle(60, 138, 14, hair) +
        circle(180, 138, 14, hair),
      area(FRINGE, hair),
    ],
  ],
  boy: [
    hair => [
      '',
      area(
        'M74 108 Q66 60 96 58 Q104 46 122 54 Q142 44 150 60 Q174 66 166 108 Q160 88 120 86 Q80 88 74 108Z',
        hair,
      ),
    ],
  ],
}

export const drawPortrait = (name: string) => {
  // Two people with the same first name share kind, skin and hair, but their full names still give
  // them different seeds. A first name without an entry looks like `SOMEBODY`.
  const { kind, skin, hair } = LOOKS[name.split(' ')[0] ?? ''] ?? SOMEBODY
  const random = randomFrom(name)
  // The first numbers of similar names are similar, too.
  random()
  // Each call takes the next number of one sequence, so adding, dropping or moving a call changes
  // what existing names look like.
  const background = pick(BACKGROUNDS, random())
  const clothes = pick(CLOTHES, random())
  const cuts = HAIRCUTS[kind]
  // With three cuts, 0.7 gives index 2; girls and boys have one cut each and get index 0 whatever
  // the number.
  const [behind = '', before = ''] = cuts[Math.floor(random() * cuts.length)]?.(hair, random()) ?? []
  const isChild = kind === 'girl' || kind === 'boy'
  // Half the width and half the height: a child's face is a circle, an adult's is taller than
  // wide.
  const face = isChild ? [48, 48] : [44, 52]
  const shoulders = isChild
    ? 'M62 240 Q66 190 120 190 Q174 190 178 240Z'
    : kind === 'man'
      ? 'M26 240 Q34 180 120 180 Q206 180 214 240Z'
      : 'M42 240 Q50 184 120 184 Q190 184 198 240Z'
  const smile = kind === 'man' ? 'M107 146 Q120 154 133 146' : 'M104 141 Q120 156 136 141'
  // Later pieces cover earlier ones. The neck, from y 150 to 196, overlaps the shoulders, and the
  // face then hides its upper end; eyes and smile come after the front hair so that no fringe
  // covers them.
  return svg(
    240,
    240,
    box(0, 0, 240, 240, background, 0) +
      behind +
      area(shoulders, clothes) +
      box(103, 150, 34, 46, skin, 16) +
      `<ellipse cx="120" cy="116" rx="${face[0]}" ry="${face[1]}" fill="${skin}"/>` +
      before +
      circle(103, 118, isChild ? 5 : 4, '#2A1D18') +
      circle(137, 118, isChild ? 5 : 4, '#2A1D18') +
      (isChild ? circle(92, 134, 8, '#E4572E', 0.25) + circle(148, 134, 8, '#E4572E', 0.25) : '') +
      line(smile, '#2A1D18', 3.5),
  )
}
