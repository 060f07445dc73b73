import type { TFunction } from 'i18next'

import { EntityType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'

/** What is bought, as the price's first line calls it. */
export const getEntityName = (entity: CheckoutEntity | undefined, t: TFunction): string => {
  switch (entity?.type) {
    case EntityType.SESSION:
      return entity.data.sessionName
    case EntityType.APPOINTMENT:
      return entity.data.selectedService.name
    case EntityType.MEMBERSHIP:
    case EntityType.PRODUCT:
      return entity.data.name
    case EntityType.ONDEMAND_VIDEO:
    case EntityType.ONDEMAND_COURSE:
      return entity.data.title
    case EntityType.GIFT_CARD:
      return t('Gift card')
    case undefined:
      return t('Price')
  }
}
