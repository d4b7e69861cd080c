import type { Context } from 'hono';
import { invalidRequest } from './errors';

export type Body = Record<string, unknown>;

export const isObject = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export async function readBody(context: Context): Promise<Body> {
  const body: unknown = await context.req.json().catch(() => undefined);
  if (!isObject(body)) throw invalidRequest('The body is no JSON object');
  return body;
}

/** Trimmed; empty if it isn't there. */
export function readText(body: Body, name: string): string {
  const value = body[name];
  return typeof value === 'string' ? value.trim() : '';
}
