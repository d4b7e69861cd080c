import type { Context } from 'hono';
import { type Locale, locales, type Period, TOP_TAG_ID } from '../world';
import { invalidRequest } from './errors';

const isLocale = (text: string | undefined): text is Locale => locales.some((locale) => locale === text);

/** Returns the language from a request's address, or English if it is missing or unknown. */
export function readLocale(context: Context): Locale {
  const locale = context.req.query('locale');
  return isLocale(locale) ? locale : 'en';
}

export function parseId(text: string, name: string): number {
  const id = Number(text);
  if (!/^\d+$/.test(text) || !Number.isSafeInteger(id))
    throw invalidRequest(`${name} is not an id: "${text}"`);
  return id;
}

/** Returns the ids in all parameters with these names, such as `ids=1&ids=2`, or undefined if there are none. */
export function readIds(context: Context, ...names: string[]): number[] | undefined {
  const ids = names.flatMap((name) =>
    (context.req.queries(name) ?? []).filter(Boolean).map((text) => parseId(text, name)),
  );
  return ids.length > 0 ? ids : undefined;
}

export function readFlag(context: Context, name: string): boolean | undefined {
  const text = context.req.query(name);
  if (!text) return undefined;
  if (text !== 'true' && text !== 'false')
    throw invalidRequest(`${name} is neither true nor false: "${text}"`);
  return text === 'true';
}

/**
 * True if a request asks only for important ("top") matches, which the app's home page shows. Clients send either the
 * parameter `top` or the id of the label "TOP".
 */
export const readTop = (context: Context, tagsName = 'tag-ids'): boolean | undefined =>
  readIds(context, tagsName)?.includes(TOP_TAG_ID) || readFlag(context, 'top');

export function readTime(context: Context, name: string): number | undefined {
  const text = context.req.query(name);
  if (!text) return undefined;
  const time = Date.parse(text);
  if (Number.isNaN(time)) throw invalidRequest(`${name} is not a date: "${text}"`);
  return time;
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Returns the day that contains a local time such as 2026-12-23T00:10:00+05:00, in that time zone. */
export function readDay(context: Context, name: string): Period {
  const time = readTime(context, name);
  if (time === undefined) throw invalidRequest(`${name} is missing`);
  const [, sign, hours, minutes] = /([+-])(\d\d):(\d\d)$/.exec(context.req.query(name) ?? '') ?? [];
  const offset = (sign === '-' ? -1 : 1) * (Number(hours ?? 0) * 60 + Number(minutes ?? 0)) * MINUTE;
  const scheduledFrom = Math.floor((time + offset) / DAY) * DAY - offset;
  return { scheduledFrom, scheduledTo: scheduledFrom + DAY - 1 };
}

export const readPeriod = (context: Context): Period => ({
  scheduledFrom: readTime(context, 'scheduled-from'),
  scheduledTo: readTime(context, 'scheduled-to'),
});

/**
 * Returns this server's address as the client sees it, such as "http://localhost:4100". Links in responses begin with
 * it, for example the addresses of pictures.
 */
export const originOf = ({ req }: Context): string => {
  const { protocol, host } = new URL(req.url);
  // If another web server has forwarded the request, this header contains the protocol that the client used, such as
  // "https".
  return `${req.header('x-forwarded-proto') ?? protocol.slice(0, -1)}://${host}`;
};
