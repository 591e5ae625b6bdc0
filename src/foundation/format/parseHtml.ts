import { decodeEntities } from './decodeEntities';

export type Emphasis = 'bold' | 'italic' | 'underline' | 'struck';

export interface Span {
  text: string;
  emphases: Emphasis[];
}

export interface Line {
  /** The bullet or number, on the first line of a list's item. */
  marker?: string;
  /** In how many lists it lies. */
  depth: number;
  spans: Span[];
  /** An https address. A picture has its line to itself. */
  picture?: string;
}

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const EMPHASES: [Emphasis, string[]][] = [
  ['bold', ['b', 'strong', 'th', ...HEADINGS]],
  ['italic', ['i', 'em']],
  ['underline', ['u', 'ins']],
  ['struck', ['s', 'strike', 'del']],
];
const BLOCKS = [...HEADINGS, ...'p div ul ol li blockquote pre codeblock table tr hr'.split(' ')];
/** These add nothing to the words between them. */
const SILENT = 'html body meta link span font a code mark small mention input iframe svg video thead tbody';
const SPACED = ['td', 'th'];
/** Without a sign, ten to the third would read "103". */
const SIGNS = new Map([
  ['sup', '^'],
  ['sub', '_'],
]);
const TAGS = new Set([
  'br',
  'img',
  ...BLOCKS,
  ...SPACED,
  ...SIGNS.keys(),
  ...SILENT.split(' '),
  ...EMPHASES.flatMap(([, tags]) => tags),
]);

const UNSEEN = /<!--[^]*?-->|<!doctype[^<>]*>|<(script|style|head)\b[^<>]*>[^]*?<\/\1\s*>/gi;
const TAG = /<(\/?)([a-z][a-z\d]*)([\s/][^<>]*)?>/gi;

const SOURCE = /\ssrc=(?:"([^"]*)"|'([^']*)'|(\S*))/i;

type Token = { text: string } | { tag: string; closes: boolean; attributes: string };

export const isPictureAddress = (address: string) => /^https:\/\/[^\s/]\S*$/i.test(address);

/** Whatever is not clearly a tag is text: "<90" and "if a<b and c>d" are a doctor's words. */
function tokensOf(html: string): Token[] {
  const tokens: Token[] = [];
  let from = 0;
  for (const match of html.matchAll(TAG)) {
    const [whole, slash, name = '', attributes = ''] = match;
    const tag = name.toLowerCase();
    if (!TAGS.has(tag) || !/=|^\s*(checked)?[\s/]*$/.test(attributes)) continue;
    tokens.push({ text: html.slice(from, match.index) }, { tag, closes: !!slash, attributes });
    from = match.index + whole.length;
  }
  return [...tokens, { text: html.slice(from) }];
}

/** The lines of a stored text. No attribute is kept but a picture's address, so nothing in them runs or leads anywhere. */
export function parseHtml(html: string): Line[] {
  const tokens = tokensOf(html.replace(UNSEEN, ''));
  const isPlain = tokens.length === 1;
  const lines: Line[] = [];
  const open = new Map<string, number>();
  const lists: { numbered: boolean; items: number; hasBoxes: boolean }[] = [];
  let spans: Span[] = [];
  let marker: string | undefined;

  function write(words: string) {
    const text = spans.length > 0 ? words : words.replace(/^ +/, '');
    const emphases = EMPHASES.filter(([, tags]) => tags.some((tag) => open.get(tag))).map(([name]) => name);
    if (text) spans.push({ text: decodeEntities(text), emphases });
  }

  function endLine(evenIfEmpty = false) {
    if (spans.length === 0 && !evenIfEmpty) return;
    lines.push({ marker, depth: lists.length, spans });
    spans = [];
    marker = undefined;
  }

  function draw(attributes: string) {
    const picture = decodeEntities(SOURCE.exec(attributes)?.slice(1).join('') ?? '');
    if (!isPictureAddress(picture)) return;
    endLine();
    lines.push({ depth: lists.length, spans: [], picture });
  }

  function follow(tag: string, closes: boolean, attributes: string) {
    if (tag === 'br' || BLOCKS.includes(tag)) endLine(tag === 'br');
    open.set(tag, Math.max(0, (open.get(tag) ?? 0) + (closes ? -1 : 1)));
    if (closes) {
      if (tag === 'ul' || tag === 'ol') lists.pop();
      if (tag === 'li') marker = undefined;
      if (SPACED.includes(tag)) write(' ');
    } else if (tag === 'ul' || tag === 'ol') {
      const start = Number(/\sstart=\D?(\d+)/i.exec(attributes)?.[1] ?? 1);
      const hasBoxes = /data-type=.?checkbox/.test(attributes);
      lists.push({ numbered: tag === 'ol', items: start - 1, hasBoxes });
    } else if (tag === 'li') {
      const list = lists.at(-1);
      marker = list?.numbered ? `${++list.items}.` : '•';
      // As bare bullets, what is ticked and what is not would read alike.
      if (list?.hasBoxes) write(/\schecked/.test(attributes) ? '[x] ' : '[ ] ');
    } else {
      write(SIGNS.get(tag) ?? '');
    }
  }

  for (const token of tokens) {
    if ('tag' in token) {
      if (token.tag === 'img') draw(token.attributes);
      else follow(token.tag, token.closes, token.attributes);
    } else if (!isPlain) write(token.text.replace(/[ \t\r\n]+/g, ' '));
    else
      for (const line of token.text.split(/\r?\n/)) {
        write(line);
        endLine(true);
      }
  }
  endLine();

  const isFilled = (line: Line) => !!line.picture || line.spans.some(({ text }) => text.trim());
  return lines.slice(Math.max(0, lines.findIndex(isFilled)), lines.findLastIndex(isFilled) + 1);
}
