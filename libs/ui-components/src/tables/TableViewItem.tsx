import type { ReactNode } from 'react'

import { Pressable, type PressableProps } from '@ui/buttons/Pressable'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'
import type { TextVariant } from '@ui/theme/typography'

/** A row to choose by says its role and whether it is checked. */
export interface TableViewItemProps extends Pick<PressableProps, 'role' | 'aria-checked'> {
  leftElement?: ReactNode
  /** Rendered above the text. */
  centerElement?: ReactNode
  text?: string
  textVariant?: TextVariant
  textColor?: string
  descriptionText?: string
  rightElement?: ReactNode
  /** The text only names what stands at the right, which then may fill the rest of the row. */
  isLabel?: boolean
  /** A row without it does not react to touches. */
  onPress?: () => void
  height?: BoxProps['height']
  backgroundColor?: string
  /** The first and the last row of a table round its corners. */
  isTop?: boolean
  isBottom?: boolean
}

/** One row of a table, as its list of rows describes it. */
export interface TableViewItemData extends TableViewItemProps {
  key: string
}

export function TableViewItem({
  leftElement,
  centerElement,
  text,
  textVariant,
  textColor,
  descriptionText,
  rightElement,
  isLabel,
  onPress,
  height,
  backgroundColor = COLORS.white,
  isTop,
  isBottom,
  role,
  'aria-checked': isChecked,
}: TableViewItemProps) {
  const hasTexts = Boolean(centerElement || text || descriptionText)
  const row = (
    <Box
      height={height}
      backgroundColor={backgroundColor}
      style={[styles.row, isTop && styles.top, isBottom && styles.bottom]}
    >
      <HStack style={[styles.left, isLabel && styles.label]}>
        {leftElement}
        {hasTexts && (
          <VStack gap={SPACES[2]} flexShrink={1}>
            {centerElement}
            {text ? (
              <Text variant={textVariant} color={textColor}>
                {text}
              </Text>
            ) : null}
            {descriptionText ? (
              <Text variant="footnote" color={COLORS.blacks[100]}>
                {descriptionText}
              </Text>
            ) : null}
          </VStack>
        )}
      </HStack>
      {rightElement ? <Box style={[styles.right, isLabel && styles.labelled]}>{rightElement}</Box> : null}
    </Box>
  )

  if (!onPress && !role) return row
  return (
    <Pressable namedByContent role={role} aria-checked={isChecked} disabled={!onPress} onPress={onPress}>
      {row}
    </Pressable>
  )
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACES[16],
    minHeight: SPACES[44],
    paddingVertical: SPACES[10],
    paddingHorizontal: SPACES[16],
  },
  top: { borderTopLeftRadius: RADIUS_PX.xl, borderTopRightRadius: RADIUS_PX.xl },
  bottom: { borderBottomLeftRadius: RADIUS_PX.xl, borderBottomRightRadius: RADIUS_PX.xl },
  left: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: SPACES[16] },
  right: { flexGrow: 0, flexShrink: 0, maxWidth: '45%', alignItems: 'flex-end' },
  label: { flexGrow: 0, flexShrink: 0, maxWidth: '55%' },
  labelled: { flexShrink: 1, maxWidth: '100%' },
})
