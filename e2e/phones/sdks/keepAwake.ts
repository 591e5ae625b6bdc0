/** Notes what keeps the screen lit. A development build always does so by itself, which does not count. */
export function playKeepAwake() {
  const tags = new Set<string>();
  return {
    isAwake: () => [...tags].some((tag) => tag !== 'ExpoKeepAwakeDefaultTag'),
    answers: {
      ExpoKeepAwake: {
        activate: (tag: string) => void tags.add(tag),
        deactivate: (tag: string) => void tags.delete(tag),
      },
    },
  };
}
