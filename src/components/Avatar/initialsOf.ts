const ARABIC = /[\u0600-\u06ff]/;
/** A family name such as "Ben Salem" begins with one of these. */
const PARTICLE = /^(ben|bin|bint|ibn|abu|abou|bu|bou|al|el|abd|abdul|abdel|بن|بنت|ابن|أبو|ابو|بو|عبد)$/i;

/** The initials of the first and last name, without the article «ال» that most Arabic family names begin with. */
export function initialsOf(name: string) {
  const [first = '', ...rest] = name.trim().split(/\s+/);
  const last = rest.find((word) => PARTICLE.test(word)) ?? rest.at(-1) ?? '';
  const initials = [first, last].flatMap((word) => [...word.replace(/^ال(?=..)/, '')].slice(0, 1));
  // Arabic letters side by side would join into a word.
  return initials.join(ARABIC.test(name) ? ' ' : '').toUpperCase();
}
