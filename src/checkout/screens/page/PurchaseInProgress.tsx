/*
 * Covers the page with a spinner and holds the user there for as long as it is mounted. Attempts
 * to leave are caught: the reset that brings the confirmation goes through, other resets and
 * navigations are remembered, and the rest, such as going back, is dropped. When the cover goes
 * away, the remembered action is carried out.
 */
import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { ModalHeader } from '@/components/modals/ModalHeader'
import { navigationRef } from '@/navigation/navigationRef'
import { Screens } from '@/navigation/screens'
import { LoadingIcon } from '@ui/buttons/LoadingIcon'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** Lies over the page while it is paid: after a refusal everything typed is still there. */
export function PurchaseInProgress() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const isWaitlistJoin = useCheckout(({ derivedData }) => derivedData.isWaitlistJoin)
  // Holds the screen from mount to unmount, so whoever renders this must take it away once the
  // purchase has ended.
  useStayUntilPaid()

  return (
    <VStack style={styles.cover} accessibilityViewIsModal>
      <ModalHeader
        title={t('Booking')}
        navigation={navigation}
        noBackButton
        noCloseButton
        headerBackgroundColor={COLORS.gray[50]}
      />
      <VStack flex={1} alignItems="center" justifyContent="center" gap={SPACES[24]} padding={SPACES[24]}>
        <LoadingIcon backgroundColor={COLORS.primary[300]} foregroundColor={COLORS.primary[500]} />
        <Text variant="headline" textAlign="center" accessibilityLiveRegion="polite">
          {isWaitlistJoin
            ? t('host.checkout.loading.waitlist.text')
            : t('host.checkout.loading.purchase.text')}
        </Text>
      </VStack>
    </VStack>
  )
}

/** The purchase itself ends by putting the confirmation in the place of the pages. */
const isConfirmation = ({ payload }: NavigationAction) =>
  !!payload &&
  'routes' in payload &&
  Array.isArray(payload.routes) &&
  payload.routes.some(({ name }) => name === Screens.HOST_CHECKOUT_CONFIRMATION)

/** Who left now would not learn whether they have paid. Where a link or a notification leads comes after it. */
const useStayUntilPaid = () => {
  const navigation = useNavigation()
  // A ref, because the cleanup below has to see the latest value and nothing on screen depends on
  // it. There is room for one action: a second one replaces the first.
  const postponed = useRef<NavigationAction>(undefined)

  // The confirmation has to be let through by hand, as the block makes no exceptions. Dispatching
  // the caught action again completes it. It is tested before the type check, since otherwise it
  // could be put off like a link and would appear only after the cover had gone.
  usePreventRemove(true, ({ data: { action } }) => {
    if (isConfirmation(action)) return navigation.dispatch(action)
    if (action.type === 'RESET' || action.type === 'NAVIGATE') postponed.current = action
  })

  // With no dependencies the cleanup runs only on unmount, so the action waits for the end of the
  // purchase.
  useEffect(
    () => () => {
      // Read during the cleanup on purpose: read when the effect starts, it would still be
      // undefined.
      const action = postponed.current
      // The timeout lets the navigation change that removed this screen finish first. The global
      // ref is used because this screen's own navigation object may belong to a route that is gone
      // by then.
      if (action) setTimeout(() => navigationRef.dispatch(action))
    },
    [],
  )
}

const styles = createStyles({
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: COLORS.gray[50],
  },
})
