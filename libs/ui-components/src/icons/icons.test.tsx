/*
 * Checks that the icon names agree with the list the font is described by, and that an icon
 * renders with the expected character, colour and size.
 */
import { render, screen } from '@testing-library/react-native'
import { readFileSync } from 'node:fs'

import { COLORS } from '@ui/theme/colors'

import { Icon, type IconProps } from './Icon'
import { PlavernIcon } from './PlavernIcon'
import { SupportIcon, TwitterIcon } from './semanticIcons'

it('names the glyphs in the order in which the font holds them', () => {
  // The path is relative, so it depends on the directory the tests run in.
  const lines = readFileSync('scripts/icon-font/icons.tsv', 'utf8').trim().split('\n')
  const glyphs = lines.filter(line => !line.startsWith('#')).map(line => line.split('\t')[0])

  // Comparing arrays checks the order too: two swapped names fail just as a missing one does.
  expect(Object.values(PlavernIcon)).toEqual(glyphs)
})

it.each<[IconProps, string, object]>([
  [{ name: '4-blocks_outline_20' }, '\uf101', { color: COLORS.primary[500], fontSize: 20, lineHeight: 20 }],
  [{ name: SupportIcon, colorSchema: 'gray' }, '\uf23c', { color: COLORS.gray[500] }],
  [
    { name: TwitterIcon, colorSchema: 'gray', color: 'red', size: 'xl' },
    '\uf277',
    { color: 'red', fontSize: 32 },
  ],
  [{ name: 'zoom-out_outline_20', colorSchema: 'white' }, '\uf27b', { color: '#000000' }],
])('renders %j', (props, character, style) => {
  render(<Icon {...props} />)
  // Icons without a label or press handler are hidden from accessibility, and the query would skip
  // them by default.
  expect(screen.getByText(character, { includeHiddenElements: true })).toHaveStyle(style)
})
