import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { FormProvider, useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { Screens } from '@/navigation/screens'
import { getDeviceLocale } from '@/platform/locale/locale'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { phoneRegex } from '@ui/form/patterns'
import { TextInputField } from '@ui/form/TextInputField'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { Content } from '@ui/layout/Content'
import { VStack } from '@ui/primitives/Stack'
import { PhoneInputField } from '@ui/selects/PhoneInputField'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { LockedField } from './LockedField'
import { useProfilePhoto } from './useProfilePhoto'
import { type ProfileForm, useSaveProfile } from './useSaveProfile'

const PHONE_EXAMPLE = '(111)-111-1111'

/** The member's picture, names, address and number. */
export function EditProfile() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { user } = useAuth()
  const { editPhoto, isUploading } = useProfilePhoto()
  const [isPhoneLocked, setIsPhoneLocked] = useState(true)

  const { firstName, lastName, phoneNumber } = user
  const form = useForm<ProfileForm>({
    defaultValues: { firstName, lastName, email: user.email, phoneNumber: phoneNumber ?? '' },
  })
  const typed = useWatch({ control: form.control })
  const hasChanged =
    typed.firstName !== firstName || typed.lastName !== lastName || typed.phoneNumber !== (phoneNumber ?? '')

  const { save, isSaving } = useSaveProfile(form)
  const handleSave = form.handleSubmit(async profile => {
    // The member may have left in the meantime.
    if ((await save(profile)) && navigation.isFocused()) navigation.goBack()
  })

  return (
    <FormProvider {...form}>
      <Content
        backgroundColor={COLORS.gray[100]}
        safeAreaBottom={false}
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
            <TextInputField name="firstName" label={t('First name')} placeholder={t('First name')} />
            <TextInputField name="lastName" label={t('Last name')} placeholder={t('Last name')} />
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
                placeholder={PHONE_EXAMPLE}
                onEdit={() => {
                  form.setValue('phoneNumber', '')
                  setIsPhoneLocked(false)
                }}
              />
            ) : (
              <PhoneInputField
                name="phoneNumber"
                label={t('Phone number')}
                phoneInputProps={{
                  autoFocus: true,
                  defaultCode: getDeviceLocale().countryCode,
                  placeholder: PHONE_EXAMPLE,
                }}
                rules={{ pattern: { value: phoneRegex, message: t('Please enter a valid phone number') } }}
              />
            )}
          </VStack>
        </VStack>
      </Content>
    </FormProvider>
  )
}
