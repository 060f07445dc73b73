/*
 * Stacks a list that fills the free height above a form, inside a view that makes way for the
 * keyboard. `backgroundColor` tints the list's area alone, while the screen around it is white.
 */
import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { KeyboardAvoidingView } from '@ui/layout/KeyboardAvoidingView'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { Box } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

interface MessageLayoutProps {
  children: ReactNode
  form: ReactNode
  /** Of the list's ground. */
  backgroundColor?: string
}

/** A list with a `MessageForm` below it, both clear of the keyboard. */
export function MessageLayout({ children, form, backgroundColor }: MessageLayoutProps) {
  const { bottom } = useSafeAreaInsets()

  return (
    <ScreenContent backgroundColor={COLORS.white}>
      <KeyboardAvoidingView keyboardVerticalOffset={bottom} style={styles.fill}>
        <Box flex={1} backgroundColor={backgroundColor}>
          {children}
        </Box>
        {form}
      </KeyboardAvoidingView>
    </ScreenContent>
  )
}

/**
 * Without this the keyboard view would be only as high as its content, and the list's own flex
 * would have no free height to fill.
 */
const styles = createStyles({ fill: { flex: 1 } })
