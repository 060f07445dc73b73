/**
 * Defines the text styles as one complete base style and a set of variants that override parts of
 * it. The font names here are the only families a style may use, and the style type checks the
 * base in full and the variants in part. The names of the variants become the type that callers
 * choose from, and the last table hands base and variants over together.
 */
export const Font = {
  EpilogueMedium: 'Epilogue-Medium',
  Inter: 'Inter',
  CaveatRegular: 'Caveat-Regular',
} as const

type TextStyleEntries = {
  fontFamily: (typeof Font)[keyof typeof Font]
  fontWeight: 400 | 500 | 600
  fontSize: number
  /**
   * A length like fontSize, not a factor of it: the base style sets 17 on a line of 22.
   */
  lineHeight: number
  /** A factor of the font size, not a length. */
  letterSpacing: number
  textTransform: 'none' | 'uppercase'
}

/**
 * Must set every field, since a variant may leave any of them out. Body, for example, sets only 16
 * on 22 and relies on this for weight 400, Inter and a letterSpacing of -0.02, which comes to 16 ×
 * -0.02 = -0.32.
 */
const baseStyle: TextStyleEntries = {
  fontWeight: 400,
  fontFamily: Font.Inter,
  fontSize: 17,
  lineHeight: 22,
  letterSpacing: -0.02,
  textTransform: 'none',
}

/** Each holds only what it sets; the rest is the base style's. */
const variants = {
  fullScreen: { fontSize: 52, lineHeight: 72, letterSpacing: -0.005 },
  mega: {
    fontFamily: Font.EpilogueMedium,
    fontWeight: 500,
    fontSize: 80,
    lineHeight: 80,
    letterSpacing: -0.005,
  },
  largeTitle: { fontFamily: Font.EpilogueMedium, fontWeight: 500, fontSize: 34, lineHeight: 40 },
  title1: { fontFamily: Font.EpilogueMedium, fontWeight: 500, fontSize: 28, lineHeight: 34 },
  title2: { fontFamily: Font.EpilogueMedium, fontWeight: 500, fontSize: 22, lineHeight: 28 },
  title3: { fontFamily: Font.EpilogueMedium, fontWeight: 500, fontSize: 20, lineHeight: 25 },
  headline: { fontFamily: Font.EpilogueMedium, fontWeight: 500, fontSize: 17, lineHeight: 22 },
  body: { fontSize: 16, lineHeight: 22 },
  bodyBold: { fontFamily: Font.Inter, fontWeight: 600, fontSize: 16, lineHeight: 22 },
  callout: { fontSize: 16, lineHeight: 21 },
  calloutBold: { fontFamily: Font.Inter, fontWeight: 600, fontSize: 16, lineHeight: 21 },
  subhead: { fontFamily: Font.EpilogueMedium, fontWeight: 500, fontSize: 15, lineHeight: 20 },
  footnote: { fontSize: 14, lineHeight: 18, letterSpacing: -0.01 },
  footnoteBold: {
    fontFamily: Font.Inter,
    fontWeight: 500,
    fontSize: 14,
    lineHeight: 18,
    letterSpacing: -0.01,
  },
  label: { fontWeight: 500, fontSize: 13, lineHeight: 18 },
  caption1: { fontSize: 12, lineHeight: 16, letterSpacing: -0.005 },
  caption1Caps: {
    fontFamily: Font.Inter,
    fontWeight: 500,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: 0.08,
    textTransform: 'uppercase',
  },
  caption2: { fontSize: 11, lineHeight: 12, letterSpacing: -0.005 },
  caption2Caps: {
    fontFamily: Font.Inter,
    fontWeight: 500,
    fontSize: 11,
    lineHeight: 12,
    letterSpacing: 0.04,
    textTransform: 'uppercase',
  },
  caption3: { fontSize: 10, lineHeight: 12, letterSpacing: 0 },
  caption3Caps: {
    fontFamily: Font.Inter,
    fontWeight: 500,
    fontSize: 8,
    lineHeight: 12,
    letterSpacing: 0.04,
    textTransform: 'uppercase',
  },
  signUpFont: { fontFamily: Font.Inter, fontSize: 15, lineHeight: 22 },
} as const satisfies Record<string, Partial<TextStyleEntries>>

/**
 * The variants are checked with satisfies, which keeps their exact names; a plain Record
 * annotation would widen this to string.
 */
export type TextVariant = keyof typeof variants

/**
 * The multiplier caps how far the system's text size setting enlarges a text: 17 grows to 20.4 at
 * most.
 */
export const STYLED_TYPOGRAPHY = {
  defaultTextProps: { maxFontSizeMultiplier: 1.2 },
  baseStyle,
  variants,
}
