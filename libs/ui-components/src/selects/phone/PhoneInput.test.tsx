/*
 * Checks the phone field from the outside, comparing the text it shows with the value its parent
 * stores. Waiting for "+1" means waiting until the numbering rules have loaded.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'

import { PhoneInput } from './PhoneInput'

function Form({ initial = '' }) {
  const [value, setValue] = useState(initial)
  return (
    <>
      <PhoneInput value={value} onChange={setValue} defaultCode="US" placeholder="Phone" />
      <Text testID="stored">{value}</Text>
    </>
  )
}

const typeNumber = (text: string) => fireEvent.changeText(screen.getByLabelText('Phone'), text)
const getStored = () => screen.getByTestId('stored').props.children
const getShown = () => screen.getByLabelText('Phone').props.value

// Has to stay first: loaded rules are kept in a module variable, so the later tests no longer
// start without them.
it('stores a number typed before the numbering rules have come with its calling code', async () => {
  render(<Form />)
  typeNumber('2133734253')
  await screen.findByText('+1')
  expect(getShown()).toBe('(213) 373-4253')
  expect(getStored()).toBe('+12133734253')
})

it.each([
  ['a number of the chosen country', '2133734253', '(213) 373-4253', '+12133734253'],
  ['the start of one', '213', '(213)', '+1213'],
  ['a pasted number of another country', '+44 7911 123456', '07911 123456', '+447911123456'],
  ['nothing', '', '', ''],
])('shows and stores %s', async (_, typed, shown, value) => {
  render(<Form />)
  await screen.findByText('+1')
  typeNumber(typed)
  expect([getShown(), getStored()]).toEqual([shown, value])
})

// "2133" shows as "(213) 3", and each further text is a deletion from it. Were "(213" formatted
// again, the bracket would come back and could never be deleted.
it('lets the member delete what the formatting added', async () => {
  render(<Form />)
  await screen.findByText('+1')
  typeNumber('2133')
  typeNumber('(213) ')
  typeNumber('(213)')
  typeNumber('(213')
  expect([getShown(), getStored()]).toEqual(['(213', '+1213'])
  typeNumber('(21')
  expect(getStored()).toBe('+121')
})

// The shown national text is entered again under the new country, so the digits stay and only +1
// becomes +225.
it('gives the number the calling code of a newly chosen country', async () => {
  render(<Form initial="+12133734253" />)
  fireEvent.press(await screen.findByRole('button', { name: 'United States +1' }))
  fireEvent.changeText(screen.getByLabelText('Search'), 'cote')
  fireEvent.press(screen.getByText('Côte d’Ivoire'))
  expect(getStored()).toBe('+2252133734253')
})
