/*
 * Tests form-bound fields inside a real react-hook-form form, judging them by what a submit
 * yields, which message shows or how often a handler runs. The submit function that renderForm
 * returns resolves to the values of a valid form, and to undefined when a rule refuses them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import type { FieldValues, UseFormReturn } from 'react-hook-form'

import { EmailInputField } from './EmailInputField'
import { NumberInputField } from './NumberInputField'
import { TextAreaField } from './TextAreaField'

const renderForm = (fields: ReactNode) => {
  let form: UseFormReturn<FieldValues> | undefined
  function Form() {
    // Assigned on each render, so the submit function below works with the form of the latest one.
    form = useForm()
    return <FormProvider {...form}>{fields}</FormProvider>
  }
  render(<Form />)

  return async () => {
    let values: FieldValues | undefined
    // Only a callback for valid values is passed, so a refused form leaves `values` undefined.
    // Awaiting act lets validation and its state updates finish before a test looks for the
    // message.
    await act(async () => form?.handleSubmit(valid => (values = valid))())
    return values
  }
}

it.each([
  ['', 'This field is required'],
  ['ada', 'Please enter a valid email address'],
  ['ada@host', 'Please enter a valid email address'],
  ['ada@two words.example', 'Please enter a valid email address'],
])('the e-mail field refuses "%s"', async (typed, message) => {
  const submit = renderForm(<EmailInputField name="email" />)
  fireEvent.changeText(screen.getByLabelText('Email'), typed)

  expect(await submit()).toBeUndefined()
  expect(screen.getByText(message)).toBeOnTheScreen()
})

it('stores an e-mail address without the spaces around it', async () => {
  const submit = renderForm(<EmailInputField name="email" />)
  fireEvent.changeText(screen.getByLabelText('Email'), ' ada.l+1@mail.host.example ')
  expect(await submit()).toEqual({ email: 'ada.l+1@mail.host.example' })
})

it('accepts an empty address where none is required', async () => {
  const submit = renderForm(<EmailInputField name="email" required={false} defaultValue="" />)
  expect(await submit()).toEqual({ email: '' })
})

// "007" fits only the pattern with leading zeros, an empty text meets `required` because patterns
// skip it, and "99" fits the pattern but fails `validate`.
it.each([
  ['7', false, undefined],
  ['12.5', false, undefined],
  ['012,5', true, undefined],
  ['007', false, 'Not a number'],
  ['007', true, undefined],
  ['7a', true, 'Not a number'],
  ['', false, 'Missing'],
  ['99', false, 'Too many'],
])(
  'the rules of a caller join the number pattern: "%s" (leading zeros: %s)',
  async (typed, allowLeadingZeros, message) => {
    const submit = renderForm(
      <NumberInputField
        name="count"
        label="Count"
        invalidInputErrorMessage="Not a number"
        allowLeadingZeros={allowLeadingZeros}
        rules={{
          required: { value: true, message: 'Missing' },
          // Number('012,5') is NaN and NaN > 50 is false, so the negated test lets a decimal comma
          // pass; `<= 50` would refuse it.
          validate: value => !(Number(value) > 50) || 'Too many',
        }}
      />,
    )
    fireEvent.changeText(screen.getByLabelText('Count'), typed)

    // The form stores the text as typed, not a number: "007" stays "007".
    expect(await submit()).toEqual(message ? undefined : { count: typed })
    if (message) expect(screen.getByText(message)).toBeOnTheScreen()
  },
)

it('reports the loss of focus of a text area once', () => {
  const handleBlur = jest.fn()
  renderForm(<TextAreaField name="note" label="Note" onBlur={handleBlur} />)
  const area = screen.getByLabelText('Note')
  fireEvent(area, 'focus')
  // React Native reports the end of editing through both endEditing and blur, yet the handler may
  // run only once.
  fireEvent(area, 'endEditing')
  fireEvent(area, 'blur')
  expect(handleBlur).toHaveBeenCalledTimes(1)
})
