/** Whether a record says all that was sent for it. It may say more, leave `null` out, and trim a text. */
export function holdsAllOf(record: unknown, sent: unknown): boolean {
  if (sent == null) return record == null || record === '';
  if (typeof sent !== 'object') return String(record).trim() === String(sent).trim();
  return Object.entries(sent).every(([key, value]) =>
    holdsAllOf((record as Record<string, unknown> | null | undefined)?.[key], value),
  );
}
