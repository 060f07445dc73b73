import { useTranslation } from 'react-i18next'

import { HtmlText } from '@/components/html/HtmlText'
import { useHtml } from '@/components/html/useHtml'
import { SPACES, Text, VStack } from '@ui'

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
