/*
 * Shows a small picture and the name of the host, and nothing until the host has loaded. It holds
 * no animation of its own: the caller passes in the style that drives it.
 */
import type { ComponentProps } from 'react'
import Animated from 'react-native-reanimated'

import { useHost } from '@/host/context/useHost'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { HostAvatar } from '@/host/selector/HostAvatar'

interface HostTitleContentProps {
  animatedStyle: ComponentProps<typeof Animated.View>['style']
}

/** The host in the navigation bar, once its header has scrolled away. */
export function HostTitleContent({ animatedStyle }: HostTitleContentProps) {
  const { host } = useHost()
  if (!host) return null

  return (
    <Animated.View style={animatedStyle}>
      <HStack gap={SPACES[8]} alignItems="center" maxWidth={220}>
        <HostAvatar size="md" />
        <Text variant="subhead" role="heading" numberOfLines={1} style={styles.name}>
          {host.name}
        </Text>
      </HStack>
    </Animated.View>
  )
}

/**
 * Lets a long name give way within the row's 220, so it ends in an ellipsis instead of running
 * past the picture's side of the limit.
 */
const styles = createStyles({ name: { flexShrink: 1 } })
