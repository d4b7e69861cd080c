import { translate } from '@/localization/translator';

const TEMPLATES_WITH_PLUS_SIGN = ['H2Template', 'LH2Template'];
const TEMPLATES_WITH_PARENTHESES = ['G2Template', 'LG2Template', 'H2Template', 'LH2Template'];

/** A plus in front of all but negative values and zero. */
export const withSign = (value: string) =>
  value.startsWith('-') || Number(value) === 0 ? value : `+${value}`;

/** The value of a total or a handicap as its market's layout writes it: "(+1.5)". */
export const transformParamValue = (value: string, templateId: string) => {
  const text = TEMPLATES_WITH_PLUS_SIGN.includes(templateId) ? withSign(value) : value;
  return TEMPLATES_WITH_PARENTHESES.includes(templateId) ? `(${text})` : text;
};

/** -1 on both sides stands for every score that has no outcome of its own. */
export const scoreOf = (home: string, away: string) =>
  home === '-1' && away === '-1' ? translate('anyOther') || 'any other' : `${home}:${away}`;
