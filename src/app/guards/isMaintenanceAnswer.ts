/*
 * Tells a maintenance answer from other failures, a plain 503 among them.
 */
import { isAxiosError } from 'axios'

import { readErrorBody } from '@/api/core/errors'

export const isMaintenanceAnswer = (failure: unknown) =>
  isAxiosError(failure) &&
  failure.response?.status === 503 &&
  readErrorBody(failure)?.errorCode === 'err-maintenance'
