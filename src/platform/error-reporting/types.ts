import type { ComponentType } from 'react'

export type ReportLevel = 'debug' | 'info' | 'warning' | 'error'

/** A trace of what happened before an error. Never a secret, a token or a personal value. */
export type Breadcrumb = {
  category: string
  message: string
  level?: ReportLevel
  data?: Record<string, unknown>
}

export type ReportedUser = { id: number; email: string; memberId: number }

export type ReportedRelease = { release: string; dist: string }

export type ErrorReportingSettings = {
  dsn: string
  environment: string
  /** Decides for each error whether it leaves the device. */
  isReported: (error: unknown) => boolean
}

export type ErrorReporting = {
  start: (settings: ErrorReportingSettings) => void
  wrapRoot: <Props extends Record<string, unknown>>(root: ComponentType<Props>) => ComponentType<Props>
  addBreadcrumb: (breadcrumb: Breadcrumb) => void
  captureMessage: (message: string, level: ReportLevel, data?: Record<string, unknown>) => void
  captureException: (error: unknown, data?: Record<string, unknown>) => void
  setUser: (user: ReportedUser | null) => void
  setTag: (name: string, value: string) => void
  /** Every error from now on is counted under this release. */
  setRelease: (release: ReportedRelease) => void
}
