import { hashKey, type Query, type QueryClient, type QueryKey, useQueryClient } from '@tanstack/react-query'
import { Component, type PropsWithChildren, type ReactNode } from 'react'

import { PageReadsContext } from '@/api/queries/PageReadsContext'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

type FaultBoundaryProps = PropsWithChildren<{ renderFault: (onRetry: () => void) => ReactNode }>

/** Keeps a fault to what stands within; the next try, or the next opening, reads its data anew. */
export function FaultBoundary(props: FaultBoundaryProps) {
  return <FaultCatcher {...props} queryClient={useQueryClient()} />
}

// React tells only classes of the faults below them.
class FaultCatcher extends Component<
  FaultBoundaryProps & { queryClient: QueryClient },
  { hasFailed: boolean }
> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(fault: unknown, { componentStack }: { componentStack?: string | null }) {
    errorReporting.captureException(fault, { componentStack })
  }

  componentWillUnmount() {
    if (this.state.hasFailed) void this.askAgain({ predicate: this.isReadHere })
  }

  readHashes = new Set<string>()
  noteRead = (key: QueryKey) => void this.readHashes.add(hashKey(key))
  isReadHere = ({ queryHash }: Query) => this.readHashes.has(queryHash)

  askAgain = (stale?: { predicate: (query: Query) => boolean }) => {
    const { queryClient } = this.props
    // What only the failed part shows may be what it failed at. What others show they keep until its answer is here.
    queryClient.removeQueries({
      predicate: query => this.isReadHere(query) && query.getObserversCount() === 0,
    })
    return queryClient.invalidateQueries(stale)
  }

  renderAgain = () => this.setState({ hasFailed: false })

  retry = () => {
    // What others still show is there at once, but may be at fault until its answer is here.
    void this.askAgain().then(this.renderAgain)
    this.renderAgain()
  }

  render() {
    const { renderFault, children } = this.props
    return this.state.hasFailed ? (
      renderFault(this.retry)
    ) : (
      <PageReadsContext value={this.noteRead}>{children}</PageReadsContext>
    )
  }
}
