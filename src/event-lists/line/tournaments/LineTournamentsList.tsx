import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Tournament } from '@/api/models/tournaments';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';
import { FailedComponent } from '@/ui/blocks';
import { OutdatedNotice } from '@/ui/screen';
import { WindowedList } from '@/ui/windowed-list';
import { EmptyLineComponent } from '../../list/EmptyLineComponent';
import {
  selectFilterKey,
  selectLineTournaments,
  selectTournamentsHaveFailed,
  selectTournamentsIsLoading,
} from '../selectors';
import { lineProviderActions } from '../slice';
import { useResetLineFilter } from '../useResetLineFilter';
import { LineTournamentsGroupedItem } from './LineTournamentsGroupedItem';
import { TournamentsSkeleton } from './TournamentsSkeleton';

const NoTournaments = ({ isLoading }: { isLoading: boolean }) => {
  const hasFailed = useAppSelector(selectTournamentsHaveFailed);
  const reset = useResetLineFilter();
  if (!isLoading) return <EmptyLineComponent reset={reset} />;
  return hasFailed ? <FailedComponent /> : <TournamentsSkeleton />;
};

/** The tournaments of one sport. Those that the server has marked as important (`top`) come first. */
export const LineTournamentsList = ({ sportId }: { sportId: number }) => {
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

const getKey = ({ id }: Tournament) => String(id);
const renderItem = ({ item }: { item: Tournament }) => (
  <View style={styles.row}>
    <LineTournamentsGroupedItem {...item} />
  </View>
);

const styles = StyleSheet.create({ content: { paddingVertical: 12 }, row: { paddingBottom: 4 } });
