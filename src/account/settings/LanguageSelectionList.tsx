/*
 * Offers the enabled locales as a group of radio rows and switches the app's language on a press.
 * It keeps no state of its own: the check mark and aria-checked both follow i18n.language.
 */
import { useTranslation } from 'react-i18next'

import { enabledLocales } from '@/i18n/locales'
import { Icon } from '@ui/icons/Icon'
import { CheckIcon } from '@ui/icons/semanticIcons'
import { Box } from '@ui/primitives/Box'
import { TableView } from '@ui/tables/TableView'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { formatLanguageCode } from './formatLanguageCode'

export function LanguageSelectionList() {
  const { t, i18n } = useTranslation()

  return (
    <Box flex={1} padding={SPACES[24]} backgroundColor={COLORS.gray[100]}>
      <TableView
        backgroundColor={COLORS.white}
        items={enabledLocales.map(code => ({
          key: code,
          text: formatLanguageCode(code, t),
          role: 'radio',
          'aria-checked': code === i18n.language,
          rightElement: code === i18n.language && <Icon name={CheckIcon} />,
          // useTranslation renders the list again after the change, which moves the mark and
          // translates the names anew.
          onPress: () => void i18n.changeLanguage(code),
        }))}
      />
    </Box>
  )
}
