/*
 * Tests the select through presses and what they report: several choices stored in a form, a
 * single choice held by the caller, and the loading state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { FormProvider, useForm, useWatch } from 'react-hook-form'
import { Text } from 'react-native'

import { Select } from './Select'
import { SelectField } from './SelectField'

/**
 * Key 0 is falsy, so the tests also cover a key that a plain truth check would miss.
 */
const items = [
  { key: 0, content: 'Yoga' },
  { key: 1, content: 'Boxing' },
  { key: 2, content: 'Full', isDisabled: true },
]

it('keeps the chosen keys in the order of the presses, and takes them out again', () => {
  function Form() {
    const form = useForm()
    return (
      <FormProvider {...form}>
        <SelectField name="tags" items={items} multiselect />
        <Text>{JSON.stringify(useWatch({ control: form.control, name: 'tags' }))}</Text>
      </FormProvider>
    )
  }
  render(<Form />)
  // Each step builds on the one before. Full is disabled and leaves [1,0] as it is; pressing
  // Boxing again takes out the 1 and leaves [0].
  const steps = [
    ['Boxing', '[1]'],
    ['Yoga', '[1,0]'],
    ['Full', '[1,0]'],
    ['Boxing', '[0]'],
    ['Yoga', '[]'],
  ] as const
  for (const [pressed, stored] of steps) {
    fireEvent.press(screen.getByText(pressed))
    expect(screen.getByText(stored)).toBeOnTheScreen()
  }
})

it('reports a single choice again instead of clearing it', () => {
  const handleChange = jest.fn()
  render(<Select items={items} value={1} onChange={handleChange} />)
  fireEvent.press(screen.getByRole('radio', { checked: true }))
  // Exactly one call, with the key itself and not a list.
  expect(handleChange.mock.calls).toEqual([[1]])
})

it('takes no press while it loads', () => {
  const handleChange = jest.fn()
  render(
    <Select items={items} onChange={handleChange} isLoading loadingSkeleton={() => <Text>Waiting</Text>} />,
  )
  // Placeholders hidden from screen readers are found only with this option. The query throws when
  // it finds none, so the loop cannot pass empty.
  for (const placeholder of screen.getAllByText('Waiting', { includeHiddenElements: true })) {
    fireEvent.press(placeholder)
  }
  expect(handleChange).not.toHaveBeenCalled()
})
