/*
 * Lists a member's saved cards, reports missing card details, and creates and completes the setup
 * intents through which cards are saved. A setup intent is created first, for a new or an existing
 * card, and its id is then passed to one of the two saving operations. Adding a card is wrapped in
 * onlyOnce, with a check that compares the cards before and after.
 */
import { onlyOnce } from '@/api/clients/onlyOnce'
import { memberPath } from '@/api/core/apiPath'
import { API_MEMBER_CARDS, API_SETUP_INTENTS, API_STRIPE } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import { withoutGaps } from '@/api/core/withLists'
import type { MemberCard, MissingCardInfo, SetupIntent } from '@/api/records/cards'

/** The host may be gone, and its card is then of no use. */
type StoredCard = Omit<MemberCard, 'host'> & { host: MemberCard['host'] | null }
/**
 * As a type guard it also changes the type: filtering with it turns StoredCard[] into
 * MemberCard[], so callers needn't test for a null host.
 */
const hasHost = (card: StoredCard): card is MemberCard => Boolean(card.host)

export const getMemberCards = ({ hostIds }: { hostIds: number[] }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<StoredCard[]>(memberPath(user, API_MEMBER_CARDS), { params: { hostIds } })
    return data.filter(hasHost)
  })

/** Without `hostIds`, of all the member's hosts. */
export const getMemberMissingCardInfo = ({ hostIds }: { hostIds?: number[] }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<MissingCardInfo[]>(memberPath(user, API_MEMBER_CARDS, 'missing-info'), {
      params: { hostIds },
    })
    return withoutGaps(data)
  })

/**
 * Record<string, never> admits only an object without fields, which is still posted as the body.
 */
export const createSetupIntentForNewCard = (details: Record<string, never>) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<SetupIntent>(
      memberPath(user, API_STRIPE, API_SETUP_INTENTS, 'create'),
      details,
    )
    return data
  })

type ExistingCardArgs = {
  hostId: number
  /** The payment provider's id of the connected account. */
  stripeConnectedAccount?: string
  /** The platform's id of the same account. */
  stripeConnectedAccountId?: number
  /** The payment provider's id of the card. */
  paymentMethodId: string
}

export const createSetupIntentForExistingCard = ({
  hostId,
  stripeConnectedAccount,
  stripeConnectedAccountId,
  paymentMethodId,
}: ExistingCardArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<SetupIntent>(
      memberPath(user, API_STRIPE, API_SETUP_INTENTS, 'create-for-existing-payment-method'),
      { stripeConnectedAccount, stripeConnectedAccountId, hostId, paymentMethodId },
    )
    return data
  })

type AddCardArgs = {
  hostIds: number[]
  setupIntentId: string
  /** The cards saved before, where they could be read. */
  formerCards: MemberCard[] | undefined
}

/**
 * formerCards serves the check alone and is kept out of the posted body.
 */
export const addMemberCardFromSetupIntent = onlyOnce(
  ({ hostIds, setupIntentId }: AddCardArgs) =>
    authenticatedRequest(({ api, user }) =>
      api.post<unknown>(memberPath(user, API_STRIPE, API_SETUP_INTENTS, 'add-member-card'), {
        hostIds,
        setupIntentId,
      }),
    ),
  ({ hostIds, formerCards }) =>
    async connection => {
      // Without former cards a new one can't be told from an old one, so the list stays empty and
      // the check gives false. An empty former list is different: it is truthy, and then any card
      // found counts as new.
      const cards = formerCards ? await getMemberCards({ hostIds })(connection) : []
      // True when some card's id is missing from the former ones: with 1 and 2 before and 1, 2 and
      // 3 now, card 3 decides it.
      return cards.some(card => formerCards?.every(({ id }) => id !== card.id))
    },
)

type SaveCardArgs = { hostId: number; stripeConnectedAccountId?: number; setupIntentId: string }

export const saveCardFromSetupIntent = ({ hostId, stripeConnectedAccountId, setupIntentId }: SaveCardArgs) =>
  authenticatedRequest(({ api, user }) =>
    api.post<unknown>(memberPath(user, API_STRIPE, API_SETUP_INTENTS, 'save-card'), {
      stripeConnectedAccountId,
      setupIntentId,
      hostId,
    }),
  )
