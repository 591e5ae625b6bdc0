const isEmpty = (value: unknown) => value == null || (typeof value === 'string' && value.trim() === '');

/** Whether a record holds all that was sent for it. It may hold more, leave out what is empty, and trim a text. */
export function holdsAllOf(record: unknown, sent: unknown): boolean {
  if (isEmpty(sent)) return isEmpty(record);
  if (typeof sent !== 'object') return String(record).trim() === String(sent).trim();
  return Object.entries(sent as object).every(([key, value]) =>
    holdsAllOf((record as Record<string, unknown> | null | undefined)?.[key], value),
  );
}
