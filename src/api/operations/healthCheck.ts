/*
 * Asks whether the server is in maintenance, with the caller's client and no signed-in member.
 */
import type { AxiosInstance } from 'axios'

import { API_HEALTH_CHECK } from '@/api/core/pathSegments'

export const getHealthCheck = (api: AxiosInstance) => async () => {
  const { data } = await api.get<{ maintenance: boolean }>(API_HEALTH_CHECK)
  return data
}
