/**
 * Keeps strings in a separate `Map` for each call; a missing key reads as null, and `clear` leaves
 * recorded calls alone.
 */
export function memoryStorage() {
  const values = new Map<string, string>();
  return {
    get: jest.fn(async (key: string) => values.get(key) ?? null),
    set: jest.fn(async (key: string, value: string) => void values.set(key, value)),
    remove: jest.fn(async (key: string) => void values.delete(key)),
    clear: () => values.clear(),
  };
}
