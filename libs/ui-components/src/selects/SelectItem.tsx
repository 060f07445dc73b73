/*
 * Draws one item of a select list as a pressable radio or checkbox. The pressable carries the
 * item's place in the list (margins, size, flex), while the box inside carries colour, padding and
 * corner radius. Selection and disabling are worked out first into two colours, which then go
 * either to a plain text or to the caller's render function.
 */
import type { ReactNode } from 'react'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { CheckIcon } from '@ui/icons/semanticIcons'
import { Box } from '@ui/primitives/Box'
import { convertStyle, createStyles } from '@ui/styles/createStyles'
import type { PxText } from '@ui/styles/px'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

/**
 * Lengths in px end up as numbers through `convertStyle`; percentages and "auto" pass unchanged.
 */
type Dimension = number | PxText | `${number}%` | 'auto'

/** Rendered in the colours that the item has at the moment. */
type SelectItemContent = string | number | ((textColor: string, backgroundColor: string) => ReactNode)

/** How the items of one list look and lie. */
export interface SelectItemLayout {
  showSelectionCheck?: boolean
  /** Renders each item as a padded, coloured box. */
  showSelectItemWrapper?: boolean
  flexDirection?: 'column' | 'row'
  /**
   * The default gap, used only on the side for which no explicit margin is given.
   */
  spaceBetween?: Dimension
  itemMarginRight?: Dimension
  itemMarginBottom?: Dimension
  itemHeight?: Dimension
  itemWidth?: Dimension
  itemFlex?: number
  itemRadius?: number | PxText
  /**
   * Gives way to the primary colour while the item is selected.
   */
  itemBackgroundColor?: string
}

export interface SelectItemProps extends SelectItemLayout {
  index: number
  itemsLength: number
  content: SelectItemContent
  isSelected?: boolean
  isDisabled?: boolean
  isLoading?: boolean
  isMultiple?: boolean
  onPress?: () => void
}

export function SelectItem({
  index,
  itemsLength,
  content,
  isSelected = false,
  isDisabled = false,
  isLoading = false,
  isMultiple = false,
  onPress,
  showSelectionCheck = true,
  showSelectItemWrapper = true,
  flexDirection = 'column',
  spaceBetween = SPACES[8],
  itemMarginRight,
  itemMarginBottom,
  itemHeight,
  itemWidth,
  itemFlex,
  itemRadius = RADIUS_PX.xl,
  itemBackgroundColor = COLORS.neutralAlpha[500],
}: SelectItemProps) {
  // A render function gets this colour even when the box is not painted with it, as while loading
  // or without the wrapper.
  const backgroundColor = isSelected ? COLORS.primary[500] : itemBackgroundColor
  const textColor = getTextColor(isSelected, isDisabled)

  const isLast = index === itemsLength - 1
  const isRow = flexDirection === 'row'
  // Rows are laid out for two items side by side: of five items, 0 and 2 get a right gap, 1 and 3
  // end their line, and 4 is the last. In a column each item but the last gets a gap below. An
  // explicit margin replaces this for every item, the last included. These lengths come with the
  // props, so they are converted on each render and not in the style sheet.
  const place = convertStyle({
    marginRight: itemMarginRight ?? (isRow && !isLast && index % 2 === 0 ? spaceBetween : undefined),
    marginBottom: itemMarginBottom ?? (!isRow && !isLast ? spaceBetween : undefined),
    height: itemHeight,
    width: itemWidth,
    flex: itemFlex,
  })

  return (
    <Pressable
      namedByContent
      onPress={onPress}
      disabled={isDisabled || isLoading}
      role={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      aria-hidden={isLoading}
      style={isRow ? [styles.inRow, place] : place}
    >
      <Box
        borderRadius={itemRadius}
        backgroundColor={showSelectItemWrapper && !isLoading ? backgroundColor : undefined}
        style={[styles.item, showSelectItemWrapper && !isLoading && styles.wrapper]}
      >
        {typeof content === 'function' ? (
          content(textColor, backgroundColor)
        ) : (
          <Text variant="caption1" color={textColor} style={styles.text}>
            {content}
          </Text>
        )}
        {isSelected && showSelectionCheck && (
          <Icon name={CheckIcon} size="sm" color={onPrimary} aria-hidden />
        )}
      </Box>
    </Pressable>
  )
}

/**
 * Being selected comes before being disabled, so a chosen item that is disabled keeps the colour
 * readable on the primary background.
 */
const getTextColor = (isSelected: boolean, isDisabled: boolean) => {
  if (isSelected) return onPrimary
  return isDisabled ? COLORS.gray[400] : COLORS.blacks[500]
}

const styles = createStyles({
  inRow: { flexShrink: 1 },
  // A given height wins over the padding.
  item: { flexGrow: 1, flexShrink: 1 },
  wrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACES[8],
    paddingHorizontal: SPACES[12],
    paddingVertical: SPACES[13],
  },
  text: { flexShrink: 1 },
})
