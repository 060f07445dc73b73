/*
 * Frames a picker in a transparent modal: a card at the lower edge with an optional title, the
 * picker and two buttons. The backdrop, the cancel button and the system's request to close all
 * lead to `onCancel`; the confirm button alone leads to `onConfirm`. It neither knows the chosen
 * date nor closes itself: the parent keeps the choice and unmounts the dialog.
 */
import type { ReactNode } from 'react'
import { Modal, Pressable, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTranslation } from 'react-i18next'

import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import type { ModalDatePickerProps } from './types'

interface PickerDialogProps extends Pick<
  ModalDatePickerProps,
  'title' | 'confirmText' | 'cancelText' | 'onCancel'
> {
  /**
   * Takes no date, unlike the picker's own `onConfirm`: the parent adds its choice.
   */
  onConfirm: () => void
  children: ReactNode
}

/** The frame around a picker that has no dialog of its own. */
export function PickerDialog({
  title,
  confirmText,
  cancelText,
  onCancel,
  onConfirm,
  children,
}: PickerDialogProps) {
  const { t } = useTranslation()
  // Keeps the buttons clear of the system's area at the lower edge: an inset of 34 makes the
  // card's bottom padding 50, none leaves 16.
  const { bottom } = useSafeAreaInsets()

  // No `visible` is passed, so the modal shows for as long as it is mounted. The backdrop comes
  // before the card and therefore lies beneath it: a press on the card doesn't cancel.
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={styles.screen}>
        <Pressable style={styles.backdrop} onPress={onCancel} accessibilityLabel={t('Close')} />
        <View style={[styles.card, { paddingBottom: bottom + CARD_INSET }]} aria-modal>
          {title ? (
            <Text variant="headline" textAlign="center">
              {title}
            </Text>
          ) : null}
          {children}
          <HStack gap={SPACES[8]}>
            <Button flex={1} size={ButtonSize.LARGE} variant={ButtonVariant.SUBTLE} onPress={onCancel}>
              {cancelText ?? t('Cancel')}
            </Button>
            <Button flex={1} size={ButtonSize.LARGE} onPress={onConfirm}>
              {confirmText ?? t('Confirm')}
            </Button>
          </HStack>
        </View>
      </View>
    </Modal>
  )
}

/**
 * Used for the card's padding and again in the sum for its lower edge, so that the two stay in
 * step.
 */
const CARD_INSET = 16

/**
 * The backdrop is positioned absolutely and takes no room in the column, which leaves `flex-end`
 * to push the card down.
 */
const styles = createStyles({
  screen: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: COLORS.secondary[400] },
  card: {
    gap: SPACES[16],
    padding: CARD_INSET,
    borderTopLeftRadius: RADIUS_PX['2xl'],
    borderTopRightRadius: RADIUS_PX['2xl'],
    backgroundColor: COLORS.white,
  },
})
