/*
 * Defines the sizes and variants an input can have, together with the text and frame styles that
 * belong to them.
 */
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { STYLED_INPUTS } from '@ui/theme/sizes'
import { SPACES } from '@ui/theme/spaces'

export const InputSize = {
  XSMALL: 'xsmall',
  SMALL: 'small',
  MEDIUM: 'medium',
  LARGE: 'large',
} as const
/**
 * Shares its name with the constant, so one import serves as value and as type: 'xsmall' | 'small'
 * | 'medium' | 'large'.
 */
export type InputSize = (typeof InputSize)[keyof typeof InputSize]

export const InputVariant = {
  PLAIN: 'plain',
  BORDERED: 'bordered',
} as const
export type InputVariant = (typeof InputVariant)[keyof typeof InputVariant]

/**
 * Renames the theme's short padding keys to the style properties React Native knows; the font
 * values pass through unchanged.
 */
const getTypedTextStyle = (size: InputSize) => {
  const { fontSize, lineHeight, paddingH, paddingV } = STYLED_INPUTS.size[size]
  return { fontSize, lineHeight, paddingHorizontal: paddingH, paddingVertical: paddingV }
}

/**
 * The keys must equal the values of `InputSize`, because an input looks its style up by size. A
 * new size needs an entry here and in the theme.
 */
export const typedTextStyles = createStyles({
  xsmall: getTypedTextStyle('xsmall'),
  small: getTypedTextStyle('small'),
  medium: getTypedTextStyle('medium'),
  large: getTypedTextStyle('large'),
})

/** The frame of a bordered input and what its border tells: the later state wins. */
export const frameStyles = createStyles({
  bordered: {
    borderRadius: RADIUS_PX.lg,
    borderWidth: SPACES[1],
    borderColor: COLORS.gray[100],
    backgroundColor: COLORS.neutralAlpha[500],
  },
  focused: { borderColor: toInk(COLORS.primary[500]) },
  failed: { borderColor: COLORS.danger[500] },
})
