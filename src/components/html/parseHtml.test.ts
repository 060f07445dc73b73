import { parseHtml, type HtmlBlock } from './parseHtml'

const describeBlock = (block: HtmlBlock): string => {
  switch (block.kind) {
    case 'text':
      return `${block.tag}(${block.runs.map(run => (run.href ? `[${run.text}](${run.href})` : run.text)).join('')})`
    case 'list':
      return `${block.isNumbered ? 'ol' : 'ul'}(${block.items.map(item => item.map(describeBlock)).join(' | ')})`
    case 'quote':
      return `quote(${block.blocks.map(describeBlock).join(' ')})`
  }
}

it.each([
  ['plain text stays as it is', 'Bring a towel & water', 'div(Bring a towel & water)'],
  ['entities are decoded', 'R&amp;B &lt;3&nbsp;caf&eacute;', 'div(R&B <3\u00a0café)'],
  [
    'white space of the markup counts as one blank',
    '<p>\n  One  <b> two</b>\t</p>  <p>three</p>',
    'p(One two ) p(three)',
  ],
  [
    'nothing shows of a script, a style or a comment',
    'a<script>alert(1)</script><style>p{}</style>b<!-- c -->',
    'div(ab)',
  ],
  [
    'the text of an unknown tag stays',
    '<section><font color="red">Hot</font> yoga</section>',
    'div(Hot yoga)',
  ],
  ['event handlers and pictures go', '<img src=x onerror="alert(1)"><p onclick="alert(1)">Hi</p>', 'p(Hi)'],
  [
    'web and mail links open',
    '<a href="https://a.test/x">a</a> <a href=" MAILTO:b@a.test">b</a>',
    'div([a](https://a.test/x) [b](MAILTO:b@a.test))',
  ],
  [
    'a script behind a link goes',
    '<a href="javascript:alert(1)">a</a><a href="java\nscript:alert(1)">b</a>',
    'div(ab)',
  ],
  [
    'so do files, data and relative addresses',
    '<a href="file:///etc">a</a><a href="data:text/html,x">b</a><a href="/x">c</a>',
    'div(abc)',
  ],
  [
    'lists stand in lists',
    '<ul><li>a<ol><li>b</li></ol></li><br /><li>c</li></ul>',
    'ul(div(a),ol(div(b)) | div(c))',
  ],
  ['a quote holds paragraphs', '<blockquote><p>a</p>b</blockquote>', 'quote(p(a) div(b))'],
  ['line breaks count, one at the end only ends the line', 'a<br />b<br /><br />c<br />', 'div(a\nb\n\nc)'],
  ['a blank paragraph of an editor stays blank', '<p>a</p><p><br></p><p>b</p>', 'p(a) p(\u00a0) p(b)'],
  ['a line feed between two paragraphs adds nothing', '<p>a</p><br /><p>b</p>', 'p(a) p(b)'],
  ['unclosed tags are closed', '<p>a <b>b<p>c', 'p(a b) p(c)'],
])('%s', (_, html, expected) => {
  expect(parseHtml(html).map(describeBlock).join(' ')).toBe(expected)
})

it('carries the marks of all tags around a text', () => {
  const [block] = parseHtml('<b>a <i>b</i></b><u><s>c</s></u>')
  expect(block).toMatchObject({
    runs: [
      { text: 'a ', isBold: true },
      { text: 'b', isBold: true, isItalic: true },
      { text: 'c', isUnderlined: true, isStruck: true },
    ],
  })
})
