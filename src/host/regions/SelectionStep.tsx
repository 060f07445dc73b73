/*
 * Lays out one step of a selection, with scrolling content above a button that stays in view. It
 * holds no state: the parent supplies the content and decides when the button is disabled, loading
 * or pressed.
 */
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

interface SelectionStepProps {
  children: ReactNode
  buttonLabel: string
  isButtonDisabled: boolean
  isButtonLoading?: boolean
  onButtonPress: () => void
}

/** A list to choose from, over the button that leads on. It fits a screen as well as a sheet. */
export function SelectionStep({
  children,
  buttonLabel,
  isButtonDisabled,
  isButtonLoading,
  onButtonPress,
}: SelectionStepProps) {
  // Growing fills a tall screen, and shrinking keeps the column within a sheet of limited height.
  // The list has to shrink as well, or long content would push the button out of view.
  return (
    <VStack flexGrow={1} flexShrink={1} gap={SPACES[16]} paddingBottom={SPACES[16]}>
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <Box paddingH={SPACES[24]}>
        <Button
          size={ButtonSize.LARGE}
          disabled={isButtonDisabled}
          loading={isButtonLoading}
          onPress={onButtonPress}
        >
          {buttonLabel}
        </Button>
      </Box>
    </VStack>
  )
}

/**
 * The side padding belongs to the scrolled content and not to the list, so the scroll area itself
 * keeps the full width.
 */
const styles = createStyles({
  list: { flexShrink: 1 },
  content: { paddingHorizontal: SPACES[24], gap: SPACES[16] },
})
