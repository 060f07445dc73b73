import { useTranslation } from 'react-i18next'

import { Box, COLORS, InputSize, InputVariant, RADIUS_PX, SearchInput } from '@ui'

interface HostSearchFieldProps {
  value: string
  onChangeText: (text: string) => void
}

export function HostSearchField(props: HostSearchFieldProps) {
  const { t } = useTranslation()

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
