/*
 * Offers two map websites for a point, without asking what is installed. URLSearchParams escapes
 * the comma of the query, so "1,2" is sent as "1%2C2".
 */
import type { MapApps } from './types'

export const mapApps: MapApps = {
  find: ({ latitude, longitude }) => {
    const marker = new URLSearchParams({ mlat: String(latitude), mlon: String(longitude) })
    const search = new URLSearchParams({ api: '1', query: `${latitude},${longitude}` })
    return Promise.resolve([
      { name: 'Google Maps', link: `https://www.google.com/maps/search/?${search}` },
      {
        name: 'OpenStreetMap',
        link: `https://www.openstreetmap.org/?${marker}#map=17/${latitude}/${longitude}`,
      },
    ])
  },
}
