import { keepTextSigns } from './keepTextSigns'

/** Text as hosts type it, for `HtmlText`: line feeds become line breaks. */
export const useHtml = (text: string | null | undefined) => keepTextSigns(text ?? '', '<br />')
