/*
 * Provides a password input whose text is hidden until the button at its right is pressed, and a
 * variant of it tied to a form. Whether the text is shown is kept inside the input, so neither the
 * form nor the parent knows of it.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from 'react-i18next'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { TextInput, type TextInputProps } from '@ui/inputs/TextInput'
import { keepFocus } from '@ui/platform/keepFocus'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { useFormField, type FormFieldProps } from './useFormField'

interface PasswordInputFieldProps extends FormFieldProps<string>, Omit<TextInputProps, 'error'> {}

/**
 * An unset form value becomes an empty text, which keeps the input controlled from the start.
 */
export function PasswordInputField({ name, rules, defaultValue, ...input }: PasswordInputFieldProps) {
  const { value, onChange, onBlur, error } = useFormField({ name, rules, defaultValue })

  return (
    <PasswordInput {...input} value={value ?? ''} onChangeText={onChange} onBlur={onBlur} error={error} />
  )
}

/**
 * The hiding is set after the caller's native props, so they can't override it. A right element
 * from the caller, though, replaces the button, and the text then stays hidden.
 */
export function PasswordInput({ nativeInputProps, ...input }: TextInputProps) {
  const { t } = useTranslation()
  const [isShown, setIsShown] = useState(false)

  return (
    <TextInput
      nativeInputProps={{ ...nativeInputProps, secureTextEntry: !isShown }}
      InputRightElement={
        <View {...keepFocus}>
          <Pressable
            onPress={() => setIsShown(!isShown)}
            style={styles.eye}
            aria-label={isShown ? t('Hide password') : t('Show password')}
          >
            <Icon
              name={isShown ? PlavernIcon.HideOutline_20 : PlavernIcon.ShowOutline_20}
              size="md"
              color={COLORS.gray[400]}
            />
          </Pressable>
        </View>
      }
      {...input}
    />
  )
}

const styles = createStyles({
  eye: { paddingRight: SPACES[14] },
})
