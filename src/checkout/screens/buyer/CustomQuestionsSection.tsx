/*
 * Asks the host's custom questions in a form of its own and copies the answers into the cart as
 * they change. The cart's answers seed the form when it mounts; after that the form leads and the
 * cart follows through a subscription. Each question becomes a text field or a select, and both
 * register with the surrounding form under the question's id.
 */
import { useEffect, useEffectEvent } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'

import type { CustomQuestion } from '@/api/records/customQuestion'
import { useCheckout } from '@/checkout/core/useCheckout'
import { TextInputField } from '@ui/form/TextInputField'
import { VStack } from '@ui/primitives/Stack'
import { SelectField } from '@ui/selects/SelectField'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { useMessagesAfterRefusal } from '../page/refusedPress'

/** The host's questions about this booking. */
export function CustomQuestionsSection() {
  const questions = useCheckout(({ derivedData }) => derivedData.customQuestions) ?? []
  const answers = useCheckout(({ cart }) => cart.customQuestionAnswers)
  const setAnswers = useCheckout(checkout => checkout.setCustomQuestionsAnswers)
  // Default values are read on the first render, so later cart changes don't flow back into the
  // fields. Focus stays put when validation fails.
  const form = useForm<Record<string, string>>({ defaultValues: answers, shouldFocusError: false })
  useMessagesAfterRefusal(form)

  // The effect event sees the current setAnswers without being a dependency, so the subscription
  // below isn't renewed on each render.
  const report = useEffectEvent(() => setAnswers(form.getValues()))
  // The function that subscribe returns serves as the effect's cleanup and ends the subscription
  // on unmount.
  useEffect(() => form.subscribe({ formState: { values: true }, callback: () => report() }), [form])

  return (
    <FormProvider {...form}>
      <VStack gap={SPACES[16]}>
        {questions.map(question => (
          <Question key={question.id} question={question} />
        ))}
      </VStack>
    </FormProvider>
  )
}

/**
 * A question of another type but with no options also counts as free text, since a select would
 * have nothing to offer.
 */
const isFreeText = ({ type, options }: CustomQuestion) => !type || type === 'field' || !options?.length

/** The server keeps an option with its place, which tells apart two of the same text. */
const toOptionKey = (option: string, index: number) => `${index}+${option}`

function Question({ question }: { question: CustomQuestion }) {
  const { t } = useTranslation()
  const name = String(question.id)
  const label = question.question ?? question.name
  const message = t('This field is required')
  // A lone space would satisfy required, which is why the text field adds a pattern asking for at
  // least one visible character.
  const required = { value: true, message }

  if (isFreeText(question)) {
    return (
      <TextInputField
        isRequired
        name={name}
        label={label}
        placeholder={t('Your answer')}
        rules={{ required, pattern: { value: /\S/, message } }}
      />
    )
  }
  return (
    <SelectField
      name={name}
      useFormLabel
      label={label}
      rules={{ required }}
      items={(question.options ?? []).map((option, index) => ({
        key: toOptionKey(option, index),
        content: color => <Text color={color}>{option}</Text>,
      }))}
    />
  )
}
