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
  // A text in the JSON may contain such a number, too. The added quotes end this text too early, so the result is always
  // invalid. Then check each text and number of the JSON, which takes much longer.
  return (
    jsonParse(quoted) ?? jsonParse(quoted === text ? text : text.replace(TEXT_OR_NUMBER, keepDigits), text)
  );
};
