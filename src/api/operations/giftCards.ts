/*
 * Lists a host's gift card choices, reads one gift card and pays for one. All paths lie under the
 * signed-in member and the host, so a gift card id is looked up together with its hostId.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { API_GIFT_CARDS } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import type { GiftCard, GiftCardChoice, PayGiftCardRequest } from '@/api/records/giftCards'
import type { PaymentResponse } from '@/api/records/payments'

export const getGiftCardChoices = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<GiftCardChoice[]>(memberHostPath(user, hostId, API_GIFT_CARDS, 'choices'))
    return data
  })

type GiftCardArgs = { hostId: number; giftCardId: number }

export const getGiftCard = ({ hostId, giftCardId }: GiftCardArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<GiftCard>(memberHostPath(user, hostId, API_GIFT_CARDS, giftCardId))
    return data
  })

/**
 * The host is split off for the path and everything else becomes the body, so a field added to
 * PayGiftCardRequest is sent without a change here.
 */
export const payGiftCard = ({ hostId, ...request }: { hostId: number } & PayGiftCardRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<PaymentResponse<GiftCard>>(
      memberHostPath(user, hostId, API_GIFT_CARDS, 'pay'),
      request,
    )
    return data
  })
