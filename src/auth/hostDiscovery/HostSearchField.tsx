/*
 * Puts the search input into a rounded, tinted box and passes the text and its changes straight
 * through, so the caller holds the value.
 */
import { useTranslation } from 'react-i18next'

import { InputSize, InputVariant } from '@ui/inputs/inputLooks'
import { SearchInput } from '@ui/inputs/SearchInput'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'

interface HostSearchFieldProps {
  value: string
  onChangeText: (text: string) => void
}

export function HostSearchField(props: HostSearchFieldProps) {
  const { t } = useTranslation()

  // The input is plain because the box supplies the background and the corners.
  return (
    <Box borderRadius={RADIUS_PX.xl} backgroundColor={COLORS.neutralAlpha[500]}>
      <SearchInput
        size={InputSize.MEDIUM}
        variant={InputVariant.PLAIN}
        placeholder={t('Search hosts by name...')}
        {...props}
      />
    </Box>
  )
}
