/*
 * Pins which values are converted: px texts, also inside a nested object, become numbers, while
 * percentages, colours and arrays stay as they are.
 */
import { createStyles } from './createStyles'

it('makes numbers of lengths and leaves every other text', () => {
  const { rule } = createStyles({
    rule: {
      padding: '16px',
      marginTop: '-0.5px',
      shadowOffset: { width: '1px', height: 2 },
      width: '50%',
      color: 'rgba(1, 2, 3, 0.5)',
      transform: [{ translateX: 4 }],
    },
  })

  expect(rule).toEqual({
    padding: 16,
    marginTop: -0.5,
    shadowOffset: { width: 1, height: 2 },
    width: '50%',
    color: 'rgba(1, 2, 3, 0.5)',
    transform: [{ translateX: 4 }],
  })
})
