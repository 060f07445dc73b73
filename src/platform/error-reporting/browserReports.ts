import type { Breadcrumb, ReportLevel } from './types'

const KEPT_BREADCRUMBS = 100

type Report = { error?: unknown; message?: string; level: ReportLevel; data?: Record<string, unknown> }

/** In a browser nothing is sent: reports stay here, where tests read them, and errors go to the console. */
export const browserReports = {
  breadcrumbs: [] as Breadcrumb[],
  reports: [] as Report[],

  addBreadcrumb(breadcrumb: Breadcrumb) {
    this.breadcrumbs = [...this.breadcrumbs, breadcrumb].slice(-KEPT_BREADCRUMBS)
  },
  addReport(report: Report) {
    this.reports = [...this.reports, report].slice(-KEPT_BREADCRUMBS)
    if (report.level === 'error') console.error(report.error ?? report.message, report.data ?? '')
  },
  clear() {
    this.breadcrumbs = []
    this.reports = []
  },
}
