import { StandInTab } from '@/components/standIn/StandInTab'

export function HostMemberships() {
  return <StandInTab />
}
