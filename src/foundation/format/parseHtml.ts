import { decodeEntities } from './decodeEntities';

export type Emphasis = 'bold' | 'italic' | 'underline' | 'struck';

export interface Span {
  text: string;
  emphases: Emphasis[];
  /** The address of a link. The stored text keeps it, but our pages show only the link's words. */
  link?: string;
}

export interface Line {
  /** The bullet or number, on the first line of a list's item. */
  marker?: string;
  /** In how many lists it lies. */
  depth: number;
  spans: Span[];
  /** The address of a picture, even of one that is not drawn. A picture has its line to itself. */
  picture?: string;
}

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
/** Each emphasis with its tags, and with the style that some editors write instead. */
const EMPHASES: [Emphasis, string[], RegExp][] = [
  ['bold', ['b', 'strong', 'th', ...HEADINGS], /font-weight:\s*(bold|[6-9]00)/i],
  ['italic', ['i', 'em'], /font-style:\s*italic/i],
  ['underline', ['u', 'ins'], /text-decoration[^;"']*underline/i],
  ['struck', ['s', 'strike', 'del'], /text-decoration[^;"']*line-through/i],
];
const NOT_BOLD = /font-weight:\s*(normal|[1-5]00)/i;
const BLOCKS = [
  ...HEADINGS,
  ...'p div ul ol li dl dt dd blockquote pre codeblock table caption tr hr address article aside'.split(' '),
  ...'center details fieldset figcaption figure footer form header legend main nav section summary'.split(
    ' ',
  ),
];
/** Further tags of HTML. Most change nothing in what we draw, but a tag that we don't know is shown as text. */
const SILENT =
  'html body meta link span font a code mark small big mention input iframe svg video audio source picture ' +
  'thead tbody tfoot colgroup col abbr acronym bdi bdo cite dfn kbd label q samp tt var wbr button';
const KEEPING_LINES = ['pre', 'codeblock'];
/** These elements hold nothing, so no tag closes them. */
const VOID = 'br hr img input meta link col wbr source'.split(' ');
/** An element of these kinds may be left open. The next one of its kind closes it, unless a list or table lies between. */
const CLOSED_BY_NEXT = 'p li dt dd td th tr'.split(' ');
const SPACED = ['td', 'th'];
const onlyEmphasises = (tag: string) =>
  ![...BLOCKS, ...SPACED].includes(tag) && EMPHASES.some(([, tags]) => tags.includes(tag));
/** Raised and lowered text begins with a sign, or ten to the third would read "103". */
const SIGNS: [string, string, RegExp][] = [
  ['^', 'sup', /vertical-align:\s*super/i],
  ['_', 'sub', /vertical-align:\s*sub\b/i],
];
const TAGS = new Set([
  'br',
  'img',
  ...BLOCKS,
  ...SPACED,
  ...SIGNS.map(([, tag]) => tag),
  ...SILENT.split(' '),
  ...EMPHASES.flatMap(([, tags]) => tags),
]);
/** Microsoft Word puts tags of its own between the others. */
const isTag = (name: string) => TAGS.has(name) || /^(o|v|w|m|st1):/.test(name);

const UNSEEN =
  /<!--[^]*?-->|<!doctype[^<>]*>|<!\[(?:if|endif)[^<>]*>|<\?xml[^<>]*>|<(script|style|head)\b[^<>]*>[^]*?<\/\1\s*>/gi;
const TAG = /<(\/?)([a-z][a-z\d]*(?::[a-z]+)?)([\s/][^<>]*)?>/gi;
const BARE_ATTRIBUTES = /^\s*(checked|reversed)?[\s/]*$/i;

const SOURCE = /\ssrc=(?:"([^"]*)"|'([^']*)'|(\S*))/i;
const TARGET = /\shref=(?:"([^"]*)"|'([^']*)'|(\S*))/i;
const addressIn = (attributes: string, pattern: RegExp) =>
  decodeEntities(pattern.exec(attributes)?.slice(1).join('') ?? '');

type Token = { text: string } | { tag: string; closes: boolean; attributes: string };

/** Whether the app draws a picture from this address. Any other picture stays in the stored text, undrawn. */
export const isPictureAddress = (address: string) => /^https:\/\/[^\s/]\S*$/i.test(address);
const isPicture = (address: string) => /^(https?:\/\/[^\s/]|data:image\/)\S*$/i.test(address);
const isLink = (address: string) => /^(https?:\/\/|mailto:|tel:)\S+$/i.test(address);

/** Whatever is not clearly a tag is text: "<90" and "if a<b and c>d" are a doctor's words. */
function tokensOf(html: string): Token[] {
  const tokens: Token[] = [];
  let from = 0;
  for (const match of html.matchAll(TAG)) {
    const [whole, slash, name = '', attributes = ''] = match;
    const tag = name.toLowerCase();
    if (!isTag(tag) || !(attributes.includes('=') || BARE_ATTRIBUTES.test(attributes))) continue;
    tokens.push({ text: html.slice(from, match.index) }, { tag, closes: !!slash, attributes });
    from = match.index + whole.length;
  }
  return [...tokens, { text: html.slice(from) }];
}

const ROMAN: [number, string][] = [
  [10, 'x'],
  [9, 'ix'],
  [5, 'v'],
  [4, 'iv'],
  [1, 'i'],
];

function roman(number: number): string {
  const [value, sign] = ROMAN.find(([least]) => least <= number) ?? [];
  return value && sign ? sign + roman(number - value) : '';
}

const letter = (number: number) => String.fromCharCode(96 + number);
/** The number of an item as the list shows it, since the text may refer to it: "If b) fails". */
function markerOf(number: number, type: string) {
  const isLettered = /^a$|alpha|latin/i.test(type) && number >= 1 && number <= 26;
  const isRoman = /^i$|roman/i.test(type) && number >= 1 && number < 40;
  const sign = isLettered ? letter(number) : isRoman ? roman(number) : `${number}`;
  return `${/^[AI]$|upper/.test(type) ? sign.toUpperCase() : sign}.`;
}

const numberIn = (attributes: string, name: string) => {
  const found = new RegExp(`\\s${name}=["']?(-?\\d+)`, 'i').exec(attributes)?.[1];
  return found === undefined ? undefined : Number(found);
};
const typeIn = (attributes: string) =>
  /\stype=["']?([ai])\b/i.exec(attributes)?.[1] ?? /list-style(?:-type)?:\s*([a-z-]+)/i.exec(attributes)?.[1];

/** How many items there are in the list that begins with the first of these tokens. */
function itemsOfFirst(tokens: Token[]) {
  let depth = 0;
  let items = 0;
  for (const token of tokens) {
    if (!('tag' in token)) continue;
    if (token.tag === 'ul' || token.tag === 'ol') depth += token.closes ? -1 : 1;
    if (depth === 0) break;
    if (token.tag === 'li' && !token.closes && depth === 1) items++;
  }
  return items;
}

interface List {
  numbered: boolean;
  /** The number of the next item. */
  number: number;
  step: number;
  type: string;
  hasBoxes: boolean;
}

/** The lines of a stored text. No attribute is kept but the address of a picture or a link, so nothing in them runs. */
export function parseHtml(html: string): Line[] {
  const tokens = tokensOf(html.replace(UNSEEN, ''));
  const isPlain = tokens.length === 1;
  const lines: Line[] = [];
  const open: { tag: string; emphases: Emphasis[]; link?: string }[] = [];
  const lists: List[] = [];
  let spans: Span[] = [];
  let marker: string | undefined;

  function write(words: string) {
    const isAfterBlank = spans.at(-1)?.text.endsWith(' ') ?? true;
    const text = isAfterBlank ? words.replace(/^ +/, '') : words;
    const emphases = EMPHASES.map(([name]) => name).filter((name) =>
      open.some((element) => element.emphases.includes(name)),
    );
    const link = open.findLast((element) => element.link)?.link;
    if (text) spans.push({ text, emphases, ...(link && { link }) });
  }

  function endLine(evenIfEmpty = false) {
    if (spans.length === 0 && !evenIfEmpty) return;
    lines.push({ marker, depth: lists.length, spans });
    spans = [];
    marker = undefined;
  }

  function draw(attributes: string) {
    const picture = addressIn(attributes, SOURCE);
    if (!isPicture(picture)) return;
    endLine();
    lines.push({ depth: lists.length, spans: [], picture });
  }

  /** Closes an element. A block ends what was left open in it, but for tags that only emphasise, as in browsers. */
  function end(tag: string) {
    const place = open.findLastIndex((element) => element.tag === tag);
    if (place < 0) return;
    const inside = open.splice(place).slice(1);
    open.push(...inside.filter((element) => !BLOCKS.includes(tag) || onlyEmphasises(element.tag)));
  }

  function close(tag: string) {
    end(tag);
    if (tag === 'ul' || tag === 'ol') lists.pop();
    if (tag === 'li') marker = undefined;
    if (SPACED.includes(tag)) write(' ');
  }

  function begin(tag: string, attributes: string, place: number) {
    const emphases = EMPHASES.filter(([, tags, style]) => tags.includes(tag) || style.test(attributes))
      .map(([name]) => name)
      .filter((name) => name !== 'bold' || !NOT_BOLD.test(attributes));
    const around = open.findLast((element) => ['ul', 'ol', 'table', tag].includes(element.tag));
    if (CLOSED_BY_NEXT.includes(tag) && around?.tag === tag) close(tag);
    const link = tag === 'a' ? addressIn(attributes, TARGET) : '';
    if (!VOID.includes(tag)) open.push({ tag, emphases, link: isLink(link) ? link : undefined });
    const list = lists.at(-1);
    if (tag === 'ul' || tag === 'ol') {
      const isReversed = /\sreversed\b/i.test(attributes);
      lists.push({
        numbered: tag === 'ol',
        number: numberIn(attributes, 'start') ?? (isReversed ? itemsOfFirst(tokens.slice(place)) : 1),
        step: isReversed ? -1 : 1,
        type: typeIn(attributes) ?? '',
        hasBoxes: /data-type=.?checkbox/.test(attributes),
      });
    } else if (tag === 'li') {
      marker = '•';
      if (list?.numbered) {
        const number = numberIn(attributes, 'value') ?? list.number;
        marker = markerOf(number, typeIn(attributes) ?? list.type);
        list.number = number + list.step;
      }
      if (list?.hasBoxes) drawBox(attributes);
    } else if (tag === 'input') {
      if (/\stype=["']?checkbox/i.test(attributes) && !list?.hasBoxes) drawBox(attributes);
    } else {
      write(SIGNS.find(([, name, style]) => name === tag || style.test(attributes))?.[0] ?? '');
    }
  }

  /** Writes a box, or ticked items would read like the others. */
  function drawBox(attributes: string) {
    write(/\schecked/i.test(attributes) ? '[x] ' : '[ ] ');
  }

  for (const [place, token] of tokens.entries()) {
    if ('tag' in token) {
      const { tag, closes, attributes } = token;
      if (tag === 'br' || BLOCKS.includes(tag)) endLine(tag === 'br');
      if (tag === 'img') draw(attributes);
      else if (closes) close(tag);
      else begin(tag, attributes, place);
      continue;
    }
    const text = decodeEntities(token.text);
    if (isPlain || open.some(({ tag }) => KEEPING_LINES.includes(tag)))
      for (const [row, line] of text
        .replace(/\t/g, ' ')
        .split(/\r\n?|\n/)
        .entries()) {
        if (row > 0) endLine(true);
        write(line);
      }
    else write(text.replace(/[ \t\r\n]+/g, ' '));
  }
  endLine();

  const isFilled = (line: Line) => !!line.picture || line.spans.some(({ text }) => text.trim());
  return lines.slice(Math.max(0, lines.findIndex(isFilled)), lines.findLastIndex(isFilled) + 1);
}
