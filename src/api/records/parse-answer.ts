import { jsonParse } from '@/core/utils/json';

const LONG_NUMBER = /[:[,\s]-?\d{16}/;
const TEXT_OR_NUMBER = /"[^"\\]*(?:\\.[^"\\]*)*"|-?\d[\d.eE+-]*/g;

const keepDigits = (token: string) =>
  /^-?\d+$/.test(token) && !Number.isSafeInteger(Number(token)) ? `"${token}"` : token;

/**
 * What the JSON text holds. A whole number that would lose its last digits comes as text: a version, or the number of a
 * payment, goes back to the server as it came. Gives the text itself when it isn't JSON.
 */
export const parseAnswer = (text: string) =>
  jsonParse(LONG_NUMBER.test(text) ? text.replace(TEXT_OR_NUMBER, keepDigits) : text, text);
