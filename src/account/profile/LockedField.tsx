/*
 * Shows a value in a disabled text input with an "Edit" button at its right edge, and leaves the
 * editing to the caller's callback.
 */
import { useTranslation } from 'react-i18next'

import { Pressable } from '@ui/buttons/Pressable'
import { TextInput } from '@ui/inputs/TextInput'
import { Box } from '@ui/primitives/Box'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface LockedFieldProps {
  label: string
  value: string
  /**
   * When left out, the label takes its place, so an empty value is shown as the field's name.
   */
  placeholder?: string
  onEdit: () => void
}

/** Shows a value that changes only after a press on "Edit". */
export function LockedField({ label, value, placeholder = label, onEdit }: LockedFieldProps) {
  // Supplies both the visible word and the first part of the accessible name, which the label
  // completes.
  const { t } = useTranslation()

  return (
    <TextInput
      disabled
      label={label}
      value={value}
      placeholder={placeholder}
      InputRightElement={
        <Box paddingRight={SPACES[16]}>
          <Pressable aria-label={`${t('Edit')} ${label}`} onPress={onEdit}>
            <Text variant="footnoteBold" color={COLORS.primary[500]}>
              {t('Edit')}
            </Text>
          </Pressable>
        </Box>
      }
    />
  )
}
