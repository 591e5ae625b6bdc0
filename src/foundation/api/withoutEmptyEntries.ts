/** Takes `null` out of lists, at any depth. A server may leave it there, and no screen could draw it. */
export function withoutEmptyEntries<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.filter((entry) => entry != null).map(withoutEmptyEntries) as Value;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, member]) => [key, withoutEmptyEntries(member)]),
  ) as Value;
}
