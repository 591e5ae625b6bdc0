import { isHarmless } from './isHarmless';
import { storedHtml } from './recordHtml';

const BLOCK = /<(\/?)(?:p|div|h[1-6]|[ou]l|table|blockquote|pre|figure)\b[^<>]*>|<br\s*\/?>/gi;
/** Splits the HTML into its outermost blocks, such as paragraphs, whole lists and tables. */
function blocksOf(html: string) {
  const blocks: string[] = [];
  let depth = 0;
  let from = 0;
  for (const { 0: tag, 1: closes, index } of html.matchAll(BLOCK)) {
    if (!/^<br/i.test(tag)) depth += closes ? -1 : 1;
    if (depth > 0) continue;
    const end = index + tag.length;
    blocks.push(html.slice(from, end));
    from = end;
  }
  return [...blocks, html.slice(from)].filter(Boolean);
}

/**
 * The text to send when `html` replaces `stored`. Our editors drop colours and tables that another program has
 * written. So every harmless block that nobody has changed is sent exactly as it was stored.
 */
export function keepingUntouched(stored: string, html: string) {
  const kept = blocksOf(stored)
    .filter(isHarmless)
    .map((source) => ({ source, reads: storedHtml(source) }))
    .filter(({ reads }) => reads);
  let sent = '';
  for (let rest = html; rest;) {
    const place = kept.findIndex(({ reads }) => rest.startsWith(reads));
    const [same] = place < 0 ? [] : kept.splice(place, 1);
    const next = same?.reads ?? blocksOf(rest)[0]!;
    sent += same?.source ?? next;
    rest = rest.slice(next.length);
  }
  // An element that a stored block leaves open would reach into the next block. Then we send `html` as it is.
  return storedHtml(sent) === html ? sent : html;
}
