import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { useInject } from '@/core/ioc';
import { mapScreenPropsToProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { LineTournamentScreenName } from '@/sports-data/sport-menu/menus';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';
import { FOCUS_FETCH_LINE_POLLING_INTERVAL, useFocusFetch } from '../../live/useFocusFetch';
import { SportTabs } from '../../sport-pages/SportTabs';
import { selectFilterIsTop, selectFilterPeriod } from '../selectors';
import { lineProviderActions } from '../slice';
import { useResetLineFilter } from '../useResetLineFilter';
import { LineTournamentsList } from './LineTournamentsList';
import { TournamentsSkeleton } from './TournamentsSkeleton';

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
