/*
 * Turns a button's variant, colour schema and disabled state into its colours and a registered row
 * style. `getButtonLook` lets the function of the variant choose the colours, then keeps the
 * outcome in a map shared by the whole module, so that later buttons of the same look get the same
 * object.
 */
import { StyleSheet } from 'react-native'
import type { ViewStyle } from 'react-native'

import { COLORS, getShade, type ColorSchema } from '@ui/theme/colors'
import { onPrimary } from '@ui/theme/readableColor'

export const ButtonVariant = {
  FILLED: 'filled',
  BEZELED: 'bezeled',
  SUBTLE: 'subtle',
  LINK: 'link',
} as const
/**
 * Shares its name with the object above, so one import serves both as the values and as their
 * type.
 */
export type ButtonVariant = (typeof ButtonVariant)[keyof typeof ButtonVariant]

export const ButtonSize = {
  SMALL: 'small',
  MEDIUM_SMALL: 'medium-small',
  MEDIUM: 'medium',
  LARGE: 'large',
} as const
export type ButtonSize = (typeof ButtonSize)[keyof typeof ButtonSize]

interface ButtonColors {
  /** Of the label, the icons and the spinner's ring. */
  color?: string
  backgroundColor?: string
  textOpacity?: number
  backgroundOpacity?: number
}

const DISABLED: ButtonColors = { color: COLORS.secondary[400], backgroundColor: COLORS.gray[200] }

/**
 * When disabled, `filled` and `bezeled` fall back to one grey look whatever the schema, while
 * `subtle` keeps its schema's background at half opacity. `link` has no background in either
 * state.
 */
const getColors: Record<ButtonVariant, (schema: ColorSchema, disabled: boolean) => ButtonColors> = {
  filled: (schema, disabled) =>
    disabled
      ? DISABLED
      : { color: schema === 'primary' ? onPrimary : COLORS.white, backgroundColor: getShade(schema, 500) },

  bezeled: (schema, disabled) => {
    if (disabled) return DISABLED
    return schema === 'gray'
      ? { color: COLORS.gray[900], backgroundColor: COLORS.gray[100] }
      : { color: getShade(schema, 500), backgroundColor: getShade(schema, 200) }
  },

  // The opacities are added only when disabled: a disabled secondary button gets `blacks[400]` on
  // `neutralAlpha[500]`, with 0.5 for both text and background.
  subtle: (schema, disabled) => ({
    ...(schema === 'secondary'
      ? { color: COLORS.blacks[disabled ? 400 : 500], backgroundColor: COLORS.neutralAlpha[500] }
      : { color: getShade(schema, 500), backgroundColor: getShade(schema, 100) }),
    ...(disabled && { textOpacity: 0.5, backgroundOpacity: 0.5 }),
  }),

  link: (schema, disabled) => {
    if (disabled) return { color: COLORS.secondary[400] }
    return { color: schema === 'secondary' ? COLORS.blacks[400] : getShade(schema, 500) }
  },
}

interface ButtonLook extends ButtonColors {
  rowStyle: ViewStyle
}

/**
 * Keys read like `filled-primary-false`. Callers share the entries, so changing one in place would
 * change every button of that look.
 */
const looks = new Map<string, ButtonLook>()

/** The colours of a button, with the registered style of its content row; made once for each look. */
export const getButtonLook = (variant: ButtonVariant, schema: ColorSchema, disabled: boolean): ButtonLook => {
  const key = `${variant}-${schema}-${disabled}`
  const known = looks.get(key)
  if (known) return known

  const colors = getColors[variant](schema, disabled)
  const { row } = StyleSheet.create({
    row: { backgroundColor: colors.backgroundColor, opacity: colors.backgroundOpacity },
  })
  const look = { ...colors, rowStyle: row }
  looks.set(key, look)
  return look
}
