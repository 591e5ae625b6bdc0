export function playSecureStore(atStart: Record<string, string>) {
  const stored = new Map(Object.entries(atStart));
  return {
    stored,
    answers: {
      ExpoSecureStore: {
        getValueWithKeyAsync: (key: string) => stored.get(key) ?? null,
        setValueWithKeyAsync: (value: string, key: string) => void stored.set(key, value),
        deleteValueWithKeyAsync: (key: string) => void stored.delete(key),
      },
    },
  };
}
