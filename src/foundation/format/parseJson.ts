/** What a JSON text holds, or nothing when it is missing, `null` or no JSON. The shape is not checked. */
export function parseJson<Value = unknown>(text: string | null | undefined): Value | undefined {
  try {
    return (JSON.parse(text ?? '') as Value | null) ?? undefined;
  } catch {
    return undefined;
  }
}
