/**
 * A rich text is read as its readers will read it and written out afresh, on its way into the editor and out of it.
 * So what is stored is what the patient sees, and two texts that read the same are equal, whichever editor wrote them.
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

/** HTML makes one blank of several, unless they are of this kind. */
const HELD_BLANK = '\u00a0';
const withBlanksHeld = (text: string) => text.replace(/[\t\r\n]/g, ' ').replace(/ (?= )/g, HELD_BLANK);

const lookOf = ({ emphases, link }: Span) => [...emphases, link].join();

/** Neighbours that look alike become one, and blanks at the end go. */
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

/** A picture stays in its item with the words after it, or the numbers below would begin again at 1. */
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
/** What a reader sees before the words. */
const headOf = ({ marker, depth }: Line) =>
  INDENT.repeat(Math.max(0, marker ? depth - 1 : depth)) + (marker ? `${marker} ` : '');

/** Its number or bullet becomes words, which no editor counts anew. */
const spelledOut = (line: Line): Line => ({
  depth: 0,
  picture: line.picture,
  spans: line.picture ? [] : [{ text: headOf(line), emphases: [] }, ...line.spans],
});

const itemsOf = (lines: Line[]) => lines.flatMap((line) => (line.marker ? headOf(line) : [])).join();

/**
 * Editors know flat lists alone, which count from 1, and join neighbours. Where that would change a number, all items
 * are spelled out.
 */
function htmlOf(lines: Line[], escape: Escape) {
  const html = taggedHtml(lines, escape);
  const joined = html.replaceAll('</ol><ol>', '');
  return itemsOf(parseHtml(joined)) === itemsOf(lines) ? html : taggedHtml(lines.map(spelledOut), escape);
}

/** An emptied editor leaves markup. */
export const hasWords = (html: string) => parseHtml(html).length > 0;

/** As it is sent. Quotation marks travel as entities; a text without words is "". */
export const storedHtml = (html: string) => htmlOf(parseHtml(html), escapeAll);

/**
 * An editor holds https pictures alone, and would load them. These short addresses lead nowhere, and stand for the same
 * picture wherever they are copied to, another patient's text included.
 */
const standIns = new Map<string, string>();
const STAND_IN = /https:\/\/picture\.invalid\/\w+/g;
function standInOf(picture: string) {
  const known = [...standIns].find(([, address]) => address === picture)?.[0];
  const standIn = known ?? `https://picture.invalid/${Math.random().toString(36).slice(2)}`;
  standIns.set(standIn, picture);
  return standIn;
}

/** As the editor takes it. */
export const editableHtml = (html: string) =>
  htmlOf(
    parseHtml(html).map((line) =>
      line.picture && !isPictureAddress(line.picture) ? { ...line, picture: standInOf(line.picture) } : line,
    ),
    escapeMarkup,
  );

/** As it is sent, once an editor holds `typed`. There every blank is meant. */
export const storedHtmlOfEdit = (typed: string) =>
  storedHtml(
    typed
      .replace(STAND_IN, (standIn) => escapeAll(standIns.get(standIn) ?? standIn))
      .replace(/ (?= )/g, HELD_BLANK),
  );

/** What our own pages put around a comparison, and give with it to whoever copies it. */
const DRAWN = /[\u2066\u2069]/g;

/**
 * What is pasted, as the editor takes it. Without markup of its own nothing in it becomes any. A blank at its ends keeps
 * "1" and "5 mg" apart.
 */
export const pastedHtml = (html: string, plain: string) =>
  editableHtml(html || escapeMarkup(plain))
    .replace(DRAWN, '')
    .replace(/^<p>/, plain.startsWith(' ') ? '$& ' : '$&')
    .replace(/<\/p>$/, plain.endsWith(' ') ? ' $&' : '$&');

// A plain field shows no look. An order that was struck out must not read there as one that stands.
const STRUCK = /~~(.+?)~~/g;
const plainSpan = ({ text, emphases }: Span) =>
  emphases.length > 0 ? text.replace(/\S(?:.*\S)?/, '~~$&~~') : text;
const strikesAlone = ({ text, emphases }: Span): Span => ({
  text: text.replaceAll(HELD_BLANK, ' '),
  emphases: emphases.filter((emphasis) => emphasis === 'struck'),
});

/** Pictures are numbered, so that each can be taken out. */
function plainLines(lines: Line[]) {
  const pictures = lines.filter(({ picture }) => picture);
  return lines.map((line) =>
    line.picture
      ? `[${t('RichText:picture')} ${pictures.indexOf(line) + 1}]`
      : headOf(line) + tidied(line.spans.map(strikesAlone)).map(plainSpan).join(''),
  );
}

/** For a plain field. Items keep their bullets and numbers. */
export const plainTextOf = (html: string) => plainLines(parseHtml(html)).join('\n');

/** Every second part of what is split at the signs is struck. */
const typedSpans = (words: string): Span[] =>
  words
    .split(STRUCK)
    .map((text, place): Span => ({ text, emphases: place % 2 ? ['struck'] : [] }))
    .filter(({ text }) => text);

/** The words of a link lead where they led, for as long as they stand there. */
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

/** What is typed after the number or bullet of a line that it replaces is still that item. */
function typedLine(text: string, replaced: Line[]): Line {
  const item = replaced.find((line) => line.marker && text.startsWith(headOf(line)));
  const words = item ? text.slice(headOf(item).length) : text;
  return { depth: 0, ...item, spans: withLinks(typedSpans(words), replaced) };
}

type Pictures = [sign: string, line: Line][];

/** A picture has its line to itself, also where its sign has been moved between words. */
function typedLines(text: string, replaced: Line[], pictures: Pictures): Line[] {
  const found = pictures.find(([sign]) => text.includes(sign));
  if (!found) return [typedLine(text, replaced)];
  const [sign, picture] = found;
  const place = text.indexOf(sign);
  const around = [text.slice(0, place), text.slice(place + sign.length)];
  const [above, below] = around.map((words) => (words.trim() ? typedLines(words, replaced, pictures) : []));
  return [...above!, picture, ...below!];
}

/** For each line that is typed, the place where it stood before: as many as can be found in their order. */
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
 * As it is sent, once a plain field has changed it to what was typed, in which nothing becomes markup.
 * Every line that is not changed keeps its look.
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
