/*
 * Shows a phone number in national form while its parent stores it with the calling code. Typing,
 * leaving the field and choosing a country all go through `readEntry`, which parses the text, and
 * `enter`, which keeps the result and reports it. The numbering rules load separately; until they
 * are there, text and value are simply what was typed. The parent's value has the last word: the
 * kept entry counts only while both agree.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from 'react-i18next'
import type { CountryCode } from 'libphonenumber-js/min'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { ChevronDownIcon } from '@ui/icons/semanticIcons'
import { frameStyles } from '@ui/inputs/inputLooks'
import { TextInput, type NativeInputProps } from '@ui/inputs/TextInput'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { CountryFlag } from './CountryFlag'
import { CountryPicker } from './CountryPicker'
import type { PhoneEntry } from './phoneNumber'
import { usePhoneNumbers } from './usePhoneNumbers'

export interface PhoneInputProps {
  /** The number with its calling code, as `onChange` reports it. */
  value: string
  /**
   * Called only when the value changes, not when the text is merely formatted anew.
   */
  onChange: (value: string) => void
  /** The country that a number without a calling code belongs to at first. */
  defaultCode?: string | null
  placeholder?: string
  autoFocus?: boolean
  disabled?: boolean
  isFailed?: boolean
  nativeInputProps?: NativeInputProps
}

export function PhoneInput({
  value,
  onChange,
  defaultCode,
  placeholder,
  autoFocus,
  disabled = false,
  isFailed = false,
  nativeInputProps,
}: PhoneInputProps) {
  const { i18n } = useTranslation()
  // Holds what the value alone cannot tell: "(213" and "(213)" both stand for +1213, and several
  // countries may share a calling code.
  const [entry, setEntry] = useState<PhoneEntry>()
  const [isFocused, setIsFocused] = useState(false)
  const [isPickerOpen, setIsPickerOpen] = useState(false)

  // If the parent does not take over the reported value, it no longer equals the entry's, and the
  // field shows the parent's value again.
  const enter = (next: PhoneEntry) => {
    setEntry(next)
    if (next.value !== value) onChange(next.value)
  }
  // The rules come as an argument because `numbers` is still undefined in this closure. With "US"
  // as default, a typed "2133734253" becomes "+12133734253" here. If nothing was typed there is no
  // entry, and the next render reads the parent's value by the rules.
  const { numbers, retry } = usePhoneNumbers(({ enterNumber, getSupportedCountry }) => {
    // What was typed before the rules were there.
    if (entry) enter(enterNumber(entry.text, getSupportedCountry(defaultCode)))
  })
  // The country of the last entry goes before the default, so a value set from outside keeps it
  // where the calling code allows.
  const readEntry = (typed: string, chosen = entry?.country, isCorrection = false): PhoneEntry =>
    numbers
      ? numbers.enterNumber(typed, chosen ?? numbers.getSupportedCountry(defaultCode), isCorrection)
      : { text: typed, value: typed }

  // A value that is not the member's last entry was set from outside.
  const { text, country } = entry?.value === value ? entry : readEntry(value)

  const handleFocus = () => {
    // Loading may have failed without a connection; each focus tries again until the rules are
    // there.
    if (!numbers) retry()
    setIsFocused(true)
  }
  // Formats what a correction left as typed: "(213" becomes "(213)", with the value unchanged. A
  // value that came from outside without a calling code gets one here and is reported.
  const handleBlur = () => {
    setIsFocused(false)
    enter(readEntry(text, country))
  }
  const handleSelect = (chosen: CountryCode) => {
    setIsPickerOpen(false)
    enter(readEntry(text, chosen))
  }

  // The country button needs the rules, so it is absent until they load. Its calling code is left
  // out when the text starts with "+" and so has its own. Only text added at the end is formatted
  // while typing: after "(213) 3", "(213) 37" is, but "(213) " counts as a correction, as does a
  // change in the middle.
  return (
    <View
      style={[
        frameStyles.bordered,
        styles.box,
        isFocused && frameStyles.focused,
        isFailed && frameStyles.failed,
      ]}
    >
      {numbers && country ? (
        <Pressable
          onPress={() => setIsPickerOpen(true)}
          disabled={disabled}
          style={styles.country}
          aria-label={`${numbers.getCountryName(country, i18n.language)} ${numbers.getCallingCode(country)}`}
        >
          <CountryFlag country={country} />
          <Icon name={ChevronDownIcon} size="xs" color={COLORS.gray[500]} aria-hidden />
          {!text.startsWith('+') && <Text>{numbers.getCallingCode(country)}</Text>}
        </Pressable>
      ) : null}
      <TextInput
        flexGrow={1}
        flexShrink={1}
        variant="plain"
        value={text}
        onChangeText={typed => enter(readEntry(typed, country, !typed.startsWith(text)))}
        placeholder={placeholder}
        disabled={disabled}
        onFocus={handleFocus}
        onBlur={handleBlur}
        style={styles.text}
        nativeInputProps={{
          autoFocus,
          keyboardType: 'phone-pad',
          autoComplete: 'tel',
          textContentType: 'telephoneNumber',
          ...nativeInputProps,
        }}
      />
      {isPickerOpen && numbers && (
        <CountryPicker
          numbers={numbers}
          selected={country}
          onSelect={handleSelect}
          onClose={() => setIsPickerOpen(false)}
        />
      )}
    </View>
  )
}

const styles = createStyles({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.lightAlpha[400],
  },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: SPACES[4],
    paddingLeft: SPACES[14],
  },
  text: { borderRadius: RADIUS_PX.xl },
})
