import { jsonParse } from '@/core/utils/json';

const LONG_NUMBER = /[:[,\s]-?\d{16}/;
const TEXT_OR_NUMBER = /"[^"\\]*(?:\\.[^"\\]*)*"|-?\d[\d.eE+-]*/g;

const keepDigits = (token: string) =>
  /^-?\d+$/.test(token) && !Number.isSafeInteger(Number(token)) ? `"${token}"` : token;

/**
 * Parses JSON, or returns the text itself if it isn't JSON. Whole numbers that are too large to be exact become texts,
 * because the app sends them back to the server: versions and payment numbers, for example.
 */
export const parseJson = (text: string) =>
  jsonParse(LONG_NUMBER.test(text) ? text.replace(TEXT_OR_NUMBER, keepDigits) : text, text);
