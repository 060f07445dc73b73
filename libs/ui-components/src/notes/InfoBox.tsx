/*
 * Sets a message beside a small icon, where `variant` picks both the icon and the colour they
 * share. The content comes from the caller and is wrapped in a text element here.
 */
import type { ReactNode } from 'react'

import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface InfoBoxProps {
  children: ReactNode
  /**
   * 'plain' keeps the grey of 'info' and drops the icon.
   */
  variant?: 'info' | 'error' | 'plain'
  testID?: string
}

/** One line of information or an error, with its icon. */
export function InfoBox({ children, variant = 'info', testID }: InfoBoxProps) {
  const isError = variant === 'error'
  const color = isError ? COLORS.danger[500] : COLORS.gray[500]

  return (
    <HStack gap={SPACES[8]} alignItems="center" justifyContent="flex-start" testID={testID}>
      {variant !== 'plain' && (
        <Icon
          name={isError ? PlavernIcon.WarningOutline_20 : PlavernIcon.InfoOutline_20}
          size="sm"
          color={color}
        />
      )}
      <Text variant="caption1" color={color} style={styles.message}>
        {children}
      </Text>
    </HStack>
  )
}

/**
 * A text in a row doesn't shrink by default in React Native, so a long message would run past the
 * edge instead of wrapping.
 */
const styles = createStyles({ message: { flexShrink: 1 } })
