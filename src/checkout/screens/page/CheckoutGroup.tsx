/*
 * Draws a card with an optional title bar and a body that can be folded away. Whether it is folded
 * is the card's own state, while title, loading and error come in as props. The same title bar is
 * used plain or inside a pressable, depending on whether the card can collapse.
 */
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'
import { BorderedCard } from '@ui/cards/BorderedCard'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { smoothLayout } from '@ui/primitives/AnimatedView'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Announcement } from '@ui/text/Announcement'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface CheckoutGroupProps {
  children: ReactNode
  title?: string
  /**
   * While true, a skeleton replaces the title, and with it the required mark and the chevron.
   */
  isTitleLoading?: boolean
  isCollapsible?: boolean
  /**
   * Read only on the first render, as the initial state. A later change of this prop neither folds
   * nor unfolds the card.
   */
  collapsedByDefault?: boolean
  /** Without a shadow, tinted, with a quiet title. */
  isFlatStyle?: boolean
  /**
   * Only adds the mark after the title; nothing is checked here.
   */
  isRequired?: boolean
  /**
   * Besides the red border this announces the error, as "title: message", or as the message alone
   * when there is no title.
   */
  isErrorHighlighted?: boolean
}

/** A card of the checkout's pages. */
export function CheckoutGroup({
  children,
  title,
  isTitleLoading = false,
  isCollapsible = false,
  collapsedByDefault = false,
  isFlatStyle = false,
  isRequired = false,
  isErrorHighlighted = false,
}: CheckoutGroupProps) {
  const { t } = useTranslation()
  // Kept apart from isCollapsible: a card that starts collapsed but can't be toggled would keep
  // its body hidden, so the two props belong together.
  const [isCollapsed, setIsCollapsed] = useState(collapsedByDefault)

  // Built on each render but placed only if the card can collapse or has a title. An untitled
  // fixed card therefore shows no bar, not even the skeleton.
  const titleBar = (
    <HStack
      justifyContent="space-between"
      alignItems="center"
      gap={SPACES[8]}
      minHeight={SPACES[20]}
      margin={SPACES[16]}
    >
      {isTitleLoading ? (
        <Skeleton width="40%" height={SPACES[20]} borderRadius={RADIUS_PX.md} />
      ) : (
        <>
          <Text
            variant="subhead"
            color={isFlatStyle ? COLORS.secondary[500] : undefined}
            role="heading"
            style={styles.title}
          >
            {title}
            {isRequired && <Text variant="subhead" color={COLORS.danger[500]}>{`\u2009*`}</Text>}
          </Text>
          {isCollapsible && (
            <Icon
              name={isCollapsed ? PlavernIcon.ChevronRightOutline_20 : PlavernIcon.ChevronDownOutline_20}
              color={COLORS.secondary[400]}
            />
          )}
        </>
      )}
    </HStack>
  )

  // A collapsed body is not rendered at all, so local state inside the children is lost on
  // folding; what has to survive must live higher up. The body gets its own top padding only when
  // no title bar stands above it, as the bar brings a margin. With a title, the pressable is named
  // by that alone, without the required mark.
  return (
    <BorderedCard
      layout={smoothLayout}
      $withShadow={!isFlatStyle}
      style={[styles.card, isFlatStyle && styles.flat, isErrorHighlighted && styles.highlighted]}
    >
      {isErrorHighlighted && (
        <Announcement>{[title, t('This field is required')].filter(Boolean).join(': ')}</Announcement>
      )}
      {isCollapsible ? (
        <Pressable
          {...(title ? { 'aria-label': title } : { namedByContent: true })}
          aria-expanded={!isCollapsed}
          onPress={() => setIsCollapsed(!isCollapsed)}
        >
          {titleBar}
        </Pressable>
      ) : (
        !!title && titleBar
      )}
      {!isCollapsed && (
        <Box
          paddingH={SPACES[16]}
          paddingBottom={SPACES[16]}
          paddingTop={isCollapsible || title ? undefined : SPACES[16]}
        >
          {children}
        </Box>
      )}
    </BorderedCard>
  )
}

/**
 * The highlighted style comes last in the card's style list, so its border wins over the flat
 * style and the card's own look.
 */
const styles = createStyles({
  // While it grows. An iPhone would clip the shadow too.
  card: Platform.select({ android: { overflow: 'hidden' }, default: {} }),
  flat: { backgroundColor: COLORS.neutralAlpha[500] },
  // The wider border grows outwards, so that nothing moves.
  highlighted: { borderColor: COLORS.danger[500], borderWidth: SPACES[2], margin: -1.5 },
  title: { flexShrink: 1 },
})
