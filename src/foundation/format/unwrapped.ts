import { parseJson } from './parseJson';

/** Takes the quotation marks off a text. We send it as a JSON string, and the server may store it so. */
export function unwrapped(text?: string | null) {
  const parsed = parseJson(text);
  return typeof parsed === 'string' ? parsed : text;
}
