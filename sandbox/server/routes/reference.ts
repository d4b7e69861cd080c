import { reference } from '../../world';
import type { Router } from '../context';
import { readLocale } from '../query';

/** The reference lists: names of sports, markets and so on. */
const LISTS = {
  '/sports': reference.sports,
  '/outcome-categories': reference.outcomeCategories,
  '/markets': reference.markets,
  '/market-categories': reference.marketCategories,
  '/market-groups': reference.marketGroups,
  '/virtual-categories': reference.virtualCategories,
  '/match-phases': reference.matchPhases,
  '/currencies': reference.currencies,
  '/system-currencies': reference.systemCurrencies,
  '/control-questions': reference.controlQuestions,
  '/hot-probabilities/groups': reference.hotProbabilitiesGroups,
  '/entity-tags': reference.entityTags,
  '/languages': reference.languages,
};

export function addReference(routes: Router): void {
  for (const [path, list] of Object.entries(LISTS)) {
    routes.get(path, (context) => context.json({ items: list(readLocale(context)) }));
  }
}
