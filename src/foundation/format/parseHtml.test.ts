/*
 * Pins down how stored HTML becomes lines of text, markers, pictures and emphases, and how lines
 * that mix Arabic and Latin are directed. Most cases are broken or unusual markup, since
 * `parseHtml` must keep the words of a text even where its tags are wrong. The tables compare
 * flattened results, and the tests after them look at single spans.
 */
import { asDrawn, directionOf, withComparisonsKept } from '@/components/TypedText/directionOf';
import { parseHtml } from './parseHtml';

/**
 * Flattens each line to its marker and words, leaving out depth, emphases and links.
 */
const read = (html: string) =>
  parseHtml(html).map(
    ({ marker, spans }) => (marker ? `${marker} ` : '') + spans.map(({ text }) => text).join(''),
  );

// In "a<b and c>d" the name is a known tag, but " and c" is no attribute, so it stays text.
// Entities are decoded once: "&amp;lt;" ends as "&lt;". A reversed list of two items counts 2, 1,
// and `value=4` makes the letter d. Cells end in a space, which keeps neighbours apart.
test.each([
  ['<html>\n<p>Don\'t take "two"</p>\n<p>a\nday</p></html>', ['Don\'t take "two"', 'a day']],
  ['BP <90, if a<b and c>d <bid>', ['BP <90, if a<b and c>d <bid>']],
  ['<p>&lt;90 &amp;lt; &#1590;&#x63A;&#1591; &#9999999; &what;</p>', ['<90 &lt; ضغط &#9999999; &what;']],
  ['Diab&egrave;te, 50 &mu;g &constructor;', ['Diabète, 50 μg &constructor;']],
  ['one\n\ntwo', ['one', '', 'two']],
  ['<div>one<br><br/>two<br></div>', ['one', '', 'two']],
  ['<ol><li><p>a</p><ul><li>b</li></ul></li><li>c</ol>', ['1. a', '• b', '2. c']],
  ['<span style=color: red; x>10<sup>3</sup></span>', ['10^3']],
  ['a<script>alert(1)</script><img src=x onerror="alert(1)"><a href="javascript:x">b</a><!-- c -->', ['ab']],
  ['<html><br></html>', []],
  [
    '<ol type="a" start="2"><li>a<li value=4>b</ol><ol reversed><li>c<li>d</ol>',
    ['b. a', 'd. b', '2. c', '1. d'],
  ],
  ['<ol type=I><li>a<ol><li>b</ol><li style="list-style-type:decimal">c</ol>', ['I. a', '1. b', '2. c']],
  ['<figure class="table"><table><caption>a</caption><tr><td>b</td></tr></table></figure>', ['a', 'b ']],
  ['<p class=Mso><![if !supportLists]>1. <![endif]>5 mg<o:p></o:p></p><?xml:namespace x />', ['1. 5 mg']],
  ['<pre>Take <b>5</b>\n10 mg</pre>', ['Take 5', '10 mg']],
  ['<dl><dt>Dose 1</dt><dd>5 mg</dd></dl>', ['Dose 1', '5 mg']],
  ['10<span style="font-size:9pt;vertical-align:super">3</span>', ['10^3']],
  ['<li><input type="checkbox" checked> a</li><li><input type=checkbox>b</li>', ['• [x] a', '• [ ] b']],
])('%j is read as the lines %j', (html, lines) => expect(read(html)).toEqual(lines));

// Each picture has a line to itself, and "&amp;" in its address is decoded. Addresses with http or
// image data are kept too, while file, other data and empty ones leave no line.
test.each([
  ['<img src="https://a.test/b.png?c=1&amp;d=2" width="9"/>', ['https://a.test/b.png?c=1&d=2']],
  ['<p><img alt=x src=https://a.test/b.png></p>', ['https://a.test/b.png']],
  [
    '<img src="http://a.test/b.png"><img src="data:image/png;base64,iVBO">',
    ['http://a.test/b.png', 'data:image/png;base64,iVBO'],
  ],
  ['<img src="file:///b.png"><img src="data:,x"><img src="">', []],
])('%j has the pictures %j', (html, pictures) =>
  expect(parseHtml(html).map(({ picture }) => picture)).toEqual(pictures),
);

test('emphasis nests, and survives tags that close out of order', () => {
  // The first closing tag has no partner and is ignored. Closing the bold leaves the italic inside
  // it open, so "d" is italic alone.
  const [line] = parseHtml('</b>a<b>b<i>c</b>d</i>');
  expect(line?.spans.map(({ emphases }) => emphases)).toEqual([[], ['bold'], ['bold', 'italic'], ['italic']]);
});

test('a style can make words bold or struck, just as a tag can', () => {
  // The normal weight overrules the outer tag, but not the inner one, so only "c" is bold.
  const [line] = parseHtml(
    '<b style="font-weight:normal">a<span style="text-decoration: line-through">b<b>c</b></span>d</b>',
  );
  expect(line?.spans.map(({ emphases }) => emphases)).toEqual([[], ['struck'], ['bold', 'struck'], []]);
});

// The strike must end with its element, even where no tag closes it: `br` is never kept open, the
// next `p` or `li` closes the last, and a closing block drops the span left open in it.
test.each([
  '<p><s>a</s><br style="text-decoration:line-through">b</p>',
  '<p style="text-decoration:line-through">a<p>b',
  '<ul><li style="text-decoration:line-through">a<li>b</ul>',
  '<ul><li><p style="text-decoration:line-through">a</li><li>b</li></ul>',
  '<p><span style="text-decoration:line-through">a</p><p>b</p>',
])('in %j only the first line is struck', (html) =>
  expect(parseHtml(html).map(({ spans }) => spans[0]?.emphases)).toEqual([['struck'], []]),
);

// The second `tr` closes the first, and the open `th` goes with it. Otherwise "5 mg" would be
// bold.
test('a heading of a table may be left open, and what stands below it is no heading', () =>
  expect(parseHtml('<table><tr><th>Dose<tr><td>5 mg</table>').at(-1)?.spans[0]?.emphases).toEqual([]));

test('a comparison keeps its direction in an Arabic line', () => {
  // A comparison without letters has no direction of its own.
  expect(['<90 mmHg', '5 ملغ daily', '<90'].map(directionOf)).toEqual(['ltr', 'rtl', undefined]);
  const mixed = [
    '3. 5 mg إذا كان الضغط <90',
    '3. Warfarin 5 mg إذا كان الضغط <90',
    'Ask Dr أمل about 5 mg',
    'خذ Augmentin 625 mg twice daily',
  ];
  expect(mixed.map(directionOf)).toEqual(['ltr', 'rtl', 'ltr', 'rtl']);
  // The invisible marks around each comparison isolate it as left-to-right. The full stop after
  // "<90/60" stays outside, and "BP" goes in with its number.
  expect(withComparisonsKept('الضغط <90/60. أو BP >= 140')).toBe(
    'الضغط \u2066<90/60\u2069. أو \u2066BP >= 140\u2069',
  );
  // A line that is left-to-right already needs no marks. The arrow function passes on the line
  // alone, without the index that `map` adds.
  expect(['Stop at <90', 'Stop إذا <90', '<90'].map((line) => asDrawn(line))).toEqual([
    'Stop at <90',
    'Stop إذا \u2066<90\u2069',
    '\u2066<90\u2069',
  ]);
});
