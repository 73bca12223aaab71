/** The record in a JSON text; null for anything else, whoever sent it. */
export function parseRecord<Value extends object>(text: string | null | undefined): Value | null {
  if (!text) return null;
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && !Array.isArray(value) ? (value as Value | null) : null;
  } catch {
    // Any member can send what is none.
    return null;
  }
}
