/*
 * Renders Text with different props and checks the style that comes out.
 */
import { render, screen } from '@testing-library/react-native'

import { Text, type TextProps } from './Text'

// Letter spacing is a share of the font size: 17 × -0.02 = -0.34, and 12 × 0.08 = 0.96. An unknown
// variant adds nothing to the base style.
it.each<[string, TextProps, object]>([
  [
    'no variant',
    {},
    { fontFamily: 'Inter', fontWeight: '400', fontSize: 17, lineHeight: 22, letterSpacing: -0.34 },
  ],
  ['an unknown variant', { variant: 'huge' as 'mega' }, { fontSize: 17, letterSpacing: -0.34 }],
  [
    'capitals',
    { variant: 'caption1Caps' },
    { fontSize: 12, letterSpacing: 0.96, textTransform: 'uppercase' },
  ],
  [
    'bold',
    { variant: 'title1', bold: true },
    { fontFamily: 'Epilogue-Medium', fontWeight: 'bold', fontSize: 28 },
  ],
  ['a style of its own', { color: 'blue', style: { color: 'red' } }, { color: 'red' }],
])('renders %s', (_, props, style) => {
  render(<Text {...props}>Hello</Text>)
  expect(screen.getByText('Hello')).toHaveStyle(style)
})
