/*
 * Lays out a screen as a scrolling body, an optional footer and a strip for the bottom safe area.
 * Body and footer sit in separate keyboard-avoiding views that share one offset: the body gains
 * padding while the footer moves as a block. Props that concern the buttons are gathered in one
 * rest object and handed to `FooterButtons`, along with the decision whether the primary button
 * exists.
 */
import type { ReactNode, Ref } from 'react'
import type { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import type { IconName } from '@ui/icons/Icon'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { FooterContainer } from './FixedFooter'
import { KeyboardAvoidingView } from './KeyboardAvoidingView'
import { ScreenContent } from './ScreenContent'
import { ScrolledScreenContent, type ScrolledScreenContentProps } from './ScrolledScreenContent'

export interface ContentProps {
  children?: ReactNode
  /**
   * Painted behind the body, the footer and the strip below it, so that the three read as one
   * surface.
   */
  backgroundColor?: string
  safeAreaTop?: boolean
  /**
   * Decides the strip under the footer and which height the keyboard offset uses. Without a footer
   * no strip is drawn, and the body reaches the lower edge.
   */
  safeAreaBottom?: boolean
  /** A button shows only with both its label and its action. */
  primaryButtonLabel?: string
  primaryButtonOnPressAction?: () => void
  primaryButtonDisabled?: boolean
  primaryButtonLoading?: boolean
  primaryButtonIcon?: IconName
  secondaryButtonLabel?: string
  secondaryButtonOnPressAction?: () => void
  secondaryButtonDisabled?: boolean
  secondaryButtonIcon?: IconName
  /** Both buttons take the same width. */
  buttonsEqual?: boolean
  /** Rendered in the footer, under the buttons. */
  footerContent?: ReactNode
  /**
   * Spread after the body's own scroll settings, so it can replace them, for example `bounces`. A
   * `ref` in here takes precedence over `scrollViewRef`.
   */
  scrollViewProps?: ScrolledScreenContentProps
  scrollViewRef?: Ref<ScrollView>
  /** What lies under a body without a safe area of its own; the keyboard covers it first. */
  bottomTabBarHeight?: number
  footerPaddingH?: BoxProps['paddingH']
}

/** A scrolling body with a footer of buttons that rides above the keyboard. */
export function Content({
  children,
  backgroundColor = COLORS.white,
  safeAreaTop,
  safeAreaBottom = true,
  scrollViewProps,
  scrollViewRef,
  bottomTabBarHeight = 0,
  footerPaddingH = SPACES[24],
  footerContent,
  ...buttons
}: ContentProps) {
  const { bottom } = useSafeAreaInsets()
  // The space below body and footer that the keyboard covers before it reaches them. With an inset
  // of 34 and a keyboard of 300, the footer rises by 266; without the subtraction a gap of 34
  // would open above the keyboard.
  const keyboardOffset = safeAreaBottom ? bottom : bottomTabBarHeight
  const hasPrimary = Boolean(buttons.primaryButtonLabel && buttons.primaryButtonOnPressAction)
  // A second button does not count by itself: it needs a primary button or other footer content
  // beside it to appear.
  const hasFooter = hasPrimary || Boolean(footerContent)

  // The bottom safe area is turned off here because the last box adds the same inset under the
  // footer; having both would count it twice. That box stays outside the avoiding views, so it
  // does not ride up with the keyboard.
  return (
    <ScreenContent safeAreaTop={safeAreaTop} safeAreaBottom={false} backgroundColor={backgroundColor}>
      <KeyboardAvoidingView style={styles.body} keyboardVerticalOffset={keyboardOffset}>
        <ScrolledScreenContent
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
          bounces={false}
          ref={scrollViewRef}
          {...scrollViewProps}
        >
          {children}
        </ScrolledScreenContent>
      </KeyboardAvoidingView>
      {hasFooter && (
        <KeyboardAvoidingView behavior="position" keyboardVerticalOffset={keyboardOffset}>
          <FooterContainer paddingH={footerPaddingH} paddingV={SPACES[16]} backgroundColor={backgroundColor}>
            <FooterButtons {...buttons} hasPrimary={hasPrimary} />
            {footerContent}
          </FooterContainer>
        </KeyboardAvoidingView>
      )}
      {hasFooter && safeAreaBottom && <Box paddingBottom={bottom} backgroundColor={backgroundColor} />}
    </ScreenContent>
  )
}

/**
 * `hasPrimary` is passed in rather than worked out again, so the footer and its buttons follow the
 * same decision.
 */
type FooterButtonsProps = Omit<
  ContentProps,
  'children' | 'backgroundColor' | 'safeAreaTop' | 'safeAreaBottom' | 'footerContent'
> & { hasPrimary: boolean }

function FooterButtons({
  hasPrimary,
  primaryButtonLabel,
  primaryButtonOnPressAction,
  primaryButtonDisabled,
  primaryButtonLoading,
  primaryButtonIcon,
  secondaryButtonLabel,
  secondaryButtonOnPressAction,
  secondaryButtonDisabled,
  secondaryButtonIcon,
  buttonsEqual = false,
}: FooterButtonsProps) {
  // The same rule as for the primary button: an empty label or a missing action hides it.
  const hasSecondary = Boolean(secondaryButtonLabel && secondaryButtonOnPressAction)
  // The footer may exist for `footerContent` alone; returning null then avoids an empty row above
  // it.
  if (!hasPrimary && !hasSecondary) return null

  // Beside a primary button the second one takes 25% to 50% of the row, so 100 to 200 of a row 400
  // wide, and the primary fills the rest. Alone, or with `buttonsEqual`, it flexes like the
  // primary.
  return (
    <HStack gap={SPACES[8]}>
      {hasSecondary && (
        <Box style={hasPrimary && !buttonsEqual ? styles.quarter : styles.equal}>
          <Button
            size={ButtonSize.LARGE}
            variant={ButtonVariant.BEZELED}
            schema="gray"
            leadingIcon={secondaryButtonIcon}
            disabled={secondaryButtonDisabled}
            onPress={secondaryButtonOnPressAction}
            testID="secondary-button"
          >
            {secondaryButtonLabel}
          </Button>
        </Box>
      )}
      {hasPrimary && (
        <Button
          size={ButtonSize.LARGE}
          flex={1}
          leadingIcon={primaryButtonIcon}
          disabled={primaryButtonDisabled}
          loading={primaryButtonLoading}
          onPress={primaryButtonOnPressAction}
          testID="primary-button"
        >
          {primaryButtonLabel}
        </Button>
      )}
    </HStack>
  )
}

/**
 * `body` takes the height that the footer and the strip leave over.
 */
const styles = createStyles({
  body: { flex: 1 },
  equal: { flex: 1 },
  // More where the label needs it: "Cancella" and "Effacer" are too long for a quarter of the row.
  quarter: { minWidth: '25%', maxWidth: '50%' },
})
