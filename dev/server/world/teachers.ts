/*
 * Lists the teachers of the hosts and finds one by id. A teacher's id carries the host in it:
 * TEACHER builds the id from the host, and teacher() takes the host out again. The two have to
 * keep to the same factor of 100, or teachers end up with the wrong host.
 */
import type { Teacher } from '@/api/records/hosts'

import { HOST } from './hosts'
import { PICTURES } from './pictures'

type HostTeacher = Teacher & { hostId: number; bio: string; picture: string }

/**
 * For an id of 1203 the host is Math.floor(12.03) = 12. The portrait is asked for by full name, so
 * a changed name asks for another picture.
 */
const teacher = (id: number, firstName: string, lastName: string, bio: string): HostTeacher => ({
  id,
  hostId: Math.floor(id / 100),
  firstName,
  lastName,
  picture: PICTURES.portrait(`${firstName} ${lastName}`),
  bio,
})

/**
 * The number after the host's hundreds must stay between 1 and 99 and be unique within the host. A
 * 100 would already count as the next host.
 */
export const TEACHER = {
  AMARA: HOST.HARBOUR_YOGA * 100 + 1,
  JONAH: HOST.HARBOUR_YOGA * 100 + 2,
  PRIYA: HOST.HARBOUR_YOGA * 100 + 3,
  MARCUS: HOST.IRONLINE * 100 + 1,
  DANI: HOST.IRONLINE * 100 + 2,
  LENA: HOST.KLANGWERK * 100 + 1,
  TOMASZ: HOST.KLANGWERK * 100 + 2,
  HELEN: HOST.STILLWATER * 100 + 1,
  KAI: HOST.STILLWATER * 100 + 2,
  RUTH: HOST.STILLWATER * 100 + 3,
  INES: HOST.WILDTHORN * 100 + 1,
  VICTOR: HOST.RED_GATE * 100 + 1,
} as const

export const TEACHERS: HostTeacher[] = [
  teacher(
    TEACHER.AMARA,
    'Amara',
    'Osei',
    'Amara came to yoga through dance and teaches flowing classes with a clear thread. She trained in Mysore and London.',
  ),
  teacher(
    TEACHER.JONAH,
    'Jonah',
    'Reed',
    'Jonah loves precise, patient work. After a climbing injury he turned to yin and restorative yoga, and has taught both since 2014.',
  ),
  teacher(
    TEACHER.PRIYA,
    'Priya',
    'Nair',
    'Priya leads our breathwork and meditation, and the retreats by the sea.',
  ),
  teacher(
    TEACHER.MARCUS,
    'Marcus',
    'Bell',
    'Marcus coaches strength for people with jobs and knees. Former rower, certified strength coach.',
  ),
  teacher(
    TEACHER.DANI,
    'Dani',
    'Flores',
    'Dani runs the fastest hour in Brooklyn: rides, intervals, loud music.',
  ),
  teacher(
    TEACHER.LENA,
    'Lena',
    'Vogt',
    'Lena plays the piano in a trio and teaches children from the age of five.',
  ),
  teacher(TEACHER.TOMASZ, 'Tomasz', 'Wilk', 'Tomasz teaches guitar, ukulele and our Friday band.'),
  teacher(TEACHER.HELEN, 'Helen', 'Marsh', 'Remedial massage therapist with twenty years of practice.'),
  teacher(TEACHER.KAI, 'Kai', 'Tanaka', 'Kai combines shiatsu with stretching.'),
  teacher(TEACHER.RUTH, 'Ruth', 'Adeyemi', 'Ruth works with expecting and new mothers.'),
  teacher(TEACHER.INES, 'Inés', 'Castillo', 'Inés has thrown pots since she was nine.'),
  teacher(TEACHER.VICTOR, 'Victor', 'Lang', 'Black belt, third degree.'),
]

/**
 * Gives undefined for an unknown id, so callers have to deal with that.
 */
export const findTeacher = (id: number) => TEACHERS.find(teacher => teacher.id === id)
