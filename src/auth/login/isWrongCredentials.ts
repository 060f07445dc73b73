import { isAxiosError } from 'axios'

import { readErrorBody } from '@/api/core/errors'

/** The token endpoint's way of saying that e-mail and password don't belong together. */
export const isWrongCredentials = (failure: unknown) =>
  isAxiosError(failure) &&
  failure.response?.status === 400 &&
  readErrorBody(failure)?.error === 'invalid_grant'
