/*
 * Asks for a phone number in a sheet and saves it to the member's account. A press on the button
 * runs the form's own rules, then the asynchronous check of the number, and only then the
 * mutation. The sheet closes in the mutation's success callback, so a number that is turned down
 * leaves it open for another try.
 */
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { Keyboard } from 'react-native'
import { ScrollView } from 'react-native-actions-sheet'

import { updateUserPhone } from '@/api/operations/account'
import { QUERY_MEMBER_SMS_CONTACTS, QUERY_USER } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { PhoneNumberField } from '@/components/contact/PhoneNumberField'
import { useBEPhoneValidation } from '@/components/contact/useBEPhoneValidation'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { VStack } from '@ui/primitives/Stack'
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
      // Both are invalidated because needsPhoneNumber judges by the account's number and the
      // hosts' contacts together. The sheet closes without waiting for the refetch.
      void invalidateQueries(QUERY_USER, QUERY_MEMBER_SMS_CONTACTS)
      void closeSheet(sheetId)
      showToast({ text: t('Phone number has been updated.') })
    },
  })

  const save = async ({ phoneNumber }: { phoneNumber: string }) => {
    try {
      // The check gets the form along with the number. A falsy result ends the save before
      // anything is sent and with the keyboard still up.
      if (!(await validatePhoneNumberAsync(phoneNumber, form))) return
      Keyboard.dismiss()
      savePhoneNumber({ phoneNumber })
    } catch (failure) {
      // This catches what the check throws. The mutation isn't awaited, so a save that fails later
      // doesn't arrive here.
      showFailure(failure)
    }
  }

  // The button's loading state joins two phases: isSubmitting lasts while the form awaits the
  // check, and isSaving takes over for the mutation.
  return (
    <ActionSheet id={sheetId} mustAnswer>
      <ScrollView keyboardShouldPersistTaps="handled">
        <VStack padding={SPACES[24]} gap={SPACES[44]}>
          <VStack gap={SPACES[24]}>
            <Text variant="title3" role="heading">
              {t('Please enter your phone number before proceeding')}
            </Text>
            <FormProvider {...form}>
              <PhoneNumberField requiredMessage={t('This field is required')} />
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
