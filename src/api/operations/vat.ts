/*
 * Has the server calculate VAT without a user: the caller first gives the client, then the
 * request.
 */
import type { AxiosInstance } from 'axios'

import { apiPath } from '@/api/core/apiPath'
import { API, API_VAT } from '@/api/core/pathSegments'
import type { Vat, VatRequest } from '@/api/records/vat'

/** Public: takes the client for the server's root. */
export const calculateVat = (bareApi: AxiosInstance) => async (request: VatRequest) => {
  // API leads the path because this client starts at the server's root.
  const { data } = await bareApi.post<Vat>(apiPath(API, API_VAT, 'calculate'), request)
  return data
}
