/*
 * Lets a member add a guest, or edit or remove one who is already in the list. Saving runs in
 * steps: the fields' own rules, the check of the email, a lookup of the member id for that email
 * at this host, and then addTicket or updateDataForTicket before the screen goes back. The list
 * itself belongs to the caller: this form reads guests and changes them through the three actions
 * in its props.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { FormProvider, useForm } from 'react-hook-form'

import { useAuth } from '@/api/auth/AuthContext'
import { API_DATE_FORMAT, DATE_FORMAT } from '@/api/core/dateFormats'
import { getMemberIdForUserEmail } from '@/api/operations/hosts'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { useHost } from '@/host/context/useHost'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { DatePickerField } from '@ui/form/DatePickerField'
import { EmailInputField } from '@ui/form/EmailInputField'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import type { AdditionalTicket } from './additionalTicket'
import { type AgeRestriction, createValidateAgeRestrictionsOnDateOfBirthField } from './ageRestrictions'
import { findEmailFault, normalizeEmail } from './guestEmail'
import type { GuestActions } from './guestTickets'
import { PersonNameFields } from './PersonNameFields'

/**
 * The date of birth is a Date while it is in the form and a formatted text in the ticket.
 * getFormValues and handleSave convert between the two.
 */
type GuestFormValues = Pick<AdditionalTicket, 'firstName' | 'lastName' | 'email'> & { dateOfBirth?: Date }

interface GuestFormProps extends GuestActions {
  /** The guest's place in the list; null for a new one. */
  ticketNumber: number | null
  /**
   * In the order that ticketNumber counts in: it is used as an index, so the first guest is 0.
   */
  guests: readonly AdditionalTicket[]
  /**
   * True when left out. With false, the button that removes the guest isn't shown.
   */
  canAddAndRemove?: boolean
  /** With any, the date of birth is asked for. */
  ageRestrictions?: readonly AgeRestriction[]
  /** Of the button that removes the guest: "Remove spot", "Remove ticket". */
  removeText: string
  /** The form was opened by itself: there are no modal screens below it to go back to or to close. */
  noBackButton?: boolean
}

/** The screen on which the member says whom they bring along. */
export function GuestForm({
  ticketNumber,
  guests,
  canAddAndRemove = true,
  ageRestrictions = [],
  removeText,
  noBackButton,
  addTicket,
  updateDataForTicket,
  removeTicket,
}: GuestFormProps) {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  const { hostId } = useHost()
  const { email: memberEmail } = useAuth().user
  const { mutate: findMember, isLoading } = useSingleMutation(getMemberIdForUserEmail)

  // Compared with null and not tested for truth, because 0 is the first guest's place. As a
  // constant it also tells the compiler that ticketNumber is a number wherever isNew is false.
  const isNew = ticketNumber === null
  // The default values are taken on the first render; later changes to guests don't reach the open
  // form.
  const form = useForm<GuestFormValues>({
    defaultValues: getFormValues(isNew ? undefined : guests[ticketNumber]),
  })

  // Runs once the fields' rules have passed. A fault in the email is shown at its field and ends
  // the save before any request is made.
  const handleSave = ({ firstName, lastName, email, dateOfBirth }: GuestFormValues) => {
    const fault = findEmailFault({ email, memberEmail, guests, ticketNumber })
    if (fault) return form.setError('email', { message: t(fault) })

    // The same normalized email is looked up and stored, so the member id belongs to exactly the
    // address in the ticket.
    const userEmail = normalizeEmail(email)
    // The guest is stored when the lookup has succeeded, not before. If it fails, this handler
    // leaves the list and the screen as they are.
    findMember(
      { hostId, userEmail },
      {
        onSuccess: ({ memberId }) => {
          // Who has left meanwhile brings nobody.
          if (!navigation.isFocused()) return
          // Without a date of birth the key is left out altogether. An email for which no member
          // id comes back gives null, so such a guest can still be saved.
          const data: AdditionalTicket = {
            firstName,
            lastName,
            email: userEmail,
            ...(dateOfBirth && { dateOfBirth: dayjs(dateOfBirth).format(API_DATE_FORMAT) }),
            existingMemberId: memberId ?? null,
          }
          if (isNew) addTicket({ data })
          else updateDataForTicket({ ticketNumber, data })
          // Follows the change of the list. Leaving takes the focus from this screen, which is
          // what the check above looks at.
          navigation.goBack()
        },
      },
    )
  }

  // handleSubmit validates before it calls handleSave. The date of birth and its rules exist only
  // with age restrictions, so without them the date can't hold up a save.
  return (
    <ModalScreenLayout
      title={isNew ? t('Book another spot') : t('Edit spot')}
      navigation={navigation}
      noBackButton={noBackButton}
      onClose={noBackButton ? navigation.goBack : undefined}
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
      primaryButtonLabel={isNew ? t('Add') : t('Update')}
      primaryButtonLoading={isLoading}
      primaryButtonOnPressAction={() => void form.handleSubmit(handleSave)()}
    >
      <FormProvider {...form}>
        <VStack gap={SPACES[16]}>
          <PersonNameFields />
          <EmailInputField name="email" />
          {ageRestrictions.length > 0 && (
            <DatePickerField
              name="dateOfBirth"
              label={t('Date of birth')}
              title={t('Select a date')}
              placeholder={t('Select a date')}
              confirmText={t('Confirm')}
              cancelText={t('Cancel')}
              dateFormatter={date => dayjs(date).format(DATE_FORMAT)}
              rules={{
                required: { value: true, message: t('Date of birth is required') },
                validate: createValidateAgeRestrictionsOnDateOfBirthField({ ageRestrictions, t }),
              }}
            />
          )}
          {!isNew && canAddAndRemove && (
            <Button
              size={ButtonSize.LARGE}
              variant={ButtonVariant.SUBTLE}
              schema="danger"
              leadingIcon={PlavernIcon.DeleteOutline_20}
              onPress={() => {
                // The second of two quick presses would remove the next guest.
                if (!navigation.isFocused()) return
                removeTicket({ ticketNumber })
                // Has to follow the removal directly: the check above stops a second press because
                // this screen has lost the focus by then.
                navigation.goBack()
              }}
            >
              {removeText}
            </Button>
          )}
        </VStack>
      </FormProvider>
    </ModalScreenLayout>
  )
}

/**
 * A new guest starts with empty texts and not undefined, so the text fields have a value from the
 * first render. The date stays undefined until one is picked.
 */
const getFormValues = (guest?: AdditionalTicket): GuestFormValues => ({
  firstName: guest?.firstName ?? '',
  lastName: guest?.lastName ?? '',
  email: guest?.email ?? '',
  dateOfBirth: guest?.dateOfBirth ? dayjs(guest.dateOfBirth).toDate() : undefined,
})
