import { useEffect, useState } from 'react'

/** A pull whose refetch has not begun by then gets none. */
const START_LIMIT_MS = 1000

type Pull = 'none' | 'starting' | 'running'

/** Tells a refresh that the member pulled for from those that start by themselves. */
export const usePullToRefresh = (isRefetching: boolean, onRefresh?: () => void) => {
  const [pull, setPull] = useState<Pull>('none')
  if (pull === 'starting' && isRefetching) setPull('running')
  if (pull === 'running' && !isRefetching) setPull('none')

  useEffect(() => {
    if (pull !== 'starting') return
    const timer = setTimeout(() => setPull('none'), START_LIMIT_MS)
    return () => clearTimeout(timer)
  }, [pull])

  const handleRefresh =
    onRefresh &&
    (() => {
      setPull('starting')
      onRefresh()
    })
  return { isPulled: pull !== 'none', handleRefresh }
}
