import { useTranslation } from 'react-i18next'

import { InfoBox } from '@ui/notes/InfoBox'

import { useAppointmentWizard } from './state/AppointmentWizardContext'

/** All is chosen: the steps above tell what. */
export function FinishStep() {
  const { t } = useTranslation()
  const { isWaitlistJoin } = useAppointmentWizard()

  return isWaitlistJoin && <InfoBox>{t('host.appointments.finish.waitlistJoinWarning.text')}</InfoBox>
}
