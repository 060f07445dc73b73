/*
 * Shows a list of choices with label, error and a text for an empty list, for one or several
 * selected keys. The selection is held by the caller: isKeySelected reads it for each item, and
 * pressKey turns a press into a change. While loading, placeholders run through the same item
 * renderer, so they share the layout of the real items. Label and error are tied to the group by
 * generated ids.
 */
import { type ComponentProps, type ComponentType, useId } from 'react'

import { FormError } from '@ui/inputs/FormError'
import { FormLabel } from '@ui/inputs/FormLabel'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { SelectItem, type SelectItemLayout, type SelectItemProps } from './SelectItem'
import { isKeySelected, pressKey, type Selection, type SelectKey } from './selection'

export interface SelectItemData<Key extends SelectKey = SelectKey> {
  key: Key
  content: SelectItemProps['content']
  isDisabled?: boolean
}

/**
 * The item layout settings take precedence over box props of the same name, and go to the items
 * instead of the outer column.
 */
export interface SelectOptions<Key extends SelectKey>
  extends SelectItemLayout, Omit<BoxProps, 'children' | keyof SelectItemLayout> {
  items: readonly SelectItemData<Key>[]
  label?: string
  useFormLabel?: boolean
  error?: string
  isLoading?: boolean
  loadingSkeleton?: ComponentType
  /** Shown in place of an empty list. */
  noItemsText?: string
  selectBoxWrapperProps?: BoxProps
}

type SelectProps<Key extends SelectKey> = SelectOptions<Key> & Selection<Key>

const SKELETON_COUNT = 10

export function Select<Key extends SelectKey>({
  items,
  label,
  useFormLabel = false,
  error,
  isLoading = false,
  loadingSkeleton = BaseSelectSkeleton,
  noItemsText,
  selectBoxWrapperProps,
  showSelectionCheck,
  showSelectItemWrapper,
  flexDirection,
  spaceBetween,
  itemMarginRight,
  itemMarginBottom,
  itemHeight,
  itemWidth,
  itemFlex,
  itemRadius,
  itemBackgroundColor,
  ...props
}: SelectProps<Key>) {
  // Takes the selection out of what the outer column receives. The whole props object is still
  // passed to isKeySelected and pressKey, which keeps multiselect, value and onChange together as
  // one Selection.
  const { multiselect, value, onChange, ...column } = props
  // Generated ids keep two selects on the same page from pointing at each other's label or error.
  const labelId = useId()
  const errorId = useId()

  // Gives real items and placeholders the same layout. The item's own settings are spread last,
  // and the length matches the list being drawn: 10 while loading, otherwise the number of items.
  const renderItem = (
    key: SelectKey,
    index: number,
    item: Omit<SelectItemProps, 'index' | 'itemsLength'>,
  ) => (
    <SelectItem
      key={key}
      index={index}
      itemsLength={isLoading ? SKELETON_COUNT : items.length}
      isLoading={isLoading}
      isMultiple={multiselect}
      showSelectionCheck={showSelectionCheck}
      showSelectItemWrapper={showSelectItemWrapper}
      flexDirection={flexDirection}
      spaceBetween={spaceBetween}
      itemMarginRight={itemMarginRight}
      itemMarginBottom={itemMarginBottom}
      itemHeight={itemHeight}
      itemWidth={itemWidth}
      itemFlex={itemFlex}
      itemRadius={itemRadius}
      itemBackgroundColor={itemBackgroundColor}
      {...item}
    />
  )

  // While loading, items get no onPress and no isSelected, so a press has nothing to report. The
  // text for an empty list also waits until loading is over. A flexDirection in
  // selectBoxWrapperProps changes the box but not what the items are told.
  return (
    <VStack gap={SPACES[8]} {...column}>
      {label ? <SelectLabel id={labelId} label={label} isFormLabel={useFormLabel} /> : null}
      <Box
        role={multiselect ? 'group' : 'radiogroup'}
        aria-labelledby={label ? labelId : undefined}
        aria-describedby={error ? errorId : undefined}
        flexDirection={flexDirection}
        {...selectBoxWrapperProps}
      >
        {isLoading
          ? getSkeletonSelectItems(SKELETON_COUNT, loadingSkeleton).map(({ key, content }, index) =>
              renderItem(key, index, { content }),
            )
          : items.map(({ key, content, isDisabled }, index) =>
              renderItem(key, index, {
                content,
                isDisabled,
                isSelected: isKeySelected(props, key),
                onPress: () => pressKey(props, key),
              }),
            )}
        {!isLoading && items.length === 0 && noItemsText ? (
          <Text variant="caption1" textAlign="center" style={styles.empty}>
            {noItemsText}
          </Text>
        ) : null}
      </Box>
      {error ? <FormError id={errorId}>{error}</FormError> : null}
    </VStack>
  )
}

interface SelectLabelProps {
  id: string
  label: string
  isFormLabel: boolean
}

/**
 * Both forms carry the id, since the group's aria-labelledby refers to it.
 */
function SelectLabel({ id, label, isFormLabel }: SelectLabelProps) {
  if (isFormLabel) return <FormLabel id={id}>{label}</FormLabel>
  return (
    <Text id={id} variant="headline" style={styles.label}>
      {label}
    </Text>
  )
}

/**
 * The index serves as key: a count of 3 gives the keys 0, 1 and 2. Content is a function, so each
 * placeholder is created when its item renders.
 */
export const getSkeletonSelectItems = (count: number, Placeholder: ComponentType): SelectItemData[] =>
  Array.from({ length: count }, (_, key) => ({ key, content: () => <Placeholder /> }))

/**
 * Stands in when the caller gives no loadingSkeleton; as a function declaration it can be used
 * further up as a default.
 */
export function BaseSelectSkeleton(props: ComponentProps<typeof Skeleton>) {
  return <Skeleton borderRadius={RADIUS_PX.xl} {...props} />
}

const styles = createStyles({
  label: { marginBottom: SPACES[8] },
  empty: { marginTop: SPACES[16] },
})
