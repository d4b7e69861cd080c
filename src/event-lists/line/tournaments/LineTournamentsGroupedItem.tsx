import { memo } from 'react';
import type { Tournament } from '@/api/models/tournaments';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid, SportTabScreenName } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { selectTournamentCountByKeyAndId } from '@/sports-data/counters/selectors';
import { ITournamentStoreTid } from '@/sports-data/sport-menu/tournament-store';
import { ChampionshipCard } from './ChampionshipCard';

/** A tournament with the number of its upcoming events. A tap opens their list. */
export const LineTournamentsGroupedItem = memo((tournament: Tournament) => {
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
