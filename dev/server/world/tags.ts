/*
 * Holds the tags that hosts put on what they offer, each with its host and the type of thing it
 * marks. TAG gives fixed ids to those that other code may want to name, and TAGS is the full list
 * built with them. The many tags of one host are generated from two word lists.
 */
import { TagTypes } from '@/api/enumerations/entities'
import type { Tag } from '@/api/records/hosts'

import { HOST } from './hosts'

type HostTag = Tag & { hostId: number; type: TagTypes }

/**
 * Tags are for sessions unless a type is given.
 */
const tag = (id: number, hostId: number, name: string, type: TagTypes = TagTypes.SESSION): HostTag => ({
  id,
  hostId,
  name,
  type,
})

export const TAG = {
  BEGINNERS: 11,
  DYNAMIC: 12,
  GENTLE: 13,
  ONLINE: 14,
  STRENGTH: 21,
  CARDIO: 22,
  KIDS: 31,
  PIANO: 32,
  GUITAR: 33,
  THEORY: 34,
  DEEP_TISSUE: 41,
  BACK_CARE: 15,
} as const

/** So that a host has more tags than one page of them. */
const FOCUS = ['Legs', 'Arms', 'Back', 'Core', 'Hips', 'Shoulders', 'Whole body']
/**
 * Ids are 211 + row * 10 + column, so "Hips, hard" (row 4, column 2) is 253. A row has room for
 * ten levels before its ids run into the next one. The 28 tags end at 274, clear of the ids in
 * TAG.
 */
const LEVELS = ['first steps', 'steady', 'hard', 'all out']

export const TAGS: HostTag[] = [
  tag(TAG.BEGINNERS, HOST.HARBOUR_YOGA, 'Good for beginners'),
  tag(TAG.DYNAMIC, HOST.HARBOUR_YOGA, 'Dynamic'),
  tag(TAG.GENTLE, HOST.HARBOUR_YOGA, 'Gentle'),
  tag(TAG.ONLINE, HOST.HARBOUR_YOGA, 'Online'),
  tag(TAG.BACK_CARE, HOST.HARBOUR_YOGA, 'Back care', TagTypes.COLLECTION),
  tag(TAG.STRENGTH, HOST.IRONLINE, 'Strength'),
  tag(TAG.CARDIO, HOST.IRONLINE, 'Cardio'),
  ...FOCUS.flatMap((focus, row) =>
    LEVELS.map((level, column) => tag(211 + row * 10 + column, HOST.IRONLINE, `${focus}, ${level}`)),
  ),
  tag(TAG.KIDS, HOST.KLANGWERK, 'Children'),
  tag(TAG.PIANO, HOST.KLANGWERK, 'Piano'),
  tag(TAG.GUITAR, HOST.KLANGWERK, 'Guitar'),
  tag(TAG.THEORY, HOST.KLANGWERK, 'Theory', TagTypes.COURSE),
  tag(TAG.DEEP_TISSUE, HOST.STILLWATER, 'Deep tissue', TagTypes.APPOINTMENT),
]
