/**
 * A rich text is read as its readers will read it and written out afresh, on its way into the editor and out of it.
 * So what is stored is what the patient sees, and two texts that read the same are equal, whichever editor wrote them.
 */
import { parseHtml, type Line, type Span } from '@/foundation/format/parseHtml';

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

/** Neighbours that look alike become one, and blanks at the end go. */
function tidied(spans: Span[]) {
  const runs: Span[] = [];
  for (const span of spans) {
    const last = runs.at(-1);
    if (last?.emphases.join() === span.emphases.join()) last.text += span.text;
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
  const wrapped = ({ text, emphases }: Span) =>
    emphases.reduce((html, emphasis) => `<${TAGS[emphasis]}>${html}</${TAGS[emphasis]}>`, escape(text));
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

const INDENT = '\u00a0'.repeat(4);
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

/** Editors know flat lists alone, which count from 1. Where that would change a number, all items are spelled out. */
function htmlOf(lines: Line[], escape: Escape) {
  const html = taggedHtml(lines, escape);
  return itemsOf(parseHtml(html)) === itemsOf(lines) ? html : taggedHtml(lines.map(spelledOut), escape);
}

/** An emptied editor leaves markup. */
export const hasWords = (html: string) => parseHtml(html).length > 0;

/** As it is sent. Quotation marks travel as entities; a text without words is "". */
export const storedHtml = (html: string) => htmlOf(parseHtml(html), escapeAll);

/** As the editor takes it. */
export const editableHtml = (html: string) => htmlOf(parseHtml(html), escapeMarkup);

const plainLine = (line: Line) => headOf(line) + line.spans.map(({ text }) => text).join('');

/** For a plain field. Items keep their bullets and numbers. */
export const plainTextOf = (html: string) => parseHtml(html).map(plainLine).join('\n');

/** What is typed after the number or bullet of a line that it replaces is still that item. */
function typedLine(text: string, replaced: Line[]): Line {
  const item = replaced.find((line) => line.marker && text.startsWith(headOf(line)));
  const words = item ? text.slice(headOf(item).length) : text;
  return { depth: 0, ...item, spans: [{ text: words, emphases: [] }] };
}

/**
 * As it is sent, once a plain field has changed it to what was typed, in which nothing becomes markup.
 * The lines above and below the change keep their look.
 */
export function storedHtmlOfChange(html: string, typed: string) {
  const before = parseHtml(html);
  const after = typed.split('\n');
  const most = Math.min(before.length, after.length);
  const isSame = (old?: Line, now?: string) => !!old && plainLine(old) === now;
  let above = 0;
  while (above < most && isSame(before[above], after[above])) above++;
  let below = 0;
  while (below < most - above && isSame(before.at(-1 - below), after.at(-1 - below))) below++;
  const replaced = before.slice(above, before.length - below);
  const changed = after.slice(above, after.length - below).map((text) => typedLine(text, replaced));
  const lines = [...before.slice(0, above), ...changed, ...before.slice(before.length - below)];
  return storedHtml(htmlOf(lines, escapeAll));
}
