import { useTranslation } from 'react-i18next'

import { PlaceholderScreen } from '@/components/PlaceholderScreen'

export function ChatList() {
  const { t } = useTranslation()
  return <PlaceholderScreen title={t('Inbox')} />
}
