import type { ListRenderItem } from '@shopify/flash-list';
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { PartBoundary } from '@/core/monitoring';
import { useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { selectEventById } from '@/sports-data/events/selectors';
import { selectOutcomesCategoriesFiltered } from '@/sports-data/outcomes/selectors';
import { selectInputEventsSearch } from '@/sports-data/search/selectors';
import { getSelectedOutcomesGroupId } from '@/sports-data/sport-menu/selectors';
import { getHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';
import { CategoryTitle } from './CategoryTitle';
import { ClearSearchResult } from './ClearSearchResult';
import type { ListFrame } from './list-frame';
import { MarketOutcomes } from './MarketOutcomes';
import { HeaderSpace, OutcomesList } from './OutcomesList';
import { Panel } from './Panel';
import { getRows, type OutcomesRow } from './rows';
import { useClosedCategories } from './useClosedCategories';

const useSides = (eventId: number) => {
  const competitors = useAppSelector((state) => selectEventById(state, eventId)?.competitors) ?? EMPTY_ARRAY;
  const homeIds = useAppSelector((state) => selectEventById(state, eventId)?.homeCompetitorIds);
  return useMemo(() => getHomeAwayCompetitors(competitors, homeIds), [competitors, homeIds]);
};

interface OutcomesCategoriesProps extends ListFrame {
  eventId: number;
  isLiveEvent: boolean;
}

/** The markets of an event in titled sections, filtered by the search text and by a group such as "Halves". */
export const OutcomesCategories = ({ eventId, isLiveEvent, ...frame }: OutcomesCategoriesProps) => {
  const searchText = useAppSelector((state) => selectInputEventsSearch(state, eventId));
  const groupId = useAppSelector((state) => getSelectedOutcomesGroupId(state, eventId));
  const categories = useAppSelector(
    (state) => selectOutcomesCategoriesFiltered(state, eventId, groupId, searchText),
    isEqual,
  );
  const { closedIds, toggle } = useClosedCategories(categories);
  const rows = useMemo(() => getRows(categories, closedIds), [categories, closedIds]);
  const sides = useSides(eventId);

  const renderItem: ListRenderItem<OutcomesRow> = useCallback(
    ({ item }) => {
      if (item.kind === 'market') {
        const { kind, isLast, ...market } = item;
        return (
          <Panel isBottom={isLast}>
            <PartBoundary subject={market.market}>
              <MarketOutcomes {...market} eventId={eventId} isLiveEvent={isLiveEvent} sides={sides} />
            </PartBoundary>
          </Panel>
        );
      }
      const { id, name, isOpen } = item;
      return (
        <Panel isTop isBottom={!isOpen}>
          <CategoryTitle title={name} isOpen={isOpen} onPress={() => toggle(id)} />
        </Panel>
      );
    },
    [eventId, isLiveEvent, sides, toggle],
  );

  if (rows.length === 0) {
    return (
      <View style={styles.area}>
        <HeaderSpace height={frame.top} />
        {!!searchText && <ClearSearchResult />}
      </View>
    );
  }
  return (
    <OutcomesList
      {...frame}
      // The key changes when a search for outcomes begins or ends. React then creates a new list, which starts at the
      // top.
      key={String(!!searchText)}
      groupId={groupId}
      rows={rows}
      renderItem={renderItem}
      keepsScrollPosition={!searchText}
    />
  );
};

const styles = StyleSheet.create({ area: { flex: 1 } });
