/*
 * Stacks the label, the input passed as children, the hint and the error in a column. It holds no
 * state: the caller passes the error, and the errorId that links the input to it.
 */
import type { ReactNode } from 'react'

import type { BoxProps } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { FormError } from './FormError'
import { FormLabel } from './FormLabel'

/** What every input takes for the frame around it. */
interface InputFrameProps {
  label?: string | null
  hint?: string | null
  isRequired?: boolean
  error?: string
}

export interface InputControlProps extends InputFrameProps, Omit<BoxProps, 'children'> {
  /** What the input inside is described by. */
  errorId?: string
  children?: ReactNode
}

export function InputControl({
  label,
  isRequired,
  hint,
  error,
  errorId,
  children,
  ...box
}: InputControlProps) {
  // Empty texts yield null instead of a string, since React Native accepts text only inside a
  // Text. A hint stays visible above an error.
  return (
    <VStack gap={SPACES[4]} {...box}>
      {label ? <FormLabel isRequired={isRequired}>{label}</FormLabel> : null}
      {children}
      {hint ? (
        <Text variant="caption1" color={COLORS.secondary[500]}>
          {hint}
        </Text>
      ) : null}
      {error ? <FormError id={errorId}>{error}</FormError> : null}
    </VStack>
  )
}
