import { StandInTab } from '@/components/standIn/StandInTab'

export function HostOndemand() {
  return <StandInTab />
}
