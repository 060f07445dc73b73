/*
 * Pins down which blocks `parseHtml` makes of HTML from hosts. The tables of cases flatten the
 * blocks into one string with `describeBlock`, so that a whole result can be compared at a glance.
 * The second table sends its text through `useHtml` first, as line feeds count only there. The
 * last two tests look at the runs themselves, because the flattened form leaves out marks such as
 * bold.
 */
import { parseHtml, type HtmlBlock } from './parseHtml'
import { useHtml } from './useHtml'

/**
 * Writes a block as its tag or kind with the content in brackets, and calls itself for nested
 * blocks. Items of a list are parted by " | ", but blocks within one item by a bare comma: the
 * inner array is turned into a string by the outer `join`. Hence `ul(div(a),ol(div(b)) | div(c))`.
 */
const describeBlock = (block: HtmlBlock): string => {
  switch (block.kind) {
    case 'text':
      return `${block.tag}(${block.runs.map(run => (run.href ? `[${run.text}](${run.href})` : run.text)).join('')})`
    case 'list':
      return `${block.isNumbered ? 'ol' : 'ul'}(${block.items.map(item => item.map(describeBlock)).join(' | ')})`
    case 'quote':
      return `quote(${block.blocks.map(describeBlock).join(' ')})`
    case 'picture':
      // An empty description and a missing width or link drop out, so a picture with none of them
      // shows just its address.
      return `picture(${[block.description, block.address, block.width, block.href].filter(Boolean).join(', ')})`
  }
}

// Some results rest on finer rules. A `<br>` alone in its `<p>` is the whole line and becomes a
// no-break space, but between two paragraphs it only ends the first and vanishes. In a table, only
// the first block of a cell joins the row, so "9:00" stands beside "Mon" and "18:00" below. An
// empty cell adds no gap, which leaves "Tue" at the start of its line.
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
  [
    'a sign that begins no tag is text',
    'Under <EUR 50, <your name> and <a certain age <b>pay</b> <https://a.test> now</font><o:p> </o:p> x<b',
    'div(Under <EUR 50, <your name> and <a certain age pay <https://a.test> now x<b)',
  ],
  [
    'neither are addresses, times and lone signs',
    'a < b <3 <info@a.test> <https://a.test/> <tel:012> <9:00> <!!! <p style="x>',
    'div(a < b <3 <info@a.test> <https://a.test/> <tel:012> <9:00> <!!! <p style="x>)',
  ],
  [
    'blanks to fill in stay, whatever their names',
    'Dear <title> <name>, <address>, <DD/MM/YYYY>: <b>sign</b> <code>x</code>',
    'div(Dear <title> <name>, <address>, <DD/MM/YYYY>: sign x)',
  ],
  [
    'a value in quotes may hold the sign that ends a tag',
    '<a title="a > b" href="https://a.test">c</a>',
    'div([c](https://a.test))',
  ],
  [
    'embedded videos and drawings are no text',
    `a<svg viewBox="0 0 1 1"><g><path d="M0 0"/></g><text x="1">b</text></svg><video controls>c</video>
      <oembed url="https://a.test"></oembed><iframe src="https://a.test" /> d`,
    'div(a d)',
  ],
  ['event handlers go', '<img src=x onerror="alert(1)"><p onclick="alert(1)">Hi</p>', 'p(Hi)'],
  [
    'a picture from the web stands between the lines',
    '<p>See <img src="https://a.test/x.png" alt="the poster"> below</p>',
    'p(See ) picture(the poster, https://a.test/x.png) p(below)',
  ],
  [
    'no other one, and none that only counts readers',
    'a<img src="data:image/png;base64,x"><img src="x.png"><img src="https://a.test/x" width="1" height="1">b',
    'div(ab)',
  ],
  [
    'it keeps the width that the host has chosen, and its link',
    `<a href="https://a.test"><img src="https://a.test/x" width="90px"></a><a href="javascript:alert(1)"
      ><img src="https://a.test/y" width="50%"></a>`,
    'picture(https://a.test/x, 90, https://a.test) picture(https://a.test/y)',
  ],
  [
    'a row of a table is a line with its cells apart',
    `<table><thead><tr><th>Day</th><th>Time</th></tr></thead>
      <tbody><tr><td>Mon</td> <td><p>9:00</p><p>18:00</p></td></tr><tr><td></td><td>Tue</td></tr></tbody></table>`,
    'div(Day\u2003Time) div(Mon\u20039:00) p(18:00) div(Tue)',
  ],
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

// These texts pass `keepTextSigns` twice: in `useHtml`, which makes line feeds outside tags `<br
// />`, and again in `parseMarkup`. The second pass must leave the first one's `&lt;` and `<br />`
// as they are. In the first case the break after `</p>` begins a new line and is dropped, so "c"
// has no blank line above it. In the second, the breaks among the settings leave a blank block,
// which `parseHtml` cuts off before the first words.
it.each([
  [
    'break lines, but not within a tag',
    '<p class="MsoNormal" style="margin: 0cm;\n color: red"><span\r\nlang=DE>a\nb</span\n></p>\nc <your\rname>',
    'p(a\nb) div(c <your\nname>)',
  ],
  [
    'stand anywhere in what a word processor adds',
    `<html>
      <head><title>a</title>
      </head><?xml:namespace prefix = o
      ns = "urn:x" /><!--[if gte mso 9]><xml>
      <w:View>Normal</w:View></xml><![endif]--><style>
      p { }</style><xml><w:View>Normal</w:View>
      </xml><p class=MsoList><![if !supportLists]><span style='font:7pt
      "Times"'>1.</span><![endif]> a<o:p></o:p></p>`,
    'p(1. a)',
  ],
])('line feeds that hosts type %s', (_, text, expected) => {
  expect(parseHtml(useHtml(text)).map(describeBlock).join(' ')).toBe(expected)
})

it('reads on where tags are nested without end', () => {
  // Opens 40,000 tags and closes none. `ShallowTree` keeps only the first 50 levels, so the
  // recursive reading can't exhaust the stack, and "Hi" is still bold from the `<b>` tags that
  // were kept.
  const [block] = parseHtml(`${'<div><b>'.repeat(20_000)}Hi`)
  expect(block).toMatchObject({ runs: [{ text: 'Hi', isBold: true }] })
})

it('carries the marks of all tags around a text', () => {
  const [block] = parseHtml(
    `<b>a <i>b</i></b><u><s>c</s></u>
    <b style="font-weight:normal;" id="docs-internal-guid-1">d<span style="font-weight:700">e</span></b>`,
  )
  // The weight in a style is applied after the mark of the tag, so "d" isn't bold despite its
  // `<b>`, and 700 makes "e" bold again. The lone blank is the line feed and indentation between
  // the two parts, outside any tag. `toMatchObject` wants exactly these six runs, but lets them
  // carry further properties.
  expect(block).toMatchObject({
    runs: [
      { text: 'a ', isBold: true },
      { text: 'b', isBold: true, isItalic: true },
      { text: 'c', isUnderlined: true, isStruck: true },
      { text: ' ' },
      { text: 'd', isBold: false },
      { text: 'e', isBold: true },
    ],
  })
})
