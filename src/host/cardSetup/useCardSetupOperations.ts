/*
 * Runs the two card flows, each in three steps: ask the server for a setup intent, confirm it with
 * the payment service, then have the server save the result. Both flows go through runAlone, which
 * lets one run at a time, and share confirm for the middle step. An error in any step stops the
 * later ones and reaches the caller, so nothing is saved without a confirmation.
 */
import { useEffect, useRef, useState } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import {
  addMemberCardFromSetupIntent,
  createSetupIntentForExistingCard,
  createSetupIntentForNewCard,
  getMemberCards,
  saveCardFromSetupIntent,
} from '@/api/operations/cards'
import {
  QUERY_MEMBER_CARDS,
  QUERY_MEMBER_CARDS_MISSING_INFO,
  QUERY_MEMBER_HOST_CARDS,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import type { SetupIntent } from '@/api/records/cards'
import type { HostStripeAccount } from '@/api/records/hosts'
import { buildConfig } from '@/config/buildConfig'
import { payments } from '@/platform/payments/payments'

type ExistingCard = {
  paymentMethodId: string
  hostId: number
  stripeConnectedAccount?: HostStripeAccount | null
}

/** Saves the card in the field on screen, or verifies a saved one for a host. One at a time; both fail by throwing. */
export const useCardSetupOperations = () => {
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const invalidateQueries = useInvalidateQueries()
  // The lock is a ref because it changes at once. State changes only with the next render, so two
  // quick presses could both still read false; the state below is for display.
  const isRunning = useRef(false)
  const [isPerformingSetupOperation, setIsPerforming] = useState(false)

  // Attached only to the two mutations that end a flow. The promise is dropped, so saving doesn't
  // wait for the card lists to load again.
  const refreshCards = {
    onSuccess: () =>
      void invalidateQueries(QUERY_MEMBER_CARDS, QUERY_MEMBER_HOST_CARDS, QUERY_MEMBER_CARDS_MISSING_INFO),
  }
  const { mutateAsync: beginNewCard } = usePlavernMutation(createSetupIntentForNewCard)
  const { mutateAsync: beginExistingCard } = usePlavernMutation(createSetupIntentForExistingCard)
  const { mutateAsync: addNewCard } = usePlavernMutation(addMemberCardFromSetupIntent, refreshCards)
  const { mutateAsync: saveExistingCard } = usePlavernMutation(saveCardFromSetupIntent, refreshCards)

  // Starts once per mount. Whatever followReturnLinks returns is handed to React as the effect's
  // cleanup.
  useEffect(() => payments.followReturnLinks(), [])

  // The check stands before the try: a refused second call must not reach the finally, which would
  // release the lock of the call still running.
  const runAlone = async (operation: () => Promise<unknown>) => {
    if (isRunning.current) throw new Error('Already saving card once')
    isRunning.current = true
    setIsPerforming(true)
    try {
      await operation()
    } finally {
      isRunning.current = false
      setIsPerforming(false)
    }
  }

  // Initialising comes first and is repeated for each confirmation, because the account comes with
  // the setup intent and may differ from the last one. A refusal arrives as a value and is turned
  // into an error here, which keeps the saving step from running.
  const confirm = async ({ clientSecret, stripeAccountId }: SetupIntent, paymentMethodId?: string) => {
    if (!clientSecret) throw new Error('Invalid client secret')

    await payments.initialise({
      publishableKey: buildConfig.STRIPE_PUBLISH_KEY,
      accountId: stripeAccountId,
      urlScheme: buildConfig.APP_SCHEME,
    })
    const { refusal } = await payments.confirmCardSetup({ clientSecret, email: user.email, paymentMethodId })
    if (refusal) throw new Error(`Stripe error: ${refusal}`)
  }

  return {
    isPerformingSetupOperation,
    addMemberCardToHosts: ({ hostIds }: { hostIds: number[] }) =>
      runAlone(async () => {
        // The former cards are read before confirming, so the list predates the new card. Failing
        // to read them is no obstacle: formerCards is then undefined. Failing to begin ends the
        // flow.
        const [setup, formerCards] = await Promise.all([
          beginNewCard({}),
          getMemberCards({ hostIds })({ api, user }).catch(() => undefined),
        ])
        await confirm(setup)
        await addNewCard({ hostIds, setupIntentId: setup.setupIntentId, formerCards })
      }),
    setupExistingCard: ({ paymentMethodId, hostId, stripeConnectedAccount }: ExistingCard) =>
      runAlone(async () => {
        // The account carries two identifiers: its id is sent in both server calls, its accountId
        // only when beginning. Without an account both are undefined.
        const stripeConnectedAccountId = stripeConnectedAccount?.id
        const setup = await beginExistingCard({
          stripeConnectedAccount: stripeConnectedAccount?.accountId ?? undefined,
          stripeConnectedAccountId,
          hostId,
          paymentMethodId,
        })
        await confirm(setup, paymentMethodId)
        await saveExistingCard({ stripeConnectedAccountId, setupIntentId: setup.setupIntentId, hostId })
      }),
  }
}
