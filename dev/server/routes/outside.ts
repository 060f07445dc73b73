/*
 * Answers lookups that belong to outside services, with fixed store details and a fixed location.
 */
import { text } from '../http/fields'
import { outsideApi } from '../http/routes'

/**
 * Shared by both store answers, one JSON and one HTML, so the two report the same version when it
 * changes.
 */
const STORE_VERSION = '1.0.0'

export const outsideRoutes = [
  outsideApi.get('lookup', { query: { bundleId: text } }, ({ query }) => ({
    resultCount: 1,
    results: [{ version: STORE_VERSION, trackViewUrl: `https://apps.example/${query.bundleId}` }],
  })),
  outsideApi.get(
    'store/apps/details',
    { query: { id: text } },
    () => `<!doctype html><title>Plavern</title><script>data = [[["${STORE_VERSION}"]],[1]]</script>`,
  ),
  outsideApi.get('me', { query: { auth: text } }, () => ({
    ip_address: '127.0.0.1',
    country: 'United Kingdom',
    city: 'London',
    latitude: 51.5074,
    longitude: -0.1278,
  })),
]
