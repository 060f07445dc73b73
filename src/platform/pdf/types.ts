export interface PdfViewProps {
  url: string
  /** The copy that was kept may be broken. */
  isReadAnew: boolean
  /** A link inside the document was pressed. A browser's viewer opens links itself. */
  onPressLink: (address: string) => void
  /** The document couldn't be loaded. A browser's viewer tells that itself. */
  onError: () => void
}
