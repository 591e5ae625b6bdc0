const TAGS =
  'a b big blockquote br caption center code col colgroup dd del div dl dt em figcaption figure font h[1-6] hr html ' +
  'body i img ins li mark ol p pre s small span strike strong sub sup table tbody td tfoot th thead tr u ul';
const LOOKS =
  'align alt bgcolor border cellpadding cellspacing class color colspan dir face height id lang rel reversed rowspan ' +
  'size start target title type valign value width data-[\\w-]+';

const anyOf = (names: string) => `(?:${names.replaceAll(' ', '|')})`;
/**
 * A style can load something by `url(…)`. So only a colour may contain a bracket, and no `&` or `\` is allowed that
 * could encode one.
 */
const STYLE = '(?:rgba?\\(|&quot;|[^"(&\\\\])*';
const ATTRIBUTE = [
  `${anyOf(LOOKS)}(?:="[^"]*"|='[^']*'|=[^\\s"'=<>\`]+)?`,
  `style="${STYLE}"`,
  'href="(?:https?:|mailto:|tel:)[^"]*"',
  'src="(?:https?:|data:image/)[^"]*"',
].join('|');
const TAG = new RegExp(`</?${anyOf(TAGS)}(?:\\s+(?:${ATTRIBUTE}))*\\s*/?>`, 'gi');

/** Whether the HTML holds only formatting, links and pictures, so that no page which shows it runs any code. */
export const isHarmless = (html: string) => !/<[a-z/!?]/i.test(html.replace(TAG, ''));
