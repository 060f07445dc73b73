/*
 * Matches the chosen spots with the tickets that are coming now. Entries of other tickets are
 * filtered out on reading, and leave the stored map with the next selectSpot.
 */
import type { SpotLabelPair } from '@/checkout/core/cart/cartTypes'
import type { ChangeChoices } from '@/checkout/core/cart/checkoutChoices'

import type { AdditionalTicketsState } from './getAdditionalTicketsState'
import { getAdditionalTicketId, MAIN_TICKET_ID } from './ticketIds'

export type SelectedSpotsState = {
  /** By ticket: "main", or "additional-" and the guest's e-mail. */
  selectedSpots: ReadonlyMap<string, SpotLabelPair>
  /**
   * Also true when there are no tickets at all.
   */
  areAllSpotsSelected: boolean
  selectSpot: (ticketId: string, spot: SpotLabelPair) => void
}

type SpotsInput = {
  spots: ReadonlyMap<string, SpotLabelPair>
  change: ChangeChoices
  tickets: Pick<AdditionalTicketsState, 'includeMainTicket' | 'additionalTicketData'>
}

/** Who sits where. The place of somebody who no longer comes is free again. */
export const getSelectedSpotsState = ({ spots, change, tickets }: SpotsInput): SelectedSpotsState => {
  const ticketIds = [
    ...(tickets.includeMainTicket ? [MAIN_TICKET_ID] : []),
    ...tickets.additionalTicketData.map(getAdditionalTicketId),
  ]
  const selectedSpots = new Map([...spots].filter(([ticketId]) => ticketIds.includes(ticketId)))
  return {
    selectedSpots,
    areAllSpotsSelected: ticketIds.every(ticketId => selectedSpots.has(ticketId)),
    // Copies the map before setting the ticket, so the one handed out stays unchanged; choosing
    // again for the same ticket replaces its spot.
    selectSpot: (ticketId, spot) => change({ spots: new Map(selectedSpots).set(ticketId, spot) }),
  }
}
