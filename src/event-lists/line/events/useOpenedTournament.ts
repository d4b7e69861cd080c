import { useState } from 'react';
import { useInject } from '@/core/ioc';
import { ITournamentStoreTid } from '@/sports-data/sport-menu/tournament-store';

/**
 * Returns the tournament for which this screen was opened. The selected tournament in the store may change while the
 * screen is open.
 */
export const useOpenedTournament = () => {
  const { tournament } = useInject(ITournamentStoreTid);
  const [opened] = useState(() => ({
    id: tournament?.id ?? 0,
    name: tournament?.name ?? '',
    sportId: tournament?.sportId,
  }));
  return opened;
};
