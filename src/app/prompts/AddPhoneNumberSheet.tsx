import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { Keyboard } from 'react-native'
import { ScrollView } from 'react-native-actions-sheet'

import { updateUserPhone } from '@/api/operations/account'
import { QUERY_MEMBER_SMS_CONTACTS, QUERY_USER } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { useBEPhoneValidation } from '@/components/phone/useBEPhoneValidation'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { getDeviceLocale } from '@/platform/locale/locale'
import { Button } from '@ui/buttons/Button'
import { phoneRegex } from '@ui/form/patterns'
import { VStack } from '@ui/primitives/Stack'
import { PhoneInputField } from '@ui/selects/PhoneInputField'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

/** Stays until the member has given a phone number that exists. */
export function AddPhoneNumberSheet({ sheetId }: SheetViewProps) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const showFailure = useFailureToast()
  const { validatePhoneNumberAsync } = useBEPhoneValidation()
  const invalidateQueries = useInvalidateQueries()
  const form = useForm({ defaultValues: { phoneNumber: '' } })

  const { mutate: savePhoneNumber, isLoading: isSaving } = usePlavernMutation(updateUserPhone, {
    onSuccess: () => {
      void invalidateQueries(QUERY_USER, QUERY_MEMBER_SMS_CONTACTS)
      void closeSheet(sheetId)
      showToast({ text: t('Phone number has been updated.') })
    },
  })

  const save = async ({ phoneNumber }: { phoneNumber: string }) => {
    try {
      if (!(await validatePhoneNumberAsync(phoneNumber, form))) return
      Keyboard.dismiss()
      savePhoneNumber({ phoneNumber })
    } catch (failure) {
      showFailure(failure)
    }
  }

  return (
    <ActionSheet id={sheetId} mustAnswer>
      <ScrollView keyboardShouldPersistTaps="handled">
        <VStack padding={SPACES[24]} gap={SPACES[44]}>
          <VStack gap={SPACES[24]}>
            <Text variant="title3" role="heading">
              {t('Please enter your phone number before proceeding')}
            </Text>
            <FormProvider {...form}>
              <PhoneInputField
                name="phoneNumber"
                phoneInputProps={{ autoFocus: true, defaultCode: getDeviceLocale().countryCode }}
                nativeInputProps={{ accessibilityLabel: t('Phone number') }}
                rules={{
                  required: { value: true, message: t('This field is required') },
                  pattern: { value: phoneRegex, message: t('Please enter a valid phone number') },
                }}
              />
            </FormProvider>
          </VStack>
          <Button
            loading={form.formState.isSubmitting || isSaving}
            onPress={() => void form.handleSubmit(save)()}
          >
            {t('Save')}
          </Button>
        </VStack>
      </ScrollView>
    </ActionSheet>
  )
}
