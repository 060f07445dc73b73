import { useTranslation } from 'react-i18next'

import type { PdfViewProps } from './types'

const documentStyle = { flex: 1, width: '100%', border: 0 }

/** The browser's own viewer. With a `sandbox` it would stay away. */
export function PdfView({ url }: Pick<PdfViewProps, 'url'>) {
  const { t } = useTranslation()
  return <iframe src={url} title={t('PDF')} style={documentStyle} />
}
