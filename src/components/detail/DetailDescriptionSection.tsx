/*
 * Shows a description under a heading, after useHtml has turned the raw text into what HtmlText
 * renders.
 */
import { useTranslation } from 'react-i18next'

import { HtmlText } from '@/components/html/HtmlText'
import { useHtml } from '@/components/html/useHtml'
import { TitledSection } from '@ui/cards/TitledSection'

interface DetailDescriptionSectionProps {
  title?: string
  /** As a host has written it, with or without markup. */
  description: string
}

/**
 * An empty title counts as missing, so the heading falls back to the translated "About".
 */
export function DetailDescriptionSection({ title, description }: DetailDescriptionSectionProps) {
  const { t } = useTranslation()
  const html = useHtml(description)

  return (
    <TitledSection title={title || t('About')}>
      <HtmlText html={html} />
    </TitledSection>
  )
}
