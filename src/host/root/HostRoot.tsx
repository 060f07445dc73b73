import { PlaceholderScreen } from '@/components/PlaceholderScreen'

export function HostRoot() {
  return <PlaceholderScreen title="Host" />
}
