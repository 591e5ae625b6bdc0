/*
 * Follows a doctor's text through the trips it makes between stored HTML, an editor and a plain
 * field, and compares exact strings at the end of each. Most cases first bring some HTML into its
 * stored form or its plain text, change a word, and store the result again. The cases for
 * keepingUntouched go one step further and join that result with the HTML as it was before.
 * Wherever a picture has no https address, editableHtml and storedHtmlOfEdit work together through
 * a map that lives as long as their module. The plain field's picture signs contain a translated
 * word, so the cases that type "[Picture 1]" need the English texts.
 */
import { CLINICAL_SENTENCES } from '@/testing/clinicalSentences';
import { keepingUntouched } from './keepingUntouched';
import {
  editableHtml,
  pastedHtml,
  plainTextOf,
  storedHtml,
  storedHtmlOfChange,
  storedHtmlOfEdit,
} from './recordHtml';

// The last case joins all sentences with blank lines, so it also covers a text of many lines,
// where each empty line is stored as a line break of its own.
test.each([...CLINICAL_SENTENCES, CLINICAL_SENTENCES.join('\n\n')])(
  'the text %j reads the same once it is stored, and is stored the same after an editor has held it',
  (typed) => {
    const stored = storedHtmlOfChange('', typed);
    // Once the paragraph and line break tags are taken out, a sign that is left over must have
    // come from the sentence and should have become an entity. The ampersand is not looked for,
    // since the entities themselves begin with it.
    expect(stored.replace(/<\/?p>|<br>/g, '')).not.toMatch(/[<>"']/);
    expect(plainTextOf(stored)).toBe(typed);
    // editableHtml leaves quotation marks as they are, while the stored form has entities for
    // them, so this holds only if storing puts them back.
    expect(storedHtml(`<html>${editableHtml(stored)}</html>`)).toBe(stored);
  },
);

// Each row holds a text and its stored form. In the row with two numbered lists, joining them
// would turn "1. c" into "3. c", so all its items become paragraphs with their numbers as words.
// In the row with a picture inside an item, the picture and "b" stay in that item, so that "c" is
// still number 2.
test.each([
  ['<html><br></html>', ''],
  ['<html>\n<p></p>\n</html>', ''],
  [
    '<html>\n<p>&#1590;&#1594;&#1591; </p>\n<br>\n<p><i><b>a</b></i><b><i>b</i></b></p>\n</html>',
    '<p>ضغط</p><br><p><i><b>ab</b></i></p>',
  ],
  [
    '<ol><li>a</li><li>b</li></ol><ol><li>c</li></ol><ul><li>d</li></ul>e',
    '<p>1. a</p><p>2. b</p><p>1. c</p><p>• d</p><p>e</p>',
  ],
  [
    '<ol><li>a<img src="https://a.test/1">b</li><li>c</li></ol>',
    '<ol><li>a<img src="https://a.test/1" width="240" height="160"/>b</li><li>c</li></ol>',
  ],
  [
    '<ul data-type="checkbox"><li checked>allergic</li><li>pregnant</li></ul>',
    '<ul><li>[x] allergic</li><li>[ ] pregnant</li></ul>',
  ],
  ['if a<b then stop\nBP <90', '<p>if a&lt;b then stop</p><p>BP &lt;90</p>'],
  ['<p onclick="x()">a<script>x()</script><img src="file:///a"></p>', '<p>a</p>'],
  [
    `<img src='https://a.test/"onerror="x'>`,
    '<p><img src="https://a.test/&quot;onerror=&quot;x" width="240" height="160"/></p>',
  ],
])('the text %j is stored as %j', (html, stored) => {
  // Storing a stored text again must change nothing, because the save compares two texts by their
  // stored forms.
  expect([storedHtml(html), storedHtml(stored)]).toEqual([stored, stored]);
});

/**
 * Texts that other programs have stored, and the parts of each that must still be
 * there after a word was added to it.
 */
test.each<[string, string[]]>([
  ['Cough  fever', ['Cough\u00a0 fever']],
  ['\tCough\tfever\r  T 38', ['<p>Cough fever</p>', 'T 38']],
  ['<p>&#32;Cough&#32;&#9;fever&#10;today</p>', ['Cough fever today']],
  ['Diab&egrave;te, 50 &mu;g, 5&#150;10 ml', ['Diabète, 50 μg, 5–10 ml']],
  [
    '<p>Rash</p><img src="http://a.test/1?a=b&amp;c"><p>Rest</p>',
    ['src="http://a.test/1?a=b&amp;c"', 'Rest'],
  ],
  ['<p>Rash<img src="data:image/png;base64,iVBO"></p>', ['Rash', 'src="data:image/png;base64,iVBO"']],
  [
    '<b>See</b> <a href="https://a.test/?a=b&amp;c">this page</a>',
    ['<a href="https://a.test/?a=b&amp;c">this page</a>'],
  ],
  ['<p>Call <a href="tel:1">us</a>, <a href="javascript:x()">now</a></p>', ['<a href="tel:1">us</a>, now']],
])(
  'the text %j keeps %j when it is changed in an editor, and when it is changed in a plain field',
  (html, kept) => {
    const stored = storedHtml(html);
    expect(storedHtml(stored)).toBe(stored);
    const edited = storedHtmlOfEdit(`<html>${editableHtml(stored)}<p>Soon</p></html>`);
    // The word lands on the last line, so that line is built anew from what was typed, while the
    // lines above it are taken over whole. In the row with one line, the phone link survives only
    // because its word "us" is found again.
    const changed = storedHtmlOfChange(stored, `${plainTextOf(stored)} soon`);
    for (const part of kept) {
      expect(edited).toContain(part);
      expect(changed).toContain(part);
    }
    // Beyond the listed parts, nothing at all may differ except the added paragraph. This includes
    // pictures whose address was replaced while the editor held them.
    expect(edited).toBe(`${stored}<p>Soon</p>`);
  },
);

// In the first row the table and the red paragraph keep markup that the stored form would drop. In
// the second, the bold tag reaches across blocks, so "a" and "b" are sent in their stored form
// although nobody changed them.
test.each([
  [
    '<html><p style="color:red">No  penicillin</p>\n<table><tr><td>5 mg<td>daily</table><p>Rest</p></html>',
    ['Rest', 'Rest well'],
    '<html><p style="color:red">No  penicillin</p>\n<table><tr><td>5 mg<td>daily</table><p>Rest well</p>',
  ],
  ['<b>a<p>b</p></b><p>c</p>', ['c', 'd'], '<p><b>a</b></p><p><b>b</b></p><p>d</p>'],
  ['Cough  fever', ['fever', 'fever\nRest'], '<p>Cough\u00a0 fever</p><p>Rest</p>'],
  ['<p><b>a</p><p>b</p>', ['b', ''], '<p><b>a</p>'],
] as const)(
  'when %j is changed by %j, the untouched blocks are sent as they were stored',
  (html, [from, to], sent) => {
    // The change is made on the stored form, but keepingUntouched gets the raw HTML, just as a
    // save passes it what the server holds.
    const changed = storedHtmlOfChange(storedHtml(html), plainTextOf(html).replace(from, to));
    expect(keepingUntouched(html, changed)).toBe(sent);
  },
);

// Two rows write a letter as a character reference, which a browser decodes: "java&#115;cript" is
// read as "javascript". A search of the raw text alone would miss it.
test.each([
  '<p onclick="x()">a</p>',
  '<p>a<img/src="https://a.test/1"onerror=x()></p>',
  '<p><a title=">" href="java&#115;cript:x()">a</a></p>',
  '<p><a href="data:text/html,x">a</a></p>',
  '<p style="background:u&#114;l(https://a.test/1)">a</p>',
])('the text %j could run or load something, so only its words are sent', (html) => {
  // The first paragraph is untouched, so without its risky markup it could have been sent as it
  // was.
  const changed = `${storedHtml(html)}<p>Rest</p>`;
  expect(keepingUntouched(html, changed)).toBe(changed);
});

test("a picture that the editor cannot hold keeps its address when it is copied into another patient's text", () => {
  // Each address goes through its own call, as if two patients' texts were open. Each gets its own
  // placeholder, and storing must find the pasted one too.
  const [one, other] = ['http://a.test/1', 'http://a.test/2'].map((address) =>
    editableHtml(`<img src="${address}">`),
  );
  expect(storedHtmlOfEdit(`${other}${pastedHtml(one!, '')}`)).toMatch(/a.test\/2.*a.test\/1/);
});

test("an iPhone's editor gets no entity that it would show as code, such as &quot;", () => {
  expect(editableHtml('<p>&quot;&#1590;&#39; &le; &lt;</p>')).toBe('<p>"ض\' ≤ &lt;</p>');
});

test('a change in a plain field leaves the formatting of the other lines alone', () => {
  const picture = '<p><img src="https://a.test/1" width="240" height="160"/></p>';
  const html = `<p><b>Flu</b></p><ul><li>BP &lt;90</li><li><i>rest</i></li></ul>${picture}`;
  const typed = plainTextOf(html);
  expect(storedHtmlOfChange(html, typed)).toBe(html);
  // The plain line "• BP <90" becomes "• BP <95". It still begins with the bullet of the line it
  // replaces, so it stays a list item.
  expect(storedHtmlOfChange(html, typed.replace('<90', '<95'))).toBe(
    `<p><b>Flu</b></p><ul><li>BP &lt;95</li><li><i>rest</i></li></ul>${picture}`,
  );
  expect(storedHtmlOfChange(html, `${typed}\nSee me <b>soon</b>`)).toBe(
    `${html}<p>See me &lt;b&gt;soon&lt;/b&gt;</p>`,
  );
});

const RASH = '<p><img src="https://a.test/rash" width="240" height="160"/></p>';
const BITE = '<p><img src="https://a.test/bite" width="240" height="160"/></p>';
// In the third row the field shows "1. ~~5 mg~~". Typing 7 gives "1. ~~7 mg~~", which is still
// struck out but has lost its bold, since the field has no sign for that. In the row with two
// pictures, "[Picture 2]" remains and still means the second one, because signs are looked up by
// their old numbers.
test.each([
  [
    'between two changed lines',
    '<p>Aspirin 100 mg</p><p><s>Warfarin 5 mg</s></p><p><b>Rest</b></p><p>Bisoprolol 2.5 mg</p>',
    { '100': '75', '2.5': '5' },
    '<p>Aspirin 75 mg</p><p><s>Warfarin 5 mg</s></p><p><b>Rest</b></p><p>Bisoprolol 5 mg</p>',
  ],
  [
    'beside the changed word',
    '<p>Warfarin <s>5 mg</s> 2.5 mg daily</p>',
    { daily: 'every day' },
    '<p>Warfarin <s>5 mg</s> 2.5 mg every day</p>',
  ],
  [
    'when the struck words themselves change',
    '<ol><li><s><b>5</b> mg</s></li><li>Rest</li></ol>',
    { '5': '7' },
    '<ol><li><s>7 mg</s></li><li>Rest</li></ol>',
  ],
  [
    'when a picture is between two changed lines',
    `<p>arm</p>${RASH}<p>daily</p>`,
    { arm: 'leg', daily: 'once' },
    `<p>leg</p>${RASH}<p>once</p>`,
  ],
  [
    'when the first of two pictures is deleted',
    `${RASH}${BITE}<p>daily</p>`,
    { '[Picture 1]\n': '' },
    `${BITE}<p>daily</p>`,
  ],
  ['when words are added behind a picture', RASH, { ']': '] on the arm' }, `${RASH}<p>on the arm</p>`],
])('in a plain field, struck words and pictures stay what they are %s', (_, html, changes, stored) => {
  // The changes are applied one after the other, and each replaces only the first place where its
  // words occur.
  const typed = Object.entries(changes).reduce((text, change) => text.replace(...change), plainTextOf(html));
  expect(storedHtmlOfChange(html, typed)).toBe(stored);
});

// Where the clipboard has no HTML, the plain text is escaped first, so a typed "&amp;" is shown as
// just that. A list that starts at 3 becomes words, as an editor would count it from 1.
test.each([
  ['', 'T 38 * 2 * 3\n<b>5</b> &amp; <90', '<p>T 38 * 2 * 3</p><p>&lt;b&gt;5&lt;/b&gt; &amp;amp; &lt;90</p>'],
  ['<meta charset="utf-8"><span>5 mg</span>', ' 5 mg', '<p> 5 mg</p>'],
  ['<ol start="3"><li>Take 5 mg</li></ol>', '', '<p>3. Take 5 mg</p>'],
  ['<ol><li>a</li></ol><ol><li>b</li></ol>', '', '<p>1. a</p><p>1. b</p>'],
])('from a clipboard with the HTML %j and the plain text %j, the editor takes %j', (html, plain, pasted) =>
  expect(pastedHtml(html, plain)).toBe(pasted),
);

/**
 * The third item refers to the second by its number, so counting the items anew would change what
 * the patient is told to do.
 */
const ORDERS = '<ol><li>Stop <b>aspirin</b></li><li>Take 5 mg warfarin</li><li>If 2 fails, call</li></ol>';
// When item 2 is deleted, "1." and "3." remain. A list would show the latter as "2.", so both
// lines are stored as paragraphs with their numbers written out.
test.each([
  ['a word is added', ORDERS, 'aspirin', 'aspirin now'],
  ['an item is deleted', ORDERS, '2. Take 5 mg warfarin\n', ''],
  ['a line is added between two items', ORDERS, 'aspirin\n', 'aspirin\nNo alcohol\n'],
  ['a number changes', ORDERS, '3. If', '4. If'],
  ['an item has two lines', '<ol><li>Stop<br>aspirin</li><li>Take 5 mg</li></ol>', '5', '2.5'],
  [
    'lists contain lists',
    '<ol><li>Stop<ul><li>aspirin</li></ul></li><li>Take<ol><li>5 mg</li></ol></li></ol>',
    '5',
    '2.5',
  ],
  ['the list starts at 3', '<ol start="3"><li>Take 5 mg</li><li>Rest</li></ol>', '5', '2.5'],
])(
  'when %s in a plain field, it still shows exactly what was typed, numbers included',
  (_, html, from, to) => {
    const read = plainTextOf(html);
    const changed = read.replace(from, to);
    // Makes sure that the words to replace were found. Otherwise the last check would pass without
    // any change.
    expect(changed).not.toBe(read);
    expect(plainTextOf(storedHtml(html))).toBe(read);
    expect(plainTextOf(storedHtmlOfChange(html, changed))).toBe(changed);
  },
);
