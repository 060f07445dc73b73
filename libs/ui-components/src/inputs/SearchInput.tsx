/*
 * Turns TextInput into a small search box with a search icon and a clear button that exists only
 * while the input is focused. useFocus tracks the focus and receives the caller's handlers. The
 * text itself belongs to the caller, so clearing means reporting an empty one through
 * onChangeText.
 */
import { useRef } from 'react'
import { Keyboard, View } from 'react-native'
import type { TextInput as PlatformTextInput } from 'react-native'
import { useTranslation } from 'react-i18next'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { keepFocus } from '@ui/platform/keepFocus'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { InputSize } from './inputLooks'
import { TextInput, type TextInputProps } from './TextInput'
import { useFocus } from './useFocus'

export function SearchInput({
  placeholder,
  onChangeText,
  onFocus,
  onBlur,
  nativeInputProps,
  ...input
}: TextInputProps) {
  const { t } = useTranslation()
  const { isFocused, setIsFocused, handleFocus, handleBlur } = useFocus({ onFocus, onBlur })
  // Set last in nativeInputProps below, so a caller's ref can't displace it and leave handleClear
  // without an input to blur.
  const inputRef = useRef<PlatformTextInput>(null)

  // Resetting the focus state here removes the button without waiting for a blur event.
  // Keyboard.dismiss runs even when the ref is empty.
  const handleClear = () => {
    onChangeText?.('')
    setIsFocused(false)
    inputRef.current?.blur()
    Keyboard.dismiss()
  }

  // The remaining props are spread last, so a caller can replace the size, the style or either
  // side element. An empty placeholder is kept; only null or undefined brings the translated
  // default.
  return (
    <HStack flexGrow={1}>
      <TextInput
        flexGrow={1}
        flexShrink={1}
        size={InputSize.XSMALL}
        placeholder={placeholder ?? t('Search')}
        onChangeText={onChangeText}
        onFocus={handleFocus}
        onBlur={handleBlur}
        style={styles.text}
        InputLeftElement={
          <Icon
            name={PlavernIcon.SearchOutline_20}
            size="md"
            color={COLORS.gray[400]}
            style={styles.icon}
            aria-hidden
          />
        }
        InputRightElement={
          isFocused && (
            <View {...keepFocus}>
              <Pressable onPress={handleClear} style={styles.clear} aria-label={t('Clear')}>
                <Icon name={PlavernIcon.CrossFilled_20} size="sm" color={COLORS.gray[500]} />
              </Pressable>
            </View>
          )
        }
        nativeInputProps={{ autoCapitalize: 'none', autoComplete: 'off', ...nativeInputProps, ref: inputRef }}
        {...input}
      />
    </HStack>
  )
}

const styles = createStyles({
  text: { minHeight: SPACES[36] },
  icon: { paddingLeft: SPACES[12] },
  clear: { paddingHorizontal: SPACES[12], paddingVertical: SPACES[8] },
})
