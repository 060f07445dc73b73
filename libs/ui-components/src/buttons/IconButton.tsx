/*
 * Makes a button square by handing the icon to Button as its leading icon, together with a square
 * style for the content row. Loading, colours and presses stay Button's work.
 */
import type { IconName } from '@ui/icons/Icon'
import { createStyles } from '@ui/styles/createStyles'
import { STYLED_BUTTONS } from '@ui/theme/sizes'

import { Button, type ButtonProps } from './Button'
import { ButtonSize } from './buttonLooks'

interface IconButtonProps extends Omit<ButtonProps, 'children' | 'leadingIcon'> {
  icon: IconName
  /** It has no text of its own. */
  accessibilityLabel: string
}

/** A square button. */
export function IconButton({ icon, size = ButtonSize.MEDIUM, style, ...props }: IconButtonProps) {
  // The caller's style follows the square's and can change its measures.
  return <Button {...props} size={size} leadingIcon={icon} style={[squares[size], style]} />
}

/**
 * The width is taken from the size's height. Without zero padding, the space meant for a label
 * would squeeze the icon.
 */
const getSquare = (size: ButtonSize) => {
  const { height } = STYLED_BUTTONS.size[size]
  return { width: height, height, paddingHorizontal: 0, paddingVertical: 0 }
}

const squares = createStyles({
  small: getSquare('small'),
  'medium-small': getSquare('medium-small'),
  medium: getSquare('medium'),
  large: getSquare('large'),
})
