/*
 * Offers two ways to get a child account, creating a new one or asking an existing account, and
 * leads to the screen for the chosen one. Either button closes the sheet with true before
 * navigating, while the header's close button closes it with false. The sheet makes no request
 * itself.
 */
import { useTranslation } from 'react-i18next'

import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import { navigationRef } from '@/navigation/navigationRef'
import { Screens } from '@/navigation/screens'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Separator } from '@ui/cards/Separator'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** The two ways to a child account. Answers whether the member took one. */
export function AddChildAccountSheet({ sheetId }: SheetViewProps) {
  const { t } = useTranslation()

  // Takes only the two child screens, so another destination has to be added to this type first.
  const openScreen = async (
    screen: typeof Screens.HOST_NEW_CHILD_CREATION | typeof Screens.HOST_NEW_CHILD_ASSOCIATION,
  ) => {
    // Waits for the sheet to close before the next screen opens. The true says that a way was
    // chosen, not that an account was made: at this point the member has not filled in anything
    // yet.
    await closeSheet(sheetId, true)
    // The stack that shows the sheet has both screens.
    navigationRef.navigate(screen)
  }

  return (
    <ActionSheet id={sheetId} useBottomSafeAreaPadding>
      <ScreenHeader
        title={t('Add child account')}
        backgroundColor={COLORS.white}
        onClose={() => void closeSheet(sheetId, false)}
      />
      <VStack padding={SPACES[24]} paddingTop={SPACES[8]} gap={SPACES[24]}>
        <Way
          title={t('Create a new child account')}
          explanation={t(
            'Create a completely new child account that will be automatically associated with your account and you will be able to book for your child',
          )}
          buttonLabel={t('Create a new child account')}
          onPress={() => void openScreen(Screens.HOST_NEW_CHILD_CREATION)}
        />
        <Separator />
        <Way
          title={t('Request association with an existing account')}
          explanation={t(
            'Send a request to an existing account to become your child account. Once the request is sent, the other account will be able to accept the request in the My profile section on the website. Once that is done, you will be able to book on behalf of this account',
          )}
          buttonLabel={t('Request association')}
          onPress={() => void openScreen(Screens.HOST_NEW_CHILD_ASSOCIATION)}
        />
      </VStack>
    </ActionSheet>
  )
}

/**
 * All texts arrive translated, so the block needs no translation hook of its own.
 */
interface WayProps {
  title: string
  explanation: string
  /**
   * Separate from `title` because the two can differ: the second way has a long heading and the
   * short label "Request association".
   */
  buttonLabel: string
  /**
   * Has to close the sheet as well as navigate, since the block knows nothing about the sheet
   * around it.
   */
  onPress: () => void
}

/**
 * Draws one way as heading, explanation and button. Both ways share it, so a change to the layout
 * here keeps them alike.
 */
function Way({ title, explanation, buttonLabel, onPress }: WayProps) {
  return (
    <VStack gap={SPACES[12]}>
      <Text variant="subhead" role="heading">
        {title}
      </Text>
      <Text variant="callout" color={COLORS.secondary[500]}>
        {explanation}
      </Text>
      <Button variant={ButtonVariant.SUBTLE} onPress={onPress}>
        {buttonLabel}
      </Button>
    </VStack>
  )
}
