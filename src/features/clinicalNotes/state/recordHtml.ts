/**
 * Translates a doctor's text between the stored HTML, the editors' HTML and a plain field. Each way parses the
 * text and writes it out afresh. So what is stored is what the patient sees, and two texts that read the same are
 * equal, whichever editor wrote them.
 */
import { isPictureAddress, parseHtml, type Line, type Span } from '@/foundation/format/parseHtml';
import { t } from '@/foundation/i18n';

export const PICTURE_SIZE = { width: 240, height: 160 };

const TAGS = { bold: 'b', italic: 'i', underline: 'u', struck: 's' };
const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

type Escape = (text: string) => string;
const escapeMarkup: Escape = (text) => text.replace(/[&<>]/g, (sign) => ENTITIES[sign]!);
const escapeAll: Escape = (text) => text.replace(/[&<>"']/g, (sign) => ENTITIES[sign]!);

/** A no-break space. HTML draws several ordinary spaces as one, but keeps these. */
const HELD_BLANK = '\u00a0';
const withBlanksHeld = (text: string) => text.replace(/[\t\r\n]/g, ' ').replace(/ (?= )/g, HELD_BLANK);

const lookOf = ({ emphases, link }: Span) => [...emphases, link].join();

/** Joins neighbouring spans that look alike, and drops the blanks at the end. */
function tidied(spans: Span[]) {
  const runs: Span[] = [];
  for (const span of spans) {
    const last = runs.at(-1);
    if (last && lookOf(last) === lookOf(span)) last.text += span.text;
    else runs.push({ ...span });
  }
  const end = runs.findLastIndex(({ text }) => text.trim());
  return runs
    .slice(0, end + 1)
    .map((run, place) => (place < end ? run : { ...run, text: run.text.trimEnd() }));
}

function contentOf({ picture, spans }: Line, escape: Escape) {
  if (picture) {
    const { width, height } = PICTURE_SIZE;
    return `<img src="${escapeAll(picture)}" width="${width}" height="${height}"/>`;
  }
  const wrapped = ({ text, emphases, link }: Span) => {
    const words = emphases.reduce(
      (html, emphasis) => `<${TAGS[emphasis]}>${html}</${TAGS[emphasis]}>`,
      escape(withBlanksHeld(text)),
    );
    return link ? `<a href="${escapeAll(link)}">${words}</a>` : words;
  };
  return tidied(spans).map(wrapped).join('');
}

/** A paragraph, or an item of a list. */
type Block = { marker?: string; content: string };

/**
 * A block for each line. But a picture and the words after it stay in their list item, or the
 * next item would be number 1 again.
 */
function blocksOf(lines: Line[], escape: Escape) {
  const blocks: Block[] = [];
  for (const [place, line] of lines.entries()) {
    const content = contentOf(line, escape);
    const last = blocks.at(-1);
    const goesOn = !line.marker && line.depth > 0 && (line.picture || lines[place - 1]?.picture);
    if (goesOn && last?.marker) last.content += content;
    else blocks.push({ marker: line.marker, content });
  }
  return blocks;
}

const listOf = (block?: Block) => block?.marker && (block.marker === '•' ? 'ul' : 'ol');
const continuesList = (block?: Block, above?: Block) =>
  listOf(block) === listOf(above) && block?.marker !== '1.';

const taggedHtml = (lines: Line[], escape: Escape) =>
  blocksOf(lines, escape)
    .map((block, place, blocks) => {
      const list = listOf(block);
      if (!list) return block.content ? `<p>${block.content}</p>` : '<br>';
      const opening = continuesList(block, blocks[place - 1]) ? '' : `<${list}>`;
      const closing = continuesList(blocks[place + 1], block) ? '' : `</${list}>`;
      return `${opening}<li>${block.content}</li>${closing}`;
    })
    .join('');

const INDENT = ' '.repeat(4);
/** What a reader sees before the words of a line: its indent, and its bullet or number. */
const headOf = ({ marker, depth }: Line) =>
  INDENT.repeat(Math.max(0, marker ? depth - 1 : depth)) + (marker ? `${marker} ` : '');

/** Turns a list item into a plain line that has its bullet or number as words, so that no editor counts it anew. */
const spelledOut = (line: Line): Line => ({
  depth: 0,
  picture: line.picture,
  spans: line.picture ? [] : [{ text: headOf(line), emphases: [] }, ...line.spans],
});

const itemsOf = (lines: Line[]) => lines.flatMap((line) => (line.marker ? headOf(line) : [])).join();

/**
 * The editors only know flat lists that count from 1, and they join two lists in a row. Where that would change a
 * number, all lists of the text become plain lines with the numbers written out.
 */
function htmlOf(lines: Line[], escape: Escape) {
  const html = taggedHtml(lines, escape);
  const joined = html.replaceAll('</ol><ol>', '');
  return itemsOf(parseHtml(joined)) === itemsOf(lines) ? html : taggedHtml(lines.map(spelledOut), escape);
}

/** Whether there is anything to read. An empty text can still be some markup, which an editor has left behind. */
export const hasWords = (html: string) => parseHtml(html).length > 0;

/** The HTML as it is stored. Quotation marks become entities, and markup without content becomes "". */
export const storedHtml = (html: string) => htmlOf(parseHtml(html), escapeAll);

/**
 * The editors accept only pictures with an https address. While a text is in an editor, any other picture has a
 * made-up address that leads nowhere. This map gives the real address, also after the picture was copied into
 * another text.
 */
const realAddresses = new Map<string, string>();
const PLACEHOLDER = /https:\/\/picture\.invalid\/\w+/g;
function placeholderOf(picture: string) {
  const known = [...realAddresses].find(([, address]) => address === picture)?.[0];
  const placeholder = known ?? `https://picture.invalid/${Math.random().toString(36).slice(2)}`;
  realAddresses.set(placeholder, picture);
  return placeholder;
}

/** Stored HTML as an editor accepts it. */
export const editableHtml = (html: string) =>
  htmlOf(
    parseHtml(html).map((line) =>
      line.picture && !isPictureAddress(line.picture)
        ? { ...line, picture: placeholderOf(line.picture) }
        : line,
    ),
    escapeMarkup,
  );

/** What an editor holds, as it is stored. Every blank in an editor was typed on purpose, so all are kept. */
export const storedHtmlOfEdit = (typed: string) =>
  storedHtml(
    typed
      .replace(PLACEHOLDER, (placeholder) => escapeAll(realAddresses.get(placeholder) ?? placeholder))
      .replace(/ (?= )/g, HELD_BLANK),
  );

/**
 * Invisible marks of direction, which our pages put around "<90" and its like. They are copied along with the text.
 */
const DIRECTION_MARKS = /[\u2066\u2069]/g;

/**
 * Something pasted, as an editor accepts it. If the clipboard holds only plain text, none of it becomes
 * markup. Blanks at its ends are kept: they may separate "1" from "5 mg".
 */
export const pastedHtml = (html: string, plain: string) =>
  editableHtml(html || escapeMarkup(plain))
    .replace(DIRECTION_MARKS, '')
    .replace(/^<p>/, plain.startsWith(' ') ? '$& ' : '$&')
    .replace(/<\/p>$/, plain.endsWith(' ') ? ' $&' : '$&');

// A plain field shows no formatting. It has "~~" around words that were struck out, or a cancelled dose would read
// as a valid one.
const STRUCK = /~~(.+?)~~/g;
const plainSpan = ({ text, emphases }: Span) =>
  emphases.length > 0 ? text.replace(/\S(?:.*\S)?/, '~~$&~~') : text;
const strikesAlone = ({ text, emphases }: Span): Span => ({
  text: text.replaceAll(HELD_BLANK, ' '),
  emphases: emphases.filter((emphasis) => emphasis === 'struck'),
});

/** The lines as a plain field shows them. Pictures are numbered there, so that the doctor can delete a certain one. */
function plainLines(lines: Line[]) {
  const pictures = lines.filter(({ picture }) => picture);
  return lines.map((line) =>
    line.picture
      ? `[${t('RichText:picture')} ${pictures.indexOf(line) + 1}]`
      : headOf(line) + tidied(line.spans.map(strikesAlone)).map(plainSpan).join(''),
  );
}

/** The text for a plain field. List items keep their bullets and numbers. */
export const plainTextOf = (html: string) => plainLines(parseHtml(html)).join('\n');

/** The spans of a typed line. Words between "~~" are struck out: after the split they are every second part. */
const typedSpans = (words: string): Span[] =>
  words
    .split(STRUCK)
    .map((text, place): Span => ({ text, emphases: place % 2 ? ['struck'] : [] }))
    .filter(({ text }) => text);

/** Restores the links of the replaced lines, where their words are still there. */
function withLinks(typed: Span[], replaced: Line[]) {
  const linked = replaced.flatMap(({ spans }) => spans.filter(({ link }) => link));
  return linked.reduce((spans, { text: words, link }) => {
    const place = spans.findIndex((span) => !span.link && span.text.includes(words));
    const span = spans[place];
    if (!span) return spans;
    const start = span.text.indexOf(words);
    const parts = [
      { ...span, text: span.text.slice(0, start) },
      { ...span, text: words, link },
      { ...span, text: span.text.slice(start + words.length) },
    ];
    return [...spans.slice(0, place), ...parts.filter(({ text }) => text), ...spans.slice(place + 1)];
  }, typed);
}

/** A typed line that still begins with the number or bullet of a line which it replaces remains that list item. */
function typedLine(text: string, replaced: Line[]): Line {
  const item = replaced.find((line) => line.marker && text.startsWith(headOf(line)));
  const words = item ? text.slice(headOf(item).length) : text;
  return { depth: 0, ...item, spans: withLinks(typedSpans(words), replaced) };
}

type Pictures = [sign: string, line: Line][];

/** The lines for one typed line. If it holds "[Picture 1]" between words, the picture gets a line of its own. */
function typedLines(text: string, replaced: Line[], pictures: Pictures): Line[] {
  const found = pictures.find(([sign]) => text.includes(sign));
  if (!found) return [typedLine(text, replaced)];
  const [sign, picture] = found;
  const place = text.indexOf(sign);
  const around = [text.slice(0, place), text.slice(place + sign.length)];
  const [above, below] = around.map((words) => (words.trim() ? typedLines(words, replaced, pictures) : []));
  return [...above!, picture, ...below!];
}

/**
 * For each typed line, its place in `before`; undefined for a new or changed line. Finds the longest common
 * subsequence.
 */
function placesBefore(before: string[], typed: string[]) {
  const width = before.length + 1;
  const common = new Uint16Array((typed.length + 1) * width);
  const at = (row: number, column: number) => common[row * width + column] ?? 0;
  for (let row = typed.length - 1; row >= 0; row--)
    for (let column = before.length - 1; column >= 0; column--)
      common[row * width + column] =
        typed[row] === before[column]
          ? at(row + 1, column + 1) + 1
          : Math.max(at(row + 1, column), at(row, column + 1));
  let column = 0;
  return typed.map((text, row) => {
    while (column < before.length && text !== before[column] && at(row, column) === at(row, column + 1))
      column++;
    return text === before[column] ? column++ : undefined;
  });
}

/**
 * The HTML to store when a plain field that showed `html` now holds `typed`. Unchanged lines keep their formatting,
 * and nothing typed becomes markup.
 */
export function storedHtmlOfChange(html: string, typed: string) {
  const before = parseHtml(html);
  const signs = plainLines(before);
  const pictures = before.flatMap((line, place): Pictures => (line.picture ? [[signs[place]!, line]] : []));
  const after = typed.split('\n');
  const places = placesBefore(signs, after);
  const lines = after.flatMap((text, row) => {
    const place = places[row];
    if (place !== undefined) return before.slice(place, place + 1);
    const above = places.slice(0, row).findLast((each) => each !== undefined) ?? -1;
    const below = places.slice(row).find((each) => each !== undefined);
    return typedLines(text, before.slice(above + 1, below), pictures);
  });
  return storedHtml(htmlOf(lines, escapeAll));
}
