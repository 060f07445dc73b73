/*
 * Lays out a modal with radio rows and a button that leads back. The screen keeps no choice of its
 * own: a tap calls the row's onChoose, and the check mark moves once the caller passes the new
 * chosenId.
 */
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { InfiniteListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { HStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import type { TableViewItemData } from '@ui/tables/TableViewItem'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * The left-out fields are set by the screen for each row. A rightElement may still be given and
 * stands before the check mark.
 */
export type Choice = Omit<TableViewItemData, 'key' | 'onPress' | 'role' | 'aria-checked'> & {
  /**
   * Also becomes the row's key, so it must be unique among the choices.
   */
  id: number
  /** Missing where the choice can't be made. */
  onChoose?: () => void
}

interface ChoiceScreenProps {
  title: string
  choices: Choice[]
  /**
   * Null and undefined both mean that nothing is chosen; an id of 0 counts as chosen.
   */
  chosenId?: number | null
  /** Some choices may stay open. */
  isOptional?: boolean
  /** Stands in place of the choices while there are none to show. */
  fallback?: ReactNode
}

/** One of several. What is tapped holds at once; "Continue" only leads back. */
export function ChoiceScreen({ title, choices, chosenId, isOptional = false, fallback }: ChoiceScreenProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  // One of three bodies shows: the fallback if given, else the empty text, else the table. The
  // button is there in all three, and stays disabled without a chosenId unless the choice is
  // optional.
  return (
    <ModalScreenLayout
      title={title}
      navigation={navigation}
      headerBackgroundColor={COLORS.white}
      backgroundColor={COLORS.white}
      primaryButtonLabel={t('Continue')}
      primaryButtonDisabled={!isOptional && chosenId == null}
      primaryButtonOnPressAction={navigation.goBack}
    >
      {fallback}
      {!fallback && choices.length === 0 && <InfiniteListEmptyComponent text={t('No items to display')} />}
      {!fallback && choices.length > 0 && (
        <TableView
          items={choices.map(({ id, onChoose, rightElement, ...row }) => ({
            ...row,
            key: String(id),
            role: 'radio',
            'aria-checked': id === chosenId,
            onPress: onChoose,
            rightElement: (
              <HStack gap={SPACES[8]} alignItems="center">
                {rightElement}
                {id === chosenId && (
                  <Icon name={PlavernIcon.CheckOutline_20} size="sm" color={COLORS.primary[500]} />
                )}
              </HStack>
            ),
          }))}
        />
      )}
    </ModalScreenLayout>
  )
}
