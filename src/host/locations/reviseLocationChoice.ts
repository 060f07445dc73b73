type LocationChoiceArgs = {
  /** Nothing while the member has made no choice; an empty list is one. */
  chosen: number[] | undefined
  homeLocationId: number | undefined
  /** Nothing until the host has loaded. */
  hasHomeLocations: boolean | undefined
  /** The locations that the host has now; nothing until they have loaded. */
  offered: number[] | undefined
}

/** The locations that should be chosen at a host, given what the member chose and what has changed since. */
export const reviseLocationChoice = ({
  chosen,
  homeLocationId,
  hasHomeLocations,
  offered,
}: LocationChoiceArgs): number[] | undefined => {
  if (hasHomeLocations === false) return undefined
  if (!chosen) return homeLocationId === undefined ? undefined : [homeLocationId]
  if (chosen.length === 0 || !offered) return chosen

  const stillOffered = chosen.filter(id => offered.includes(id))
  if (stillOffered.length === chosen.length) return chosen
  return stillOffered.length > 0 ? stillOffered : undefined
}
