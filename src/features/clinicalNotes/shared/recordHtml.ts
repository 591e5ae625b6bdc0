/**
 * A rich text is read as its readers will read it and written out afresh, on its way into the editor and out of it.
 * So what is stored is what the patient sees, and two texts that read the same are equal, whichever editor wrote them.
 */
import { parseHtml, type Line, type Span } from '@/components/HtmlText/parseHtml';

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

const listOf = (line?: Line) => line?.marker && (line.marker === '•' ? 'ul' : 'ol');
const continuesList = (line?: Line, above?: Line) => listOf(line) === listOf(above) && line?.marker !== '1.';

const htmlOf = (lines: Line[], escape: Escape) =>
  lines
    .map((line, place) => {
      const content = contentOf(line, escape);
      const list = listOf(line);
      if (!list) return content ? `<p>${content}</p>` : '<br>';
      const opening = continuesList(line, lines[place - 1]) ? '' : `<${list}>`;
      const closing = continuesList(lines[place + 1], line) ? '' : `</${list}>`;
      return `${opening}<li>${content}</li>${closing}`;
    })
    .join('');

/** As it is sent. Quotation marks travel as entities; a text without words is "". */
export const storedHtml = (html: string) => htmlOf(parseHtml(html), escapeAll);

/** As the editor takes it. */
export const editableHtml = (html: string) => htmlOf(parseHtml(html), escapeMarkup);

/** As it is sent, of what was typed in a plain field: nothing in it becomes markup. */
export const storedHtmlOfText = (text: string) => storedHtml(escapeMarkup(text));

/** For a plain field. Items keep their bullets and numbers. */
export const plainTextOf = (html: string) =>
  parseHtml(html)
    .map(({ marker, spans }) => (marker ? `${marker} ` : '') + spans.map(({ text }) => text).join(''))
    .join('\n');
