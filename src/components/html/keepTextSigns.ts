const TAG_NAMES = [
  'a abbr acronym address applet area article aside audio b base basefont bdi bdo big blink blockquote body br',
  'button canvas caption center cite code col colgroup data datalist dd del details dfn dialog dir div dl dt em',
  'embed fieldset figcaption figure font footer form frame frameset h1 h2 h3 h4 h5 h6 head header hgroup hr html i',
  'iframe img input ins kbd label legend li link main map mark marquee math menu meta meter nav nobr noframes',
  'noscript object ol optgroup option output p param picture pre progress q rp rt ruby s samp script search section',
  'select slot small source span strike strong style sub summary sup svg table tbody td template textarea tfoot th',
  'thead time title tr track tt u ul var video wbr xml google-sheets-html-origin',
]

/** People name blanks to fill in like these too: without an end they are no tags. */
const BLANKS = 'address|code|data|label|script|section|style|textarea|time|title'

// Values in quotes hold any sign. What has no end is no tag.
const TO_THE_END = `(?:=\\s*(?:"[^"]*"|'[^']*')|=(?!\\s*["'])|[^<>=])*>`

const MARKUP = [
  '<!--[^]*?(?:-->|$)',
  '<(?:![a-z[]|\\?[a-z])[^<>]*>',
  '</[a-z][\\w:-]*\\s*>',
  // Word processors write names such as "o:p".
  `<(?!(?<blank>${BLANKS})>(?![^]*</\\k<blank>>))(?:${TAG_NAMES.join(' ').replaceAll(' ', '|')}|[a-z]\\d?:\\w+)(?=\\s|/?\\s*>)${TO_THE_END}`,
  // Any other name begins a tag only with an attribute, or with "/>" at the end.
  `<[a-z][\\w:-]*(?=\\s|/>)(?=[^<>]*(?:=\\s*["']|/>))${TO_THE_END}`,
]
const MARKUP_OR_SIGN = new RegExp(`(${MARKUP.join('|')})|<|\\r\\n?|\\n`, 'gi')

/**
 * People also write "<" for "less than" and around blanks to fill in: only where it begins a tag it is markup.
 * `lineFeed` stands for each line feed of the text; those within a tag are blanks.
 */
export const keepTextSigns = (html: string, lineFeed = '\n') =>
  html.replace(MARKUP_OR_SIGN, (sign, markup?: string) => markup ?? (sign === '<' ? '&lt;' : lineFeed))
