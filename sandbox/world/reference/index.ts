import { sportRecords } from '../names/sports';
import type { Locale } from '../types';
import { controlQuestions } from './control-questions';
import { hotProbabilitiesGroups } from './hot-markets';
import { marketCategories, marketGroups, markets, outcomeCategories, virtualCategories } from './markets';
import { matchPhases } from './match-phases';
import { currencies, systemCurrencies } from './money';
import { entityTags } from './tags';

export const locales: readonly Locale[] = ['ru', 'en', 'kz', 'uz', 'cn'];

/** Data of the simulated server that never changes, such as sports, markets and currencies. */
export const reference = {
  sports: sportRecords,
  outcomeCategories,
  markets,
  marketCategories,
  marketGroups,
  virtualCategories,
  matchPhases,
  currencies: () => currencies,
  systemCurrencies: () => systemCurrencies,
  controlQuestions,
  entityTags: () => entityTags,
  hotProbabilitiesGroups: () => hotProbabilitiesGroups,
  languages: () => locales.map((code) => ({ code })),
};
