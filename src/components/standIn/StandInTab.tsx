import { PlaceholderScreen } from './PlaceholderScreen'
import { useTabView } from '@ui/tabs/TabView'

/** Stands where a host's tab is still to be built. */
export function StandInTab() {
  const { route } = useTabView()
  return <PlaceholderScreen title={route?.title ?? ''} />
}
