import { EntityType } from '@/api/enumerations/entities'
import type { RouteParams } from '@/navigation/params'
import { Screens } from '@/navigation/screens'

export type CheckoutLink = {
  entityType: typeof EntityType.SESSION | typeof EntityType.MEMBERSHIP
  entityId: number
}

/** Nothing for a link to something that has no checkout of its own. */
export const parseCheckoutLink = ({
  entityType,
  id,
}: RouteParams[typeof Screens.CHECKOUT_REDIRECT]): CheckoutLink | undefined => {
  const entityId = /^\d+$/.test(id) ? Number(id) : 0
  const isKnown = entityType === EntityType.SESSION || entityType === EntityType.MEMBERSHIP
  return isKnown && entityId > 0 ? { entityType, entityId } : undefined
}

/** The checkout, with the host's page and the home tabs beneath it. */
export const getCheckoutNavigationState = ({
  entityType,
  entityId,
  hostId,
  ...details
}: CheckoutLink & { hostId: number; spotfillerAttemptId?: number }) => ({
  routes: [
    { name: Screens.HOME_ROOT },
    {
      name: Screens.HOST,
      params: { hostId },
      state: {
        routes: [
          { name: Screens.HOST_ROOT },
          { name: Screens.HOST_CHECKOUT, params: { id: entityId, entityType, ...details } },
        ],
      },
    },
  ],
})
