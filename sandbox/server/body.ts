import type { Context } from 'hono';
import { invalidRequest } from './errors';

export type Body = Record<string, unknown>;

export const isObject = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export function parseBody(text: string): Body {
  let body: unknown;
  try {
    body = JSON.parse(text);
  } catch {
    // Invalid JSON leaves `body` undefined, which is refused below.
  }
  if (!isObject(body)) throw invalidRequest('The body is no JSON object');
  return body;
}

export const readBody = async (context: Context): Promise<Body> => parseBody(await context.req.text());

/** Returns a trimmed text, or an empty one if the field is missing. */
export function readText(body: Body, name: string): string {
  const value = body[name];
  return typeof value === 'string' ? value.trim() : '';
}
