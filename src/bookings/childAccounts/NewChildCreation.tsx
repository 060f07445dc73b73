/*
 * Collects a child's name, email and the host's own questions, and creates an account from them.
 * The questions are loaded first, with placeholders or a retry in the meantime, and the form
 * mounts only once they are there. On submit the answers are split from the fixed fields and
 * turned into the server's form, then `useAddChild` sends them and leads back.
 */
import { useNavigation } from '@react-navigation/native'
import { FormProvider, useForm, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import { createMemberChild } from '@/api/operations/children'
import { getHostCustomerFields } from '@/api/operations/hosts'
import { QUERY_HOST_CUSTOMER_FIELDS } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { CustomerField } from '@/api/records/hosts'
import { CustomerFormField } from '@/bookings/customerFields/CustomerFormField'
import {
  type CustomerFieldValues,
  extractCustomerFieldValues,
  getCustomerFieldDefaults,
} from '@/bookings/customerFields/customerFieldValues'
import { PersonNameFields } from '@/bookings/guests/PersonNameFields'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { EmailInputField } from '@ui/form/EmailInputField'
import { repeat } from '@ui/lists/repeat'
import { Box } from '@ui/primitives/Box'
import { ExpandingView } from '@ui/primitives/ExpandingView'
import { HStack, VStack } from '@ui/primitives/Stack'
import { SwitchField } from '@ui/selects/SwitchField'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { useAddChild } from './useAddChild'

/**
 * The host's answers lie beside the fixed fields in one flat object. They cannot collide, as each
 * answer's name starts with `customer-field-`. The component further down has the same name, which
 * works because types and values are named apart.
 */
type ChildForm = CustomerFieldValues & {
  firstName: string
  lastName: string
  /**
   * Decides whether `email` is sent or left out.
   */
  autoGenerateEmail: boolean
  email: string
}

const ROW_HEIGHT = '64px'
/**
 * Matches every string, the empty one too. It replaces the email pattern while the address is
 * generated, so a half-typed address such as `mila@` cannot block the submit.
 */
const ANY_TEXT = /.*/

/** Makes a new account for the member's child. */
export function NewChildCreation() {
  const navigation = useNavigation()
  // The form gets `data.fields` as a prop instead of loading them again.
  const { data, isError, refetch } = useChildCustomerFields()

  // Looked at before `isError`, so a failed refetch does not take away a form that is already
  // being filled in. Mounting the form only now matters as well: `useForm` reads its default
  // values on the first render, and they depend on the fields.
  if (data) return <ChildForm fields={data.fields} />
  return (
    <ModalScreenLayout
      navigation={navigation}
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
    >
      {isError ? (
        <LoadFailed onRetry={() => void refetch()} />
      ) : (
        <VStack gap={SPACES[16]}>{repeat(<Skeleton height={ROW_HEIGHT} />, 4)}</VStack>
      )}
    </ModalScreenLayout>
  )
}

/** What the current host wants to know about a child. */
const useChildCustomerFields = () => {
  const { hostId } = useHostContext()
  // Serves as part of the query key and as the request's argument, so each host has its own cached
  // answer. An option added here changes both together.
  const query = { hostId, isChildOnly: true, preserveDateOfBirth: true }
  return usePlavernQuery([QUERY_HOST_CUSTOMER_FIELDS, query], getHostCustomerFields(query), {
    staleTime: STALE_TIME_5MIN,
  })
}

function ChildForm({ fields }: { fields: CustomerField[] }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // Only the host's switches get a default: a Boolean field with id 5 starts as `customer-field-5:
  // false`. Its other fields stay undefined until they are answered.
  const form = useForm<ChildForm>({
    defaultValues: {
      firstName: '',
      lastName: '',
      autoGenerateEmail: false,
      email: '',
      ...getCustomerFieldDefaults(fields),
    },
  })
  // Watched so that the switch renders the form again: the email field folds away and its required
  // rule and pattern are lifted at the same moment.
  const isEmailGenerated = useWatch({ control: form.control, name: 'autoGenerateEmail' })
  // Success also leaves this screen, so the form needs no reset.
  const { mutate: createChild, isLoading } = useAddChild(createMemberChild, {
    successText: t('New child account created'),
  })

  // `answers` is what remains after the four fixed fields, so a new fixed field must be taken out
  // here too. An email typed before the switch was turned on is not sent: with true the request
  // has `autoGenerateEmail` alone, with false it has the email as well. Unanswered questions are
  // left out of `customerFields`.
  const handleCreate = ({ firstName, lastName, autoGenerateEmail, email, ...answers }: ChildForm) =>
    createChild({
      firstName,
      lastName,
      customerFields: extractCustomerFieldValues(fields, answers),
      ...(autoGenerateEmail ? { autoGenerateEmail } : { autoGenerateEmail, email }),
    })

  // The submit handler is built on each press and called at once; `handleCreate` runs only when
  // the names, the email and the host's required fields pass their rules.
  return (
    <ModalScreenLayout
      title={t('Create a new child account')}
      navigation={navigation}
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
      primaryButtonLabel={t('Create')}
      primaryButtonLoading={isLoading}
      primaryButtonOnPressAction={() => void form.handleSubmit(handleCreate)()}
    >
      <FormProvider {...form}>
        <VStack gap={SPACES[16]}>
          <PersonNameFields />
          <VStack>
            <HStack gap={SPACES[16]} alignItems="center" justifyContent="space-between">
              <VStack gap={SPACES[4]} flexShrink={1}>
                <Text>{t('Auto-generate child’s email')}</Text>
                <Text variant="footnote" color={COLORS.secondary[500]}>
                  {t(
                    'A new email address will be generated for the child account and it will be automatically forwarded to your email.',
                  )}
                </Text>
              </VStack>
              <SwitchField
                name="autoGenerateEmail"
                nativeInputProps={{ accessibilityLabel: t('Auto-generate child’s email') }}
              />
            </HStack>
            <ExpandingView visible={!isEmailGenerated}>
              <Box paddingTop={SPACES[16]}>
                <EmailInputField
                  name="email"
                  required={!isEmailGenerated}
                  emailPattern={isEmailGenerated ? ANY_TEXT : undefined}
                />
              </Box>
            </ExpandingView>
          </VStack>
          {fields.map(field => (
            <CustomerFormField key={field.id} field={field} />
          ))}
        </VStack>
      </FormProvider>
    </ModalScreenLayout>
  )
}
