import { useTranslation } from 'react-i18next'

import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { TextInput } from '@ui/inputs/TextInput'
import { Box } from '@ui/primitives/Box'
import { SPACES } from '@ui/theme/spaces'

interface LockedFieldProps {
  label: string
  value: string
  placeholder?: string
  onEdit: () => void
}

/** Shows a value that changes only after a press on "Edit". */
export function LockedField({ label, value, placeholder = label, onEdit }: LockedFieldProps) {
  const { t } = useTranslation()

  return (
    <TextInput
      disabled
      label={label}
      value={value}
      placeholder={placeholder}
      InputRightElement={
        <Box paddingRight={SPACES[16]}>
          <Button
            variant={ButtonVariant.LINK}
            size={ButtonSize.SMALL}
            aria-label={`${t('Edit')} ${label}`}
            onPress={onEdit}
          >
            {t('Edit')}
          </Button>
        </Box>
      }
    />
  )
}
