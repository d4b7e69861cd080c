import { translate } from '@/localization/translator';

const TEMPLATES_WITH_PLUS_SIGN = ['H2Template', 'LH2Template'];
const TEMPLATES_WITH_PARENTHESES = ['G2Template', 'LG2Template', 'H2Template', 'LH2Template'];

/** Adds a plus sign, unless the value is negative or zero. */
export const withSign = (value: string) =>
  value.startsWith('-') || Number(value) === 0 ? value : `+${value}`;

/**
 * Returns the text for the value of a total or handicap, such as "(+1.5)". `templateId` determines whether it gets a
 * plus sign and brackets.
 */
export const transformParamValue = (value: string, templateId: string) => {
  const text = TEMPLATES_WITH_PLUS_SIGN.includes(templateId) ? withSign(value) : value;
  return TEMPLATES_WITH_PARENTHESES.includes(templateId) ? `(${text})` : text;
};

/**
 * Returns a score such as "2:1". The server sends -1 for both sides to offer a bet on all scores that the market
 * doesn't list. The text is then "any other".
 */
export const scoreOf = (home: string, away: string) =>
  home === '-1' && away === '-1' ? translate('anyOther') || 'any other' : `${home}:${away}`;
