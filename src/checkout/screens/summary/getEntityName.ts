import type { TFunction } from 'i18next'

import { EntityType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { describeEntity } from '@/checkout/core/kinds/kinds'

/** What is bought, as the price's first line calls it. */
export const getEntityName = (entity: CheckoutEntity | undefined, t: TFunction): string =>
  entity?.type === EntityType.GIFT_CARD ? t('Gift card') : (describeEntity(entity)?.name ?? t('Price'))
