import { useState } from 'react';
import { useInject } from '@/core/ioc';
import { ITournamentStoreTid } from '@/sports-data/sport-menu/tournament-store';

/** The tournament that the screen was opened for: the store has another as soon as one is chosen in another tab. */
export const useOpenedTournament = () => {
  const { tournament } = useInject(ITournamentStoreTid);
  const [opened] = useState(() => ({
    id: tournament?.id ?? 0,
    name: tournament?.name ?? '',
    sportId: tournament?.sportId,
  }));
  return opened;
};
