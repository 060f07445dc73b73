import { useTranslation } from 'react-i18next'

import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { LinkAndCopyText } from './LinkAndCopyText'

interface OnlineInfoSectionProps {
  zoomLink: string
  password?: string | null
}

/** How to join an online meeting. */
export function OnlineInfoSection({ zoomLink, password }: OnlineInfoSectionProps) {
  const { t } = useTranslation()

  return (
    <VStack gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {t('Stream info')}
      </Text>
      <LinkAndCopyText label={t('Zoom link')} value={zoomLink} copySuccessText={t('Zoom link copied')} />
      {!!password && (
        <LinkAndCopyText
          label={t('Password')}
          value={password}
          copySuccessText={t('Stream password copied')}
        />
      )}
    </VStack>
  )
}
