/*
 * Builds the video library from a compact table of titles, grouped by collection. `createVideos`
 * flattens the table and derives ids, dates and the way of delivery from the position of each
 * title. The collection numbers tie the exported `COLLECTIONS`, the table and the videos together.
 */
import type { Subject } from '../../media/subjects'
import { HOST } from '../hosts'
import { FILES, PICTURES } from '../pictures'
import { DAY, after } from '../time'

export type StoredVideo = {
  id: number
  hostId: number
  collectionId: number
  title: string
  about: string
  image: string
  durationInSeconds: number
  publishedAt: Date
  price: number
  isDynamic: boolean
  /** As a stream, not as a file. */
  isStreamed: boolean
  pdfAttachment: string | null
}

/**
 * These numbers are the keys of the table below and the hundreds in the ids of the videos, so
 * changing one renumbers its whole collection.
 */
const COLLECTION = { MORNINGS: 1, BACK: 2, SLEEP: 3, MOBILITY: 4, PLAY_ALONG: 5 } as const

/**
 * The host of each collection is named here and again in the table; the two have to agree.
 */
export const COLLECTIONS = [
  { id: COLLECTION.MORNINGS, hostId: HOST.HARBOUR_YOGA, title: 'Ten-minute mornings' },
  { id: COLLECTION.BACK, hostId: HOST.HARBOUR_YOGA, title: 'A happier back' },
  { id: COLLECTION.SLEEP, hostId: HOST.HARBOUR_YOGA, title: 'Before you sleep' },
  { id: COLLECTION.MOBILITY, hostId: HOST.IRONLINE, title: 'Mobility library' },
  { id: COLLECTION.PLAY_ALONG, hostId: HOST.KLANGWERK, title: 'Play along' },
]

/** Title, picture, length in minutes, price: 0 is free to watch. */
const TITLES: Record<number, { hostId: number; videos: [string, Subject, number, number][] }> = {
  [COLLECTION.MORNINGS]: {
    hostId: HOST.HARBOUR_YOGA,
    videos: [
      ['Wake up the spine', 'sideBend', 10, 0],
      ['Sun salutations, slowly', 'downwardDog', 11, 4],
      ['Strong before breakfast', 'warrior', 12, 4],
      ['Shoulders after a short night', 'sitting', 9, 4],
      ['Standing balance', 'tree', 10, 4],
      ['A walk on the mat', 'yogaMat', 13, 4],
      ['Breath of fire', 'candles', 8, 4],
    ],
  },
  [COLLECTION.BACK]: {
    hostId: HOST.HARBOUR_YOGA,
    videos: [
      ['The desk reset', 'stones', 15, 0],
      ['Hips that help', 'sitting', 22, 6],
      ['Core without crunches', 'reformer', 18, 6],
    ],
  },
  [COLLECTION.SLEEP]: {
    hostId: HOST.HARBOUR_YOGA,
    videos: [
      ['Legs up the wall', 'legsUp', 14, 4],
      ['A body scan', 'moon', 20, 4],
    ],
  },
  // Nobody has these by a membership yet.
  [COLLECTION.PLAY_ALONG]: {
    hostId: HOST.KLANGWERK,
    videos: [
      ['Tune your guitar', 'guitar', 4, 0],
      ['Three chords, one song', 'songbook', 14, 6],
      ['Blues in E', 'microphone', 21, 8],
      ['Name your own tune', 'orchestra', 17, 5],
    ],
  },
  [COLLECTION.MOBILITY]: {
    hostId: HOST.IRONLINE,
    videos: [
      ['Ankles for deeper squats', 'squat', 7, 0],
      ['Shoulder warm-up', 'rope', 6, 0],
      ['Hip hinge drills', 'kettlebell', 8, 0],
    ],
  },
}

/**
 * Matched by the exact title, so renaming a video in the table means renaming it here too. The
 * price in the table still goes into the record.
 */
const DYNAMIC = ['Hips that help', 'Name your own tune']

/**
 * Number-like keys come back as strings in ascending order, so collection 4 precedes 5 although
 * the table lists it later, and `Number` turns them back. The third video of collection 2 gets id
 * 203 and was published 2 * 9 + 2 = 20 days ago. The first of each collection is the newest, 2
 * days old, and the only one with a PDF; every second one is a stream. Inserting a title in the
 * middle shifts all of this for those after it.
 */
export const createVideos = (now: Date): StoredVideo[] =>
  Object.entries(TITLES).flatMap(([collectionId, { hostId, videos }]) =>
    videos.map(([title, subject, minutes, price], index) => ({
      id: Number(collectionId) * 100 + index + 1,
      hostId,
      collectionId: Number(collectionId),
      title,
      about: `<p>${title}: ${minutes} minutes, no props needed. Stop whenever something hurts.</p>`,
      image: PICTURES.scene(subject, 2),
      durationInSeconds: minutes * 60,
      publishedAt: after(now, -(index * 9 + 2) * DAY),
      price,
      isDynamic: DYNAMIC.includes(title),
      isStreamed: index % 2 === 1,
      pdfAttachment: index === 0 ? FILES.document : null,
    })),
  )
