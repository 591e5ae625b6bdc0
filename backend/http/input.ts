/** Each reader takes a value from outside, and returns it typed or refuses the request. */
import { fromServerTime } from '../model/time';
import { invalid } from '../refusals';
import type { Call } from './resource';

export const LANGUAGES = ['en', 'ar'] as const;

type Reader<Value> = (value: unknown) => Value;

function demand(condition: boolean): asserts condition {
  if (!condition) throw invalid();
}

export function record(value: unknown) {
  demand(typeof value === 'object' && value !== null && !Array.isArray(value));
  return value as Record<string, unknown>;
}

export function list<Item>(value: unknown, read: Reader<Item>) {
  demand(Array.isArray(value));
  return (value as unknown[]).map((item) => read(item));
}

/**
 * The JSON of a request, whatever its Content-Type says. Read it after the caller is known and before you look up a
 * record: other requests run while it arrives, and may change that record.
 */
export const jsonBody = async (c: Call) => record(await c.req.json().catch(() => undefined));

/** Null for a value that is absent, null or empty. */
export const optional = <Value>(value: unknown, read: Reader<Value>) =>
  value == null || value === '' ? null : read(value);

export function text(value: unknown) {
  demand(typeof value === 'string' && value.length <= 10_000);
  return value;
}

export function name(value: unknown) {
  const trimmed = text(value).trim();
  demand(trimmed.length > 0 && trimmed.length <= 100);
  return trimmed;
}

export function flag(value: unknown) {
  demand(typeof value === 'boolean');
  return value;
}

/** A number that is not negative. It may come as text, as every value in a query does. */
export function number(value: unknown) {
  demand(['number', 'string'].includes(typeof value) && /^\d{1,15}(\.\d+)?$/.test(String(value)));
  return Number(value);
}

export function wholeNumber(value: unknown) {
  demand(Number.isInteger(number(value)));
  return Number(value);
}

export const oneOf =
  <const Option extends string | number>(options: readonly Option[]): Reader<Option> =>
  (value) => {
    const option = options.find((known) => known === value || String(known) === value);
    demand(option !== undefined);
    return option;
  };

export const language = oneOf(LANGUAGES);
export const gender = oneOf(['M', 'F']);

export function countryCode(value: unknown) {
  demand(/^[a-z]{2}$/i.test(text(value)));
  return text(value).toUpperCase();
}

export function dateTime(value: unknown) {
  const time = fromServerTime(text(value));
  demand(time !== undefined);
  return time;
}

/** The year in which a doctor obtained something. */
export function pastYear(value: unknown) {
  demand(wholeNumber(value) >= 1950 && Number(value) <= new Date(Date.now()).getFullYear());
  return Number(value);
}

export function birthDate(value: unknown) {
  demand(dateTime(`${text(value)} 00:00:00`) <= Date.now());
  return text(value);
}

export function phoneNumber(value: unknown) {
  if (typeof value === 'string' && /^\+[1-9]\d{7,14}$/.test(value)) return value;
  throw invalid('This is not a phone number.', 'رقم الهاتف غير صالح.');
}

export function newPassword(value: unknown) {
  if (typeof value === 'string' && value.length >= 8) return value;
  throw invalid('A password needs 8 characters or more.', 'يجب أن تتكون كلمة المرور من 8 أحرف على الأقل.');
}
