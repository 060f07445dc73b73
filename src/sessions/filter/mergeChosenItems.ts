import type { FilterItem } from './sessionFilter'

type Choice = {
  chosenIds: readonly number[]
  /** What the server has listed so far. */
  listed: readonly FilterItem[]
  /** Chosen on an earlier visit. */
  earlier: readonly FilterItem[]
}

/** The chosen items in the server's order; then earlier ones that it hasn't come to yet. */
export const mergeChosenItems = ({ chosenIds, listed, earlier }: Choice): FilterItem[] => {
  const isChosen = ({ id }: FilterItem) => chosenIds.includes(id)
  const isListed = ({ id }: FilterItem) => listed.some(item => item.id === id)
  return [...listed.filter(isChosen), ...earlier.filter(item => isChosen(item) && !isListed(item))]
}
