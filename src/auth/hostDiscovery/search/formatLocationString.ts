/*
 * Writes a host's place as one line: address with city if both exist, otherwise its location text,
 * otherwise undefined.
 */
import { t } from 'i18next'

import type { HostSearchResult } from '@/api/records/hostSearch'

export const formatLocationString = (place: HostSearchResult['location']): string | undefined => {
  if (!place) return undefined
  const { address, city, location } = place
  if (address && city) return t('{{-address}}, {{-city}}', { address, city })
  return location ? t('{{-location}}', { location }) : undefined
}
