const NUMBERED = /^(id|\w+Id|status|myNumber)$/;
const isNumber = (value: unknown) => typeof value === 'string' && /^\d+$/.test(value);

/** Ids, codes and places can arrive as text. What somebody has written stays text, even if it is a number. */
export function withNumbers<Told>(told: Told): Told {
  if (isNumber(told)) return Number(told) as Told;
  if (typeof told !== 'object' || !told || Array.isArray(told)) return told;
  return Object.fromEntries(
    Object.entries(told).map(([name, value]) => [
      name,
      NUMBERED.test(name) && isNumber(value) ? Number(value) : value,
    ]),
  ) as Told;
}
