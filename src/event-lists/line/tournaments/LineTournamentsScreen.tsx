import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Tournament } from '@/api/models/tournaments';
import { globalConfig } from '@/core/config';
import { useFocusFetch } from '@/core/hooks/useFocusFetch';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid, mapScreenPropsToProps, SportTabScreenName } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { selectTournamentCountByKeyAndId } from '@/sports-data/counters/selectors';
import { LineTournamentScreenName } from '@/sports-data/sport-menu/menus';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';
import { ITournamentStoreTid } from '@/sports-data/sport-menu/tournament-store';
import { FailedComponent } from '@/ui/blocks';
import { OutdatedNotice } from '@/ui/screen';
import { WindowedList } from '@/ui/windowed-list';
import { EmptyLineComponent } from '../../list/EmptyLineComponent';
import { FOCUS_FETCH_LINE_POLLING_INTERVAL } from '../../live/polling';
import { SportTabs } from '../../sport-pages/SportTabs';
import {
  selectFilterIsTop,
  selectFilterKey,
  selectFilterPeriod,
  selectLineTournaments,
  selectTournamentsHaveFailed,
  selectTournamentsIsLoading,
} from '../selectors';
import { lineProviderActions } from '../slice';
import { useResetLineFilter } from '../useResetLineFilter';
import { ChampionshipCard, ChampionshipCardSkeleton } from './ChampionshipCard';

/** A tournament with the number of its upcoming events. A tap opens their list. */
const LineTournamentsGroupedItem = memo((tournament: Tournament) => {
  const { id, name, top, lineEventCount } = tournament;
  const { navigate } = useInject(INavigationServiceTid);
  const { setTournament } = useInject(ITournamentStoreTid);
  const amount = useAppSelector((state) =>
    globalConfig.FEATURE_FLAGS.NEW_COUNTERS_ENDPOINT
      ? selectTournamentCountByKeyAndId(state, 'line', id)
      : lineEventCount,
  );
  const open = () => {
    setTournament(tournament);
    navigate(SportTabScreenName.LineEventsList);
  };
  return <ChampionshipCard title={name} amount={amount ?? 0} top={top} onPress={open} />;
});

const getKey = ({ id }: Tournament) => String(id);
const renderItem = ({ item }: { item: Tournament }) => (
  <View style={styles.row}>
    <LineTournamentsGroupedItem {...item} />
  </View>
);

const rows = Array.from({ length: 10 }, (_, index) => index);

const TournamentsSkeleton = () => (
  <View style={styles.placeholders}>
    {rows.map((row) => (
      <ChampionshipCardSkeleton key={row} isLonger={row % 2 === 1} />
    ))}
  </View>
);

const NoTournaments = ({ isLoading }: { isLoading: boolean }) => {
  const hasFailed = useAppSelector(selectTournamentsHaveFailed);
  const reset = useResetLineFilter();
  if (!isLoading) return <EmptyLineComponent reset={reset} />;
  return hasFailed ? <FailedComponent /> : <TournamentsSkeleton />;
};

/** The tournaments of one sport. Those that the server has marked as important (`top`) come first. */
const LineTournamentsList = ({ sportId }: { sportId: number }) => {
  const dispatch = useAppDispatch();
  const { setSportIdLine } = useInject(ISportsMenuStoreTid);
  useFocusEffect(useCallback(() => setSportIdLine(String(sportId)), [setSportIdLine, sportId]));

  const tournaments = useAppSelector((state) => selectLineTournaments(state, { sportId }), isEqual);
  const sorted = useMemo(
    () => [...tournaments.filter(({ top }) => top), ...tournaments.filter(({ top }) => !top)],
    [tournaments],
  );
  const isLoading = useAppSelector((state) => selectTournamentsIsLoading(state, { sportId }));
  const hasFailed = useAppSelector(selectTournamentsHaveFailed);
  return (
    <>
      <WindowedList
        // Create the list again when the filters change, so that it starts at the top.
        key={useAppSelector(selectFilterKey)}
        data={sorted}
        keyExtractor={getKey}
        renderItem={renderItem}
        empty={<NoTournaments isLoading={isLoading} />}
        refresh={() => dispatch(lineProviderActions.fetchLineTournaments({ sportId }))}
        contentContainerStyle={styles.content}
      />
      <OutdatedNotice isOutdated={hasFailed && !isLoading} />
    </>
  );
};

const SportScreen = mapScreenPropsToProps(LineTournamentsList);

/**
 * Keeps the tournaments of the visible sport current. This is a separate component, so that a change of filter or sport
 * doesn't re-render the lists.
 */
const TournamentsFetcher = observer(() => {
  const dispatch = useAppDispatch();
  const sportId = Number(useInject(ISportsMenuStoreTid).sportIdLine);
  const isTop = useAppSelector(selectFilterIsTop);
  const period = useAppSelector(selectFilterPeriod);

  // biome-ignore lint/correctness/useExhaustiveDependencies: load again when a filter changes
  const fetchTournaments = useCallback(
    () => dispatch(lineProviderActions.fetchLineTournaments({ sportId })),
    [dispatch, sportId, isTop, period],
  );
  useFocusFetch(fetchTournaments, FOCUS_FETCH_LINE_POLLING_INTERVAL);
  return null;
});

export const LineTournamentsScreen = observer(() => {
  const { sportIdLine } = useInject(ISportsMenuStoreTid);
  return (
    <>
      <TournamentsFetcher />
      <SportTabs
        menu="line"
        routeName={LineTournamentScreenName.LineTournaments}
        component={SportScreen}
        initialRoute={`${LineTournamentScreenName.LineTournaments}${sportIdLine}`}
        placeholder={<TournamentsSkeleton />}
        reset={useResetLineFilter()}
      />
    </>
  );
});

const styles = StyleSheet.create({
  content: { paddingVertical: 12 },
  row: { paddingBottom: 4 },
  placeholders: { gap: 4, paddingTop: 12 },
});
