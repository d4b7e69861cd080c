import { jsonParse } from '@/core/utils/json';

const LONG_NUMBER = /([:[,]\s*)(-?\d{16,})(?=\s*[,}\]])/g;
const TEXT_OR_NUMBER = /"[^"\\]*(?:\\.[^"\\]*)*"|-?\d[\d.eE+-]*/g;

const keepDigits = (token: string) =>
  /^-?\d+$/.test(token) && !Number.isSafeInteger(Number(token)) ? `"${token}"` : token;

/**
 * Parses JSON, or returns the text itself if it isn't JSON. Whole numbers that are too large to be exact become texts,
 * because the app sends them back to the server: versions and payment numbers, for example.
 */
export const parseJson = (text: string) => {
  const quoted = text.replace(
    LONG_NUMBER,
    (_, before: string, digits: string) => before + keepDigits(digits),
  );
  const value = jsonParse(quoted);
  if (value !== undefined) return value;
  // A text in the JSON may contain such a number, too. The added quotes end this text too early, so the result is always
  // invalid. Then read the JSON text by text, which takes much longer.
  return quoted === text ? text : jsonParse(text.replace(TEXT_OR_NUMBER, keepDigits), text);
};
