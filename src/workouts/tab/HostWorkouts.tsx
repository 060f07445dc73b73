import { StandInTab } from '@/components/standIn/StandInTab'

export function HostWorkouts() {
  return <StandInTab />
}
