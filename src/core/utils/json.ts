/** What the JSON text holds, or the fallback when it isn't JSON. */
export function jsonParse(text: string, fallback?: unknown): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return fallback;
  }
}

/** @kept The value as JSON text, or the fallback when it has none, as when it contains itself. */
export function jsonStringify(value: unknown, fallback: string): string {
  try {
    return JSON.stringify(value) ?? fallback;
  } catch {
    return fallback;
  }
}
