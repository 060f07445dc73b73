export type TextMarks = {
  isBold?: boolean
  isItalic?: boolean
  isUnderlined?: boolean
  isStruck?: boolean
  href?: string
}

/** A piece of a line with one look. */
export type TextRun = TextMarks & { text: string }

const BREAK = '\n'
const BLANK_LINE = '\u00a0'

/** Any white space in the markup stands for one blank, and for none at the start of a line. */
export const addText = (line: TextRun[], markup: string, marks: TextMarks) => {
  const end = line.at(-1)?.text.at(-1)
  const isAfterSpace = end === undefined || end === ' ' || end === BREAK
  const text = markup.replace(/[\t\n\f\r ]+/g, ' ').replace(isAfterSpace ? /^ / : '', '')
  if (text) line.push({ ...marks, text })
}

export const addBreak = (line: TextRun[]) => line.push({ text: BREAK })

/**
 * `isWhole`: the line is all that its paragraph holds. Otherwise it follows another one, which a break
 * at its start only ends.
 */
export const finishLine = (line: TextRun[], isWhole: boolean): TextRun[] => {
  const runs = !isWhole && line[0]?.text === BREAK ? line.slice(1) : line
  if (runs.every(run => run.text === BREAK || run.text === ' ')) {
    const blankLines = runs.filter(run => run.text === BREAK).map(() => BLANK_LINE)
    return blankLines.length > 0 ? [{ text: blankLines.join(BREAK) }] : []
  }
  // A break at the end only ends the line.
  return runs.at(-1)?.text === BREAK ? runs.slice(0, -1) : runs
}
