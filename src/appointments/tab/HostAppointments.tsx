import { StandInTab } from '@/components/standIn/StandInTab'

export function HostAppointments() {
  return <StandInTab />
}
