/** A server may leave `null` among a list's entries, at any depth. No screen could draw one. */
export function withoutEmptyEntries<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.filter((entry) => entry != null).map(withoutEmptyEntries) as Value;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, member]) => [key, withoutEmptyEntries(member)]),
  ) as Value;
}
