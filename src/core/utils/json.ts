/** Parses a JSON text. Returns the fallback if the text is invalid. */
export function jsonParse(text: string, fallback?: unknown): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return fallback;
  }
}

/**
 * @kept Not used by this app, but by a separate web client. Returns the fallback for values that JSON can't express,
 * such as an object that contains itself.
 */
export function jsonStringify(value: unknown, fallback: string): string {
  try {
    return JSON.stringify(value) ?? fallback;
  } catch {
    return fallback;
  }
}
