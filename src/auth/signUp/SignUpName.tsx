/*
 * Asks for a first and last name as one step of the sign-up. React Hook Form holds the two fields
 * and checks their required rules. Both the step's button and the keyboard's submit key on the
 * last field go through the same handleSubmit. Only valid input reaches the sign-up context, and
 * then the phone step opens.
 */
import { useNavigation } from '@react-navigation/native'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { Screens } from '@/navigation/screens'
import { NAME_KEYBOARD, TextInputField } from '@ui/form/TextInputField'

import { useSignUp } from './SignUpContext'
import { SignUpStep } from './SignUpStep'

export function SignUpName() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { setName } = useSignUp()
  const form = useForm({ defaultValues: { firstName: '', lastName: '' } })
  const { isSubmitting } = form.formState

  // form.handleSubmit builds a submit function, so the trailing () is what runs it. An empty name
  // stops it at the field's message, and nothing is stored.
  const handleSubmit = () =>
    void form.handleSubmit(({ firstName, lastName }) => {
      setName(firstName, lastName)
      navigation.navigate(Screens.SIGN_UP_PHONE)
    })()

  return (
    <SignUpStep
      routeName={Screens.SIGN_UP_NAME}
      header={t('Enter your name')}
      subheader={t('Your information will be kept safe & secure')}
      primaryButtonLabel={t('Next')}
      primaryButtonOnPressAction={handleSubmit}
      primaryButtonDisabled={isSubmitting}
      primaryButtonLoading={isSubmitting}
    >
      <FormProvider {...form}>
        <TextInputField
          name="firstName"
          label={t('First name')}
          placeholder="John"
          rules={{ required: { value: true, message: t('You must enter your first name') } }}
          nativeInputProps={{
            ...NAME_KEYBOARD,
            autoFocus: true,
            autoComplete: 'given-name',
            textContentType: 'givenName',
            returnKeyType: 'next',
            returnKeyLabel: t('Next'),
            submitBehavior: 'submit',
            // submitBehavior 'submit' doesn't blur this field, so the keyboard can stay up while
            // the focus moves to the last name.
            onSubmitEditing: () => form.setFocus('lastName'),
          }}
        />
        <TextInputField
          name="lastName"
          label={t('Last name')}
          placeholder="Doe"
          rules={{ required: { value: true, message: t('You must enter your last name') } }}
          nativeInputProps={{
            ...NAME_KEYBOARD,
            autoComplete: 'family-name',
            textContentType: 'familyName',
            onSubmitEditing: handleSubmit,
          }}
        />
      </FormProvider>
    </SignUpStep>
  )
}
