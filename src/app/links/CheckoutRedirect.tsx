/*
 * Stands in for the checkout until the host of a link is known, then replaces the navigation
 * state. The link comes from the screen's params, useLinkedHost finds its host, and the member's
 * own hosts decide between the checkout and home. Meanwhile it shows a loading text, or a retry if
 * something failed, and Cancel leads home in either case.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'

import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { getCheckoutNavigationState, parseCheckoutLink } from './checkoutLink'
import { useLinkedHost } from './useLinkedHost'

/** Waits until it's known whose checkout a link leads to. */
export function CheckoutRedirect() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const params = useScreenParams(Screens.CHECKOUT_REDIRECT)
  const link = parseCheckoutLink(params)
  const { hostId, isError } = useLinkedHost(link)
  const { hostIds, isHostLoading, isHostSuccess } = useMemberHosts()
  const invalidateQueries = useInvalidateQueries()

  // A reset and not a push: this screen leaves the history, so going back can't land on it and
  // redirect once more.
  const goHome = () => navigation.reset({ routes: [{ name: Screens.HOME_ROOT }] })

  // As an effect event it reads the latest link and hosts without making them dependencies, so a
  // new hostIds array alone doesn't set off another reset.
  const leave = useEffectEvent(() => {
    if (!link || !hostId) return
    // With hostIds of 3 and 5, a link to host 5 opens its checkout, while one to host 8 leads
    // home. The hostId found goes over whatever the link itself held.
    if (hostIds.includes(hostId)) navigation.reset(getCheckoutNavigationState({ ...link, hostId }))
    else goHome()
  })
  // The session may be there before the hosts are. Who has opened something else meanwhile isn't led away from it.
  const isDue = isFocused && hostId !== undefined && isHostSuccess && !isHostLoading
  // Runs the redirect when isDue turns true, which also happens on a return to this screen after
  // the rest was settled out of focus.
  useEffect(() => {
    if (isDue) leave()
  }, [isDue])

  // Hosts that are neither loaded nor loading count as failed. While they load again, their part
  // of the condition is false and the loading text can return.
  const hasFailed = isError || (!isHostSuccess && !isHostLoading)
  // The session, the hosts, or all that the server was asked for.
  const retry = () => void invalidateQueries([])

  return (
    <ScreenContent safeAreaTop backgroundColor={COLORS.white}>
      <VStack flex={1} justifyContent="center" alignItems="center">
        {hasFailed ? (
          <LoadFailed onRetry={retry} />
        ) : (
          <Text color={COLORS.blacks[100]}>{t('Loading checkout...')}</Text>
        )}
      </VStack>
      <VStack padding={SPACES[24]}>
        <Button size={ButtonSize.LARGE} variant={ButtonVariant.SUBTLE} onPress={goHome}>
          {t('Cancel')}
        </Button>
      </VStack>
    </ScreenContent>
  )
}
