import { useState } from 'react'

type SelectedChildren = Record<string, number[]>

/**
 * The children for whom the member looks at a host: all of them until the member chooses, and all of them
 * again once the hosts or the children are others.
 */
export const useSelectedChildren = (hostIds: number[], childIds: number[]) => {
  // Compared by content: a refetched list of the same hosts keeps the choice.
  const situation = JSON.stringify([hostIds, childIds])
  const [choice, setChoice] = useState({ situation, children: {} as SelectedChildren })

  const everyone = childIds.length > 0 ? Object.fromEntries(hostIds.map(id => [id, childIds])) : {}
  const chosen = choice.situation === situation ? choice.children : {}
  const selectedChildren: SelectedChildren = { ...everyone, ...chosen }

  return {
    selectedChildren,
    selectChildren: (hostId: number, children: number[]) =>
      setChoice({ situation, children: { ...chosen, [hostId]: children } }),
  }
}
