import { parseJson } from './parseJson';

/** Of a text that is sent as a JSON string: the server may keep it so, quotation marks and all. */
export function unwrapped(text?: string | null) {
  const parsed = parseJson(text);
  return typeof parsed === 'string' ? parsed : text;
}
