const NUMBERED = /^(id|\w+Id|status|myNumber)$/;
const isNumber = (value: unknown) => typeof value === 'string' && /^\d+$/.test(value);

/** Makes numbers of ids, status codes and places in the queue, which can arrive as text. Written words stay text. */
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
