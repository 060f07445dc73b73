import { useTranslation } from 'react-i18next'

import { NAME_KEYBOARD, TextInputField } from '@ui/form/TextInputField'

/** First and last name of somebody whom the member adds, in the form around them. */
export function PersonNameFields() {
  const { t } = useTranslation()
  return (
    <>
      <TextInputField
        name="firstName"
        label={t('First name')}
        rules={{ required: { value: true, message: t('First name is required') } }}
        nativeInputProps={{ ...NAME_KEYBOARD, autoFocus: true }}
      />
      <TextInputField
        name="lastName"
        label={t('Last name')}
        rules={{ required: { value: true, message: t('Last name is required') } }}
        nativeInputProps={NAME_KEYBOARD}
      />
    </>
  )
}
