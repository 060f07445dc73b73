/*
 * Edits the member's names and phone number in one form, while the photo and the email take
 * separate paths. The form starts from the signed-in user, and comparing it with that user decides
 * whether there is anything to save. The photo uploads without the save button, and the email
 * opens another screen. Saving goes through the form's validation first, then through the save
 * hook, whose answer decides whether to leave the page.
 */
import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { FormProvider, useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { PHONE_NUMBER_EXAMPLE, PhoneNumberField } from '@/components/contact/PhoneNumberField'
import { useFormDraft } from '@/components/drafts/keepDrafts'
import { Screens } from '@/navigation/screens'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { Pressable } from '@ui/buttons/Pressable'
import { NAME_KEYBOARD, TextInputField } from '@ui/form/TextInputField'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { TextInput } from '@ui/inputs/TextInput'
import { Content } from '@ui/layout/Content'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { useProfilePhoto } from './useProfilePhoto'
import { type ProfileForm, useSaveProfile } from './useSaveProfile'

/** The member's picture, names, address and number. */
export function EditProfile() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { user } = useAuth()
  const { editPhoto, isUploading } = useProfilePhoto()
  // The phone number starts as a read-only value and turns into an input after a press on "Edit".
  // Nothing locks it again while the screen stays mounted.
  const [isPhoneLocked, setIsPhoneLocked] = useState(true)

  const { firstName, lastName, phoneNumber } = user
  // The defaults are taken from the user at the first render. A missing phone number becomes an
  // empty string, as the form's type requires one.
  const form = useForm<ProfileForm>({
    defaultValues: { firstName, lastName, email: user.email, phoneNumber: phoneNumber ?? '' },
  })
  const typed = useWatch({ control: form.control })
  // Compares with the current user rather than with the form's defaults, so a refreshed user
  // resets the answer without resetting the form. The missing number is mapped to an empty string
  // here as well; otherwise an untouched form without a number would count as changed. Typing a
  // name and then restoring it gives false again.
  const hasChanged =
    typed.firstName !== firstName || typed.lastName !== lastName || typed.phoneNumber !== (phoneNumber ?? '')
  // Reports unsaved input under the same condition that enables the save button, so the two can't
  // disagree.
  useFormDraft(hasChanged)

  const { save, isSaving } = useSaveProfile(form)
  // Leaving needs both a complete save and the focus. After a failure the answer is false and the
  // form stays open with what was typed.
  const handleSave = form.handleSubmit(async profile => {
    // The member may have left in the meantime.
    if ((await save(profile)) && navigation.isFocused()) navigation.goBack()
  })

  return (
    <FormProvider {...form}>
      <Content
        backgroundColor={COLORS.gray[100]}
        safeAreaBottom={false}
        bottomTabBarHeight={useBottomTabBarHeight()}
        primaryButtonLabel={t('Save changes')}
        primaryButtonDisabled={!hasChanged}
        primaryButtonLoading={isSaving}
        primaryButtonOnPressAction={() => void handleSave()}
      >
        <VStack paddingH={SPACES[24]} paddingV={SPACES[16]} gap={SPACES[24]}>
          <VStack alignItems="center" gap={SPACES[8]}>
            <Avatar size="3xl" sourceUri={user.pictureUrl} />
            <Button
              variant={ButtonVariant.SUBTLE}
              schema="secondary"
              size={ButtonSize.SMALL}
              leadingIcon={PlavernIcon.EditOutline_20}
              loading={isUploading}
              onPress={editPhoto}
            >
              {t('Edit photo')}
            </Button>
          </VStack>
          <VStack gap={SPACES[16]}>
            <TextInputField
              name="firstName"
              label={t('First name')}
              placeholder={t('First name')}
              nativeInputProps={NAME_KEYBOARD}
            />
            <TextInputField
              name="lastName"
              label={t('Last name')}
              placeholder={t('Last name')}
              nativeInputProps={NAME_KEYBOARD}
            />
            <LockedField
              label={t('Email')}
              // Changed on screens of its own, and read again afterwards.
              value={user.email}
              onEdit={() => navigation.navigate(Screens.ACCOUNT_EDIT_EMAIL)}
            />
            {isPhoneLocked ? (
              <LockedField
                label={t('Phone number')}
                value={phoneNumber ?? ''}
                placeholder={PHONE_NUMBER_EXAMPLE}
                onEdit={() => {
                  // Clears the old number before the input appears, so the member types a new one
                  // from the start instead of altering the old. For a member who had a number,
                  // this alone already counts as a change.
                  form.setValue('phoneNumber', '')
                  setIsPhoneLocked(false)
                }}
              />
            ) : (
              <PhoneNumberField label={t('Phone number')} />
            )}
          </VStack>
        </VStack>
      </Content>
    </FormProvider>
  )
}

/**
 * The field holds no value of its own: the caller passes what to show and decides what "Edit"
 * does, be it another screen or an unlocked input.
 */
interface LockedFieldProps {
  label: string
  value: string
  /**
   * Falls back to the label, so an empty value still tells what belongs in the field.
   */
  placeholder?: string
  onEdit: () => void
}

/** Shows a value that changes only after a press on "Edit". */
function LockedField({ label, value, placeholder = label, onEdit }: LockedFieldProps) {
  // The label is also put into the button's accessible name, which tells apart the several "Edit"
  // buttons on one screen.
  const { t } = useTranslation()

  return (
    <TextInput
      disabled
      label={label}
      value={value}
      placeholder={placeholder}
      InputRightElement={
        <Box paddingRight={SPACES[16]}>
          <Pressable aria-label={t('Edit {{field}}', { field: label })} onPress={onEdit}>
            <Text variant="footnoteBold" color={COLORS.primary[500]}>
              {t('Edit')}
            </Text>
          </Pressable>
        </Box>
      }
    />
  )
}
