/*
 * Draws one page of the checkout from the structure in the checkout state; the route decides
 * whether that is the main or the additional page. The page goes through the validation hook,
 * whose results feed the footer, the highlighted segments and the scroll view. Failed reads change
 * the layout: without the entity the retry view takes the place of the content, and after other
 * failures that block the page it takes the place of the footer.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { CheckoutContextValue } from '@/checkout/core/checkoutValue'
import { kinds } from '@/checkout/core/kinds/kinds'
import { useCheckout } from '@/checkout/core/useCheckout'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Screens } from '@/navigation/screens'
import { AnimatedView, smoothLayout } from '@ui/primitives/AnimatedView'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSegment } from './CheckoutSegment'
import { EntityInfoSection } from './entity/EntityInfoSection'
import { FailedReads } from './FailedReads'
import { CheckoutFooter } from './footer/CheckoutFooter'
import { RefusedPressContext } from './refusedPress'
import { usePageValidation } from './usePageValidation'

/** The checkout's main page, and the one that asks for the rest. */
export function Checkout() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // Both routes share this component, so what differs between the pages hangs on this flag: the
  // segments, the back button and what the footer is told.
  const isAdditionalPage = useRoute().name === Screens.HOST_CHECKOUT_ADDITIONAL_SETTINGS
  const page = useCheckout(({ structure }) => (isAdditionalPage ? structure.additional : structure.main))
  // Read on both pages: the main page can become invalid while the additional one is open, and the
  // footer there has to know.
  const isMainPageValid = useCheckout(({ structure }) => structure.main.invalidSections.length === 0)
  const isFooterShown = useCheckout(({ structure }) => structure.isFooterShown)
  // True only on the main page, since the additional page has no further step to lead to.
  const hasAdditionalStep = useCheckout(
    ({ structure }) => structure.isAdditionalPageAvailable && !isAdditionalPage,
  )
  const isBooking = useCheckout(({ entityType }) => kinds[entityType].isBooking)
  // The selector is a const declared below the component. That works because it is read only when
  // the component renders, after the module has loaded.
  const isStuck = useCheckout(isPageStuck)
  const isEntityFailed = useCheckout(checkout => checkout.isEntityFailed)
  // The hook ties the page together: the layout callback records a segment's place under its name,
  // and the footer calls showErrors when it reports an error.
  const { isValid, wasRefused, showErrors, isHighlighted, rememberPlace, scrollViewRef } =
    usePageValidation(page)

  // The retry view appears once at most: with a failed entity it fills the content, and a stuck
  // page then leaves its footer empty instead of repeating it.
  return (
    <RefusedPressContext value={wasRefused}>
      <ModalScreenLayout
        title={isBooking ? t('Booking') : t('Payment')}
        navigation={navigation}
        noBackButton={!isAdditionalPage}
        backgroundColor={COLORS.gray[50]}
        headerBackgroundColor={COLORS.gray[50]}
        paddingH={SPACES[16]}
        scrollViewRef={scrollViewRef}
        footerContent={
          isStuck
            ? // Without the thing itself the whole page says so.
              !isEntityFailed && <FailedReads />
            : isFooterShown && (
                <CheckoutFooter
                  hasAdditionalStep={hasAdditionalStep}
                  isContentValid={isValid}
                  isMainPageOutdated={isAdditionalPage && !isMainPageValid}
                  onError={showErrors}
                />
              )
        }
      >
        <VStack gap={SPACES[16]} marginBottom={SPACES[30]}>
          {isEntityFailed ? (
            <FailedReads />
          ) : (
            <>
              <EntityInfoSection />
              {page.segments.map(segment => (
                <AnimatedView
                  key={segment.segment}
                  layout={smoothLayout}
                  onLayout={rememberPlace(segment.segment)}
                >
                  <CheckoutSegment segment={segment} isErrorHighlighted={isHighlighted(segment)} />
                </AnimatedView>
              ))}
            </>
          )}
        </VStack>
      </ModalScreenLayout>
    </RefusedPressContext>
  )
}

/** Something could not be read without which the page would wait for ever, or stay without its button. */
const isPageStuck = ({ isCheckoutDataFailed, accessRestrictions }: CheckoutContextValue) =>
  isCheckoutDataFailed || accessRestrictions.isRestrictionFailed
