/*
 * Draws the footer of a quiz, with the button for going on above the one for going back. It keeps
 * no state: the parent decides the title, which buttons work and what a press does.
 */
import { useTranslation } from 'react-i18next'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { FooterContainer } from '@ui/layout/FixedFooter'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface QuizNavigationButtonsProps {
  nextButtonTitle: string
  /**
   * `QuizQuestions` sets this once the current question has at least one chosen option.
   */
  isNextEnabled: boolean
  /**
   * Set while the answers are being sent.
   */
  isNextLoading: boolean
  isPrevEnabled: boolean
  onNextPress: () => void
  onPrevPress: () => void
}

export function QuizNavigationButtons({
  nextButtonTitle,
  isNextEnabled,
  isNextLoading,
  isPrevEnabled,
  onNextPress,
  onPrevPress,
}: QuizNavigationButtonsProps) {
  const { t } = useTranslation()
  // Added to the fixed padding, so the buttons stay clear of the system's bar: an inset of 34
  // gives 50 in all.
  const { bottom } = useSafeAreaInsets()

  return (
    <FooterContainer
      gap={SPACES[8]}
      paddingH={SPACES[24]}
      paddingTop={SPACES[16]}
      paddingBottom={BOTTOM_PADDING + bottom}
      backgroundColor={COLORS.white}
    >
      <Button disabled={!isNextEnabled} loading={isNextLoading} onPress={onNextPress}>
        {nextButtonTitle}
      </Button>
      <Button
        variant={ButtonVariant.SUBTLE}
        schema="secondary"
        disabled={!isPrevEnabled}
        onPress={onPrevPress}
      >
        {t('Previous')}
      </Button>
    </FooterContainer>
  )
}

/**
 * May stand below the component, because it is read only on rendering, when the module has been
 * evaluated.
 */
const BOTTOM_PADDING = 16
