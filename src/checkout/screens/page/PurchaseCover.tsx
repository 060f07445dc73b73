/*
 * Wraps the checkout's pages and lays the payment cover over them, depending on the purchase stage
 * in the checkout state. The pages stay mounted beneath and are only hidden, which is what keeps
 * their local state. Retrying and continuing are actions of that same state, so a press there
 * changes the stage and with it the cover.
 */
import type { PropsWithChildren } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform, View } from 'react-native'

import { kinds } from '@/checkout/core/kinds/kinds'
import { isFreeNow } from '@/checkout/core/purchase/getPurchaseName'
import { useCheckout } from '@/checkout/core/useCheckout'
import { createStyles } from '@ui/styles/createStyles'

import { EntityInfoSection } from './entity/EntityInfoSection'
import { PaymentCover } from './PaymentCover'

/** Covers the checkout's pages while it is paid. After a refusal everything typed is still there. */
export function PurchaseCover({ children }: PropsWithChildren) {
  const { t } = useTranslation()
  const stage = useCheckout(({ purchaseStage }) => purchaseStage)
  const tryAgain = useCheckout(({ tryPaymentAgain }) => tryPaymentAgain)
  const forget = useCheckout(({ forgetPayment }) => forgetPayment)
  // If set, it takes the place of the cart's item on the cover, and the running text is no longer
  // the one for a waitlist.
  const earlierPurchase = useCheckout(checkout => checkout.earlierPurchase)
  const isWaitlistJoin = useCheckout(({ derivedData }) => derivedData.isWaitlistJoin)
  // Speaks of the present purchase only; for an earlier one the cover reads that payment's own
  // flag.
  const isFree = useCheckout(isFreeNow)
  const isBooking = useCheckout(({ entityType }) => kinds[entityType].isBooking)
  // No stage and the paid stage both leave the pages open. The same check narrows the type to the
  // stages the cover accepts.
  const isCovered = stage !== undefined && stage !== 'paid'

  // The pages keep their place in the tree whether covered or not. Moving them into a branch of
  // the condition would mount them anew and lose what was typed. Two props hide them from screen
  // readers, since importantForAccessibility works on Android only.
  return (
    <View style={styles.whole}>
      <View
        style={[styles.whole, isCovered && styles.covered]}
        aria-hidden={isCovered}
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      >
        {children}
      </View>
      {isCovered && (
        <PaymentCover
          title={isBooking ? t('Booking') : t('Payment')}
          stage={stage}
          earlierPayment={earlierPurchase}
          runningText={
            isWaitlistJoin && !earlierPurchase
              ? t('host.checkout.loading.waitlist.text')
              : t('host.checkout.loading.purchase.text')
          }
          isFree={isFree}
          onTryAgain={tryAgain}
          onContinue={forget}
        >
          <EntityInfoSection />
        </PaymentCover>
      )}
    </View>
  )
}

/**
 * The cast lets a web value through that the native style types don't know.
 */
const styles = createStyles({
  whole: { flex: 1 },
  // Out of the reach of the keyboard too.
  covered: Platform.select({ web: { visibility: 'hidden' } as object, default: {} }),
})
