import type { ListRenderItem } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { memo, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { useInject } from '@/core/ioc';
import { PartBoundary } from '@/core/monitoring';
import { useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { TemplatedOutcome } from '@/markets/templates/TemplatedOutcome';
import { selectEventById } from '@/sports-data/events/selectors';
import {
  makeMarketOutcomesSelector,
  type ShownOutcomesCategory,
  selectOutcomesCategoriesFiltered,
} from '@/sports-data/outcomes/selectors';
import { selectInputEventsSearch } from '@/sports-data/search/selectors';
import { getSelectedOutcomesGroupId } from '@/sports-data/sport-menu/selectors';
import { getHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';
import type { EventSides } from '@/sports-data/vocabulary/outcome-types';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { CategoryTitle } from './CategoryTitle';
import type { ListFrame } from './list-scroll';
import { HeaderSpace, OutcomesList } from './OutcomesList';
import { Panel } from './Panel';
import { getRows, type MarketRow, type OutcomesRow } from './rows';

/** Stores which sections of markets the user has collapsed. A section that disappears and returns is expanded. */
const useClosedCategories = (categories: readonly ShownOutcomesCategory[]) => {
  const [closedIds, setClosedIds] = useState<ReadonlySet<number>>(new Set());
  const toggle = useCallback(
    (id: number) =>
      setClosedIds((ids) => new Set(ids.has(id) ? [...ids].filter((other) => other !== id) : [...ids, id])),
    [],
  );

  const listed = categories.map(({ vCategoryId }) => vCategoryId).filter((id) => closedIds.has(id));
  if (listed.length < closedIds.size) setClosedIds(new Set(listed));
  return { closedIds, toggle };
};

interface MarketOutcomesProps extends Omit<MarketRow, 'kind' | 'isLast'> {
  eventId: number;
  isLiveEvent: boolean;
  sides: EventSides;
}

const MarketOutcomes = memo(({ eventId, market, sides, ...props }: MarketOutcomesProps) => {
  const selectOutcomes = useMemo(makeMarketOutcomesSelector, []);
  const outcomes = useAppSelector((state) => selectOutcomes(state, eventId, market.id));
  return (
    <TemplatedOutcome
      {...props}
      {...sides}
      eventId={eventId}
      categoryMarketInfo={market}
      outcomes={outcomes}
    />
  );
});

/** Shown on the page of a match if none of its markets matches the search text. */
const ClearSearchResult = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Content } = useTokenSubTheme();
  return (
    <View style={styles.noResult}>
      <Icon name="ClearResultSearch" />
      <TextComponent
        text={get('enter the name of')}
        size="m14"
        height="m"
        color={Content.Secondary}
        textStyle={styles.hint}
        style={styles.hintBox}
      />
    </View>
  );
});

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

const styles = StyleSheet.create({
  area: { flex: 1 },
  noResult: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  hintBox: { width: '70%' },
  hint: { textAlign: 'center' },
});
