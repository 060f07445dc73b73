import type { AppointmentService } from '@/api/records/appointments'

type ServiceGroup = {
  /** Nothing for the services without a category. */
  category?: { id: number; name: string }
  services: AppointmentService[]
}

/** By category, in the order of each one's first service; those without any stand at the end. */
export const groupServices = (services: readonly AppointmentService[]): ServiceGroup[] => {
  const groups = new Map<number | undefined, ServiceGroup>()
  for (const service of services) {
    const category = service.appointmentServiceCategory ?? undefined
    const group = groups.get(category?.id)
    if (group) group.services.push(service)
    else groups.set(category?.id, { category, services: [service] })
  }
  const uncategorized = groups.get(undefined)
  return [...groups.values()].filter(group => group !== uncategorized).concat(uncategorized ?? [])
}

const TRIAL_NAME = /^(new client|intro|free)/i

/** One customer offers these elsewhere. */
export const isTrialService = ({ name }: Pick<AppointmentService, 'name'>) => TRIAL_NAME.test(name)
