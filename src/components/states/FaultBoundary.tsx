import { useQueryClient } from '@tanstack/react-query'
import { Component, type PropsWithChildren, type ReactNode } from 'react'

import { errorReporting } from '@/platform/error-reporting/errorReporting'

type FaultBoundaryProps = PropsWithChildren<{ renderFault: (onRetry: () => void) => ReactNode }>

/** Keeps a fault to what stands within; the next try reads its data anew. */
export function FaultBoundary({ renderFault, children }: FaultBoundaryProps) {
  const queryClient = useQueryClient()

  const askAgain = () => {
    // What the failed part alone has read may be what it failed at.
    queryClient.removeQueries({ type: 'inactive' })
    return queryClient.invalidateQueries()
  }

  return (
    <FaultCatcher
      renderFault={renderAgain =>
        renderFault(() => {
          // What others still show is there at once, but may be at fault until its answer is here.
          void askAgain().then(renderAgain)
          renderAgain()
        })
      }
    >
      {children}
    </FaultCatcher>
  )
}

// React tells only classes of the faults below them.
class FaultCatcher extends Component<FaultBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(fault: unknown, { componentStack }: { componentStack?: string | null }) {
    errorReporting.captureException(fault, { componentStack })
  }

  renderAgain = () => this.setState({ hasFailed: false })

  render() {
    return this.state.hasFailed ? this.props.renderFault(this.renderAgain) : this.props.children
  }
}
