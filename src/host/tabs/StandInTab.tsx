import { PlaceholderScreen } from '@/components/PlaceholderScreen'
import { useTabView } from '@ui'

/** Stands where a host's tab is still to be built. */
export function StandInTab() {
  const { route } = useTabView()
  return <PlaceholderScreen title={route?.title ?? ''} />
}
