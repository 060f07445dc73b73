/*
 * Renders the card with a few fixed props and checks what appears: the usage figure, zero
 * included, and whether the button and the holders show for the props given.
 */
import { render, screen } from '@testing-library/react-native'

import { MembershipCard, type MembershipCardProps } from './MembershipCard'

const renderCard = (props: Partial<MembershipCardProps>) =>
  render(<MembershipCard id={1} title="10 classes" usagesDescription="credits" {...props} />)

it.each([
  ['no credits left', 0, '0'],
  ['some credits left', '3 / 10', '3 / 10'],
])('shows %s', (_, usages, figure) => {
  renderCard({ usages })
  expect(screen.getByText(figure)).toBeTruthy()
})

// A button text without an action must show no button. Two holders are expected to leave a "+ 1"
// on the screen, which serves as the sign that holders are drawn.
it.each<[string, Partial<MembershipCardProps>, boolean, boolean]>([
  ['neither action nor holders', { buttonText: 'Buy' }, false, false],
  ['an action', { buttonText: 'Buy', buttonOnPress: () => {} }, true, false],
  ['holders', { members: [{ name: 'Anna' }, { name: 'Ben' }] }, false, true],
])('with %s', (_, props, hasButton, hasHolders) => {
  renderCard(props)
  expect(screen.queryByText('Buy') !== null).toBe(hasButton)
  expect(screen.queryByText('+ 1') !== null).toBe(hasHolders)
})
