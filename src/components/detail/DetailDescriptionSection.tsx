import { useTranslation } from 'react-i18next'

import { HtmlText } from '@/components/html/HtmlText'
import { useHtml } from '@/components/html/useHtml'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface DetailDescriptionSectionProps {
  title?: string
  /** As a host has written it, with or without markup. */
  description: string
}

export function DetailDescriptionSection({ title, description }: DetailDescriptionSectionProps) {
  const { t } = useTranslation()
  const html = useHtml(description)

  return (
    <VStack gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {title || t('About')}
      </Text>
      <HtmlText html={html} />
    </VStack>
  )
}
