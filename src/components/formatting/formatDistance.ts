/*
 * Turns a distance into a rounded, localized number and a separate unit label. The input is first
 * brought to metres, then the device's measurement system picks kilometres or miles, or the
 * smaller unit if the caller allows it.
 */
import { t } from 'i18next'

import { formatNumber } from '@/i18n/formatNumber'
import { getMeasurementSystem } from '@/platform/locale/locale'
import { roundNumber } from '@shared/numbers'

const METRES_PER_KILOMETRE = 1000
const FEET_PER_METRE = 3.28084
const FEET_PER_MILE = 5280

interface DistanceOptions {
  distance: number
  unit?: 'meters' | 'kilometers'
  /** Short distances in metres or feet. */
  useLowerUnitIfSuitable?: boolean
}

const write = (value: number) => formatNumber(roundNumber(value))

/** A distance in the units that the device is set to. */
export const formatDistance = ({
  distance,
  unit = 'meters',
  useLowerUnitIfSuitable = false,
}: DistanceOptions) => {
  const metres = unit === 'kilometers' ? distance * METRES_PER_KILOMETRE : distance

  if (getMeasurementSystem() === 'metric') {
    // The limit itself still counts as short: 1000 m stays "1000" m, while 1001 m becomes 1.001
    // and is written as "1" km.
    return metres > METRES_PER_KILOMETRE || !useLowerUnitIfSuitable
      ? { value: write(metres / METRES_PER_KILOMETRE), unit: t('distance.km', { defaultValue: 'km' }) }
      : { value: write(metres), unit: t('distance.m', { defaultValue: 'm' }) }
  }

  const feet = metres * FEET_PER_METRE
  // 500 m are 1640.42 ft and stay in feet; 2000 m are about 6561.68 ft, above 5280, and become
  // 1.24 mi.
  return feet > FEET_PER_MILE || !useLowerUnitIfSuitable
    ? { value: write(feet / FEET_PER_MILE), unit: t('distance.mi', { defaultValue: 'mi' }) }
    : { value: write(feet), unit: t('distance.ft', { defaultValue: 'ft' }) }
}
