/** Text as hosts type it, for `HtmlText`: line feeds become line breaks. */
export const useHtml = (text: string | null | undefined) => text?.replaceAll('\n', '<br />') ?? ''
