const ARABIC = /[\u0600-\u06ff]/;

/** Of the first and the last name. The Arabic article is skipped, or most family names would have one initial. */
export function initialsOf(name: string) {
  const letters = name.split(/\s+/).flatMap((word) => [...word.replace(/^ال(?=..)/, '')].slice(0, 1));
  const initials = letters.length > 2 ? [letters[0], letters.at(-1)] : letters;
  // Arabic letters side by side would join into a word.
  return initials.join(ARABIC.test(name) ? ' ' : '').toUpperCase();
}
