/*
 * Fills the host's header with its picture, name and action buttons, or with a skeleton until the
 * host is there. Both go through one frame, so the layout is the same before and after loading.
 * The actions come from a shared hook, and each button hides itself when its action is not
 * enabled. Touches are let through everywhere except on the buttons, because the header lies over
 * a scrolling list.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'

import { useHost } from '@/host/context/useHost'
import { type HostAction, useHostActions } from '@/hostPage/info/useHostActions'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { HostAvatar } from '@/host/selector/HostAvatar'

export function HostHeaderContent() {
  const { host } = useHost()
  const { messaging, referral, memberKey } = useHostActions()
  // Stands after both hooks, which must run in the same order on every render.
  if (!host) return <HostHeaderSkeleton />

  // Three buttons need more room in the row, so they get the smaller gap; with one or two the
  // larger one is used. If they still don't fit, the row wraps.
  const hasAllActions = [messaging, referral, memberKey].every(({ isEnabled }) => isEnabled)

  return (
    <HostHeaderFrame picture={<HostAvatar size="3xl" />}>
      <Text variant="headline" role="heading" numberOfLines={1} style={styles.name}>
        {host.name}
      </Text>
      <HStack pointerEvents="box-none" flexWrap="wrap" gap={hasAllActions ? SPACES[6] : SPACES[8]}>
        <HostActionButton action={messaging} />
        <HostActionButton action={referral} hideTextOnSmallScreen />
        <HostActionButton action={memberKey} isIconOnly />
      </HStack>
    </HostHeaderFrame>
  )
}

function HostHeaderSkeleton() {
  return (
    <HostHeaderFrame picture={<Skeleton width={64} height={64} borderRadius={RADIUS_PX.full} />}>
      <Skeleton width={130} height={22} borderRadius={RADIUS_PX.full} />
      <Skeleton width={80} height={36} borderRadius={RADIUS_PX.lg} />
    </HostHeaderFrame>
  )
}

/**
 * The stacks use 'box-none', so they take no touches themselves while their children still can.
 * The picture uses 'none', which shuts out its children too. A plain stack here would block
 * scrolling that starts on the header.
 */
function HostHeaderFrame({ picture, children }: { picture: ReactNode; children: ReactNode }) {
  return (
    <HStack
      pointerEvents="box-none"
      gap={SPACES[16]}
      alignItems="center"
      paddingH={SPACES[24]}
      paddingBottom={SPACES[16]}
    >
      <View pointerEvents="none">{picture}</View>
      <VStack pointerEvents="box-none" flex={1} gap={SPACES[6]} alignItems="flex-start">
        {children}
      </VStack>
    </HStack>
  )
}

interface HostActionButtonProps {
  action: HostAction
  isIconOnly?: boolean
  hideTextOnSmallScreen?: boolean
}

/**
 * The text remains the accessibility label even when it isn't drawn, so a screen reader can still
 * name a button that shows just its icon.
 */
function HostActionButton({
  action: { isEnabled, icon, text, onPress },
  isIconOnly = false,
  hideTextOnSmallScreen,
}: HostActionButtonProps) {
  if (!isEnabled) return null
  return (
    <Button
      schema="gray"
      variant={ButtonVariant.BEZELED}
      size={ButtonSize.SMALL}
      leadingIcon={icon}
      hideTextOnSmallScreen={hideTextOnSmallScreen}
      accessibilityLabel={text}
      onPress={onPress}
    >
      {isIconOnly ? undefined : text}
    </Button>
  )
}

/**
 * The name would otherwise catch the finger, as 'box-none' on its parents doesn't extend to it.
 */
const styles = createStyles({ name: { pointerEvents: 'none' } })
