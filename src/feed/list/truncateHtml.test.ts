/*
 * Pins down how markup is cut to plain text, with a limit of 5 throughout.
 */
import { truncateHtml } from './truncateHtml'

// Each row holds a title, the markup and the expected text; six letters become five and three
// dots.
it.each([
  ['stays whole at the limit', '<p>12345</p>', '12345'],
  ['is cut one letter later', '<p>123<b>456</b></p>', '12345...'],
  ['counts letters, not their markup', 'a &amp; b', 'a & b'],
  ['shows nothing of scripts, styles and comments', '<style>p{}</style>a<script>b()</script><!-- c -->', 'a'],
  ['may be missing', null, ''],
])('a text %s', (_, html, text) => {
  expect(truncateHtml(html, 5)).toBe(text)
})
