/** The gap between two items. Lists with a known item height count with it too. */
export const DEFAULT_LIST_ITEM_SPACING = 12

export interface ListSpacing {
  /** The gap between two items, and the space before the first one; null leaves no gap. */
  itemSpacing?: number | null
  /** Space before the first item in place of `itemSpacing`; 0 counts as absent. */
  initialSpace?: number
  noInitialSpace?: boolean
  horizontal?: boolean | null
  safeAreaBottom?: boolean
  extraBottomSpace?: number
}

/** The space around the items of a list whose bottom inset is `insetBottom`. */
export const getListPadding = (
  {
    itemSpacing = DEFAULT_LIST_ITEM_SPACING,
    initialSpace,
    noInitialSpace,
    horizontal,
    safeAreaBottom,
    extraBottomSpace = 0,
  }: ListSpacing,
  insetBottom: number,
) => {
  const leading = noInitialSpace ? 0 : initialSpace || itemSpacing || 0
  return {
    paddingTop: horizontal ? 0 : leading,
    paddingLeft: horizontal ? leading : 0,
    paddingBottom: extraBottomSpace + (safeAreaBottom ? insetBottom : 0),
  }
}
