import { useTranslation } from 'react-i18next'

import { LinkAndCopyText } from './LinkAndCopyText'
import { TitledSection } from '@ui/cards/TitledSection'

interface OnlineInfoSectionProps {
  zoomLink: string
  password?: string | null
}

/** How to join an online meeting. */
export function OnlineInfoSection({ zoomLink, password }: OnlineInfoSectionProps) {
  const { t } = useTranslation()

  return (
    <TitledSection title={t('Stream info')}>
      <LinkAndCopyText label={t('Zoom link')} value={zoomLink} copySuccessText={t('Zoom link copied')} />
      {!!password && (
        <LinkAndCopyText
          label={t('Password')}
          value={password}
          copySuccessText={t('Stream password copied')}
        />
      )}
    </TitledSection>
  )
}
