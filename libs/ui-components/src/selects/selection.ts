export type SelectKey = string | number

/** One chosen key, or with `multiselect` a list of them in the order in which they were chosen. */
export type Selection<Key extends SelectKey> =
  | { multiselect?: false; value?: Key | null; onChange?: (key: Key) => void }
  | { multiselect: true; value?: readonly Key[] | null; onChange?: (keys: Key[]) => void }

export const isKeySelected = <Key extends SelectKey>(selection: Selection<Key>, key: Key) =>
  selection.multiselect ? (selection.value ?? []).includes(key) : selection.value === key

/** A press on an item: a single choice stays chosen, a multiple one goes on and off. */
export const pressKey = <Key extends SelectKey>(selection: Selection<Key>, key: Key) => {
  if (!selection.multiselect) return selection.onChange?.(key)
  const chosen = selection.value ?? []
  selection.onChange?.(chosen.includes(key) ? chosen.filter(other => other !== key) : [...chosen, key])
}
