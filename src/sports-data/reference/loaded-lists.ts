import { createSelector } from '@reduxjs/toolkit';
import { selectFeatureFlags } from '@/core/config';
import type { RootState } from '@/core/store';
import type { ReferenceEntries, ReferenceListName } from './entries';
import { getCommonDataEntries } from './selectors';

const hasRecords = (records: object) => Object.keys(records).length > 0;

/**
 * Returns for each of the server's lists, such as the list of sports, whether it has loaded. An empty list counts as
 * missing.
 */
export const selectLoadedOrNotCommonData = (
  entries: ReferenceEntries,
): Record<ReferenceListName, boolean> => ({
  sports: hasRecords(entries.sports),
  markets: hasRecords(entries.markets),
  currencies: hasRecords(entries.currencies),
  entityTags: hasRecords(entries.entityTags),
  systemCurrencies: hasRecords(entries.systemCurrencies),
  matchPhases: hasRecords(entries.matchPhases),
  outcomeCategories: hasRecords(entries.outcomeCategories),
  hotProbabilitiesGroups: hasRecords(entries.hotProbabilitiesGroups),
  marketCategories: entries.marketCategories.sortedIds.length > 0,
  marketGroups: entries.marketGroups.sortedIds.length > 0,
  virtualCategories:
    entries.virtualCategories.sortedIds.length > 0 || entries.vCategoriesInfo.sortedIds.length > 0,
});

/**
 * True if the server's list `virtualCategories` defines the titled sections on event pages. Otherwise, its older list
 * `marketCategories` defines them.
 */
export const selectNeedsVirtualCategories = (state: RootState) => {
  const { NEW_OUTCOMES_STRUCT_ENABLED, NEW_OUTCOMES_ENABLED } = selectFeatureFlags(state);
  return !!(NEW_OUTCOMES_STRUCT_ENABLED || NEW_OUTCOMES_ENABLED);
};

export const selectIsAllCommonDataLoaded = createSelector(
  [getCommonDataEntries, selectNeedsVirtualCategories],
  (entries, needsVirtualCategories) => {
    const { virtualCategories, ...others } = selectLoadedOrNotCommonData(entries);
    return Object.values(others).every(Boolean) && (virtualCategories || !needsVirtualCategories);
  },
);
