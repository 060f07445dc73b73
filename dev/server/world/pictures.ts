import type { Subject } from '../media/subjects'

type Colour = 'teal' | 'slate' | 'violet' | 'sand' | 'clay' | 'red'

/** Paths of the pictures that the server draws itself. */
export const PICTURES = {
  logo: (initials: string, colour: Colour) => `/media/logo/${initials}-${colour}.svg`,
  portrait: (name: string) => `/media/portrait/${encodeURIComponent(name)}.svg`,
  /** Another variant is the same subject in another light. */
  scene: (subject: Subject, variant = 1) => `/media/scene/${subject}-${variant}.svg`,
}

/** One file of each kind stands for all films, sounds and documents. */
export const FILES = {
  film: '/media/film.mp4',
  stream: '/media/stream/film.m3u8',
  sound: '/media/sound.mp3',
  document: '/media/handout.pdf',
}
