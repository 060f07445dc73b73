/*
 * Records push events under one shared category, as 'info' unless the caller gives another level.
 */
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import type { ReportLevel } from '@/platform/error-reporting/types'

export const addPushBreadcrumb = (
  message: string,
  { level = 'info', data }: { level?: ReportLevel; data?: Record<string, unknown> } = {},
) => errorReporting.addBreadcrumb({ category: 'push-notifications', message, level, data })
