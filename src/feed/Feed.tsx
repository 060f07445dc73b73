import { useTranslation } from 'react-i18next'

import { PlaceholderScreen } from '@/components/standIn/PlaceholderScreen'
import { useCodePushInstallOnBackground } from '@/updates/useCodePushInstallOnBackground'

export function Feed() {
  const { t } = useTranslation()
  useCodePushInstallOnBackground()

  return <PlaceholderScreen title={t('Feed')} />
}
