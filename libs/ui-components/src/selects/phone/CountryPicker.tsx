/*
 * Shows a full list of countries with a search box, from which one is chosen. The numbering
 * functions come in through `numbers`, and their module is imported here for its types only, so
 * opening this code does not load the rules. The list is built once, then filtered by each search
 * text. A choice or a wish to close is only reported: the caller removes the picker.
 */
import { useState } from 'react'
import { FlatList, Modal, Platform, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTranslation } from 'react-i18next'
import type { CountryCode } from 'libphonenumber-js/min'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { CheckIcon, CrossIcon } from '@ui/icons/semanticIcons'
import { SearchInput } from '@ui/inputs/SearchInput'
import { InfiniteListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { CountryFlag } from './CountryFlag'
import type { Country } from './phoneNumber'
import type { PhoneNumbers } from './usePhoneNumbers'

interface CountryPickerProps {
  numbers: PhoneNumbers
  selected?: CountryCode
  onSelect: (country: CountryCode) => void
  onClose: () => void
}

export function CountryPicker({ numbers, selected, onSelect, onClose }: CountryPickerProps) {
  const { t, i18n } = useTranslation()
  const { top, bottom } = useSafeAreaInsets()
  // The initializer runs once per mount, so naming and sorting all countries is not repeated at
  // each keystroke. A language change shows when the picker is next mounted.
  const [countries] = useState(() => numbers.listCountries(i18n.language))
  const [search, setSearch] = useState('')

  // The mark compares country codes, not calling codes: of the countries that share +1 only the
  // chosen one is checked.
  const renderCountry = ({ item: { code, name, callingCode } }: { item: Country }) => (
    <Pressable
      namedByContent
      style={styles.country}
      onPress={() => onSelect(code)}
      role="radio"
      aria-checked={code === selected}
    >
      <CountryFlag country={code} />
      <Text variant="body" style={styles.name}>
        {name}
      </Text>
      <Text variant="body" color={COLORS.gray[600]}>
        {callingCode}
      </Text>
      {code === selected && <Icon name={CheckIcon} size="sm" aria-hidden />}
    </Pressable>
  )

  // The modal has no `visible` prop and shows for as long as it is mounted. Filtering keeps the
  // sorted order; an empty search matches every country, and "44" finds the same calling code as
  // "+44". With "handled" the first tap on a country counts even while the keyboard is open. The
  // bottom inset pads the list's content, so that the last row can scroll clear of it.
  return (
    <Modal animationType="slide" presentationStyle="pageSheet" onRequestClose={onClose}>
      {/* An iPhone's page sheet begins below the status bar. */}
      <View style={[styles.page, { paddingTop: Platform.OS === 'ios' ? 0 : top }]}>
        <HStack alignItems="center" justifyContent="space-between" padding={SPACES[16]}>
          <Text variant="headline">{t('Country')}</Text>
          <Pressable onPress={onClose} aria-label={t('Close')}>
            <Icon name={CrossIcon} size="lg" color={COLORS.blacks[500]} />
          </Pressable>
        </HStack>
        <HStack paddingH={SPACES[16]} paddingBottom={SPACES[8]}>
          <SearchInput value={search} onChangeText={setSearch} />
        </HStack>
        <FlatList
          data={numbers.findCountries(countries, search)}
          keyExtractor={country => country.code}
          renderItem={renderCountry}
          ListEmptyComponent={<InfiniteListEmptyComponent text={t('No items to display')} />}
          initialNumToRender={20}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: bottom }}
        />
      </View>
    </Modal>
  )
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: COLORS.white },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACES[12],
    paddingHorizontal: SPACES[16],
    paddingVertical: SPACES[12],
  },
  name: { flex: 1 },
})
