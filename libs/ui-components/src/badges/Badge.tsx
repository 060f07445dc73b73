/*
 * Shows a short text or any other content in a pill, which can be pressed as a whole and can carry
 * a cross with an action of its own. The size picks text variant and box measures together from
 * one table. The outer pressable acts as a button just when it has an onPress, while the cross
 * depends on onCancel alone.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable as PlatformPressable, type PressableProps } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { CrossIcon } from '@ui/icons/semanticIcons'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * The value and the type share a name, so BadgeSize.SM works in code and BadgeSize as a type,
 * which comes to 0 | 1. SM is 0 and thus falsy: test a size against undefined, not for truth.
 */
export const BadgeSize = { SM: 0, MD: 1 } as const
export type BadgeSize = (typeof BadgeSize)[keyof typeof BadgeSize]

interface BadgeProps extends Omit<PressableProps, 'children'> {
  children?: ReactNode
  backgroundColor?: string
  textColor?: string
  size?: BadgeSize
  /** Adds a cross that calls it. */
  onCancel?: () => void
}

const metrics = {
  [BadgeSize.SM]: {
    textVariant: 'caption3',
    box: { minWidth: SPACES[50], height: SPACES[24], paddingH: SPACES[8], paddingV: SPACES[4] },
  },
  [BadgeSize.MD]: {
    textVariant: 'caption1',
    box: { minWidth: SPACES[64], height: SPACES[40], paddingH: SPACES[16], paddingV: SPACES[8] },
  },
} as const

export function Badge({
  children,
  backgroundColor = COLORS.neutralAlpha[500],
  textColor = COLORS.blacks[500],
  size = BadgeSize.MD,
  onCancel,
  ...pressable
}: BadgeProps) {
  const { t } = useTranslation()
  const { textVariant, box } = metrics[size]
  // React Native accepts bare text only inside a Text, so strings and numbers are wrapped here and
  // take the badge's colour. Other children are placed as they are; JSX such as {count} new
  // arrives as an array and doesn't count as text.
  const isText = typeof children === 'string' || typeof children === 'number'

  // The role and disabled come before the spread, so a caller who passes either of them overrides
  // what is derived from onPress.
  return (
    <PlatformPressable
      role={pressable.onPress ? 'button' : undefined}
      disabled={!pressable.onPress}
      {...pressable}
    >
      <HStack
        {...box}
        alignItems="center"
        justifyContent="center"
        backgroundColor={backgroundColor}
        borderRadius={RADIUS_PX.full}
      >
        {isText ? (
          <Text variant={textVariant} color={textColor}>
            {children}
          </Text>
        ) : (
          children
        )}
        {onCancel && (
          <Pressable aria-label={t('Clear')} onPress={onCancel} style={styles.cancel}>
            <Icon name={CrossIcon} size="xs" color={COLORS.blacks[500]} />
          </Pressable>
        )}
      </HStack>
    </PlatformPressable>
  )
}

const styles = createStyles({
  cancel: {
    width: SPACES[24],
    height: SPACES[24],
    marginLeft: SPACES[4],
    alignItems: 'center',
    justifyContent: 'center',
  },
})
