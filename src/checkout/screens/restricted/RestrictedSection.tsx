/*
 * Renders the notice for a checkout that a restriction blocks: the reason as an alert, then a
 * hint, a button, both or neither. The cart's entity and the restriction come from the checkout
 * state; useRestrictionMessage turns them into the sentence, and getWayOut into a way out. The
 * shape of that result steers the rest: a string picks a hint, an object carries a web path to
 * open in the browser, and undefined leaves the message on its own.
 */
import { RestrictionType } from '@/api/enumerations/entities'
import { useAppEnvironmentParams } from '@/api/environments/AppEnvironmentContext'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostContext } from '@/host/context/HostContext'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { openInBrowser } from '@/platform/links/openInBrowser'
import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { FailedReads } from '../page/FailedReads'
import { useOpenHostRoot } from '../useOpenHostRoot'
import { useRestrictionMessage } from './useRestrictionMessage'
import { getWayOut } from './waysOut'

/**
 * The keys are the string values of WayOut. A new string there needs an entry here, or
 * hints[wayOut] no longer type-checks.
 */
const hints = {
  'featured-memberships': 'host.checkout.restricted.useFeaturedMemberships',
  'other-memberships': 'Try exploring other memberships or using a different account',
  'other-sessions': 'Try booking other sessions or using a different account',
}

/** Says why there is no way to pay, and what to do instead. */
export function RestrictedSection() {
  const { t } = useHostTranslation()
  const openHostRoot = useOpenHostRoot()
  const { hostId } = useHostContext()
  const { webUrl } = useAppEnvironmentParams()
  const entity = useCheckout(({ cart }) => cart.entity)
  const restriction = useCheckout(({ accessRestrictions }) => accessRestrictions.restriction)
  const hasFeaturedMemberships = useCheckout(
    ({ membershipData }) => membershipData.featuredMembershipsLength > 0,
  )
  const isWaitlistJoin = useCheckout(({ derivedData }) => derivedData.isWaitlistJoin)
  const areHostMethodsFailed = useCheckout(({ paymentTypes }) => paymentTypes.areHostMethodsFailed)
  // Called before the early return because React needs the same hooks in the same order on each
  // render. That is why it has to accept an undefined restriction and entity type.
  const message = useRestrictionMessage(restriction, entity?.type)
  if (!entity || !restriction) return null

  // Nobody knows yet whether there is a way to pay.
  if (restriction === RestrictionType.NO_AVAILABLE_PAYMENT_METHOD && areHostMethodsFailed) {
    // Only this one restriction gives way to the failed read. A full session stays full whatever
    // became of the payment methods, so other restrictions go on to their own message.
    return <FailedReads />
  }

  // For a full session this is 'other-sessions', which shows a hint and a button to the host's
  // root. 'featured-memberships' shows a hint without a button, and { webPath: '/s/7' } shows just
  // the button that opens webUrl + '/s/7'.
  const wayOut = getWayOut({ restriction, entity, hostId, hasFeaturedMemberships, isWaitlistJoin })
  return (
    <VStack alignItems="center" gap={SPACES[12]}>
      <Icon name={PlavernIcon.InfoOutline_20} color={COLORS.secondary[500]} />
      <Text variant="footnote" bold textAlign="center" role="alert">
        {message}
      </Text>
      {typeof wayOut === 'string' && (
        <Text variant="footnote" color={COLORS.secondary[500]} textAlign="center">
          {t(hints[wayOut], { wording: ['session'] })}
        </Text>
      )}
      {typeof wayOut === 'object' && (
        <Button
          size={ButtonSize.LARGE}
          bold
          trailingIcon={PlavernIcon.ExternalLinkOutline_20}
          onPress={() => void openInBrowser(webUrl + wayOut.webPath)}
        >
          {t('host.checkout.restricted.openOnWeb')}
        </Button>
      )}
      {(wayOut === 'other-memberships' || wayOut === 'other-sessions') && (
        <Button
          size={ButtonSize.LARGE}
          bold
          trailingIcon={PlavernIcon.ArrowRightOutline_20}
          onPress={openHostRoot}
        >
          {wayOut === 'other-memberships'
            ? t('See other memberships')
            : t('See other sessions', { wording: ['session'] })}
        </Button>
      )}
    </VStack>
  )
}
