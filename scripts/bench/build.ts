import { execFileSync } from 'node:child_process'

/** Builds the app for the browser, or with `page` one of the pages in dev/bench. */
export const build = (page?: string) => {
  const folder = page ? `dist/bench/${page}` : 'dist/web'
  const env = { ...process.env, ...(page && { BENCH_ENTRY: page }) }
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', folder]
  execFileSync('npx', args, { env, stdio: 'ignore' })
  return folder
}
