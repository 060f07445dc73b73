/*
 * Renders a PDF with the native viewer and passes its events to the caller; `isReadAnew` turns the
 * cache off, so the document is fetched again.
 */
import { StyleSheet } from 'react-native'
import Pdf from 'react-native-pdf'

import type { PdfViewProps } from './types'

/** The document is kept for the next time. */
export function PdfView({ url, isReadAnew, onPressLink, onError }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri: url, cache: !isReadAnew }}
      trustAllCerts={false}
      onPressLink={onPressLink}
      onError={onError}
      style={styles.document}
    />
  )
}

const styles = StyleSheet.create({ document: { flex: 1 } })
