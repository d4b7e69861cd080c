import { BottomMenuTabsScreenName } from '@/core/navigation';
import { GameList } from '../game-list/GameList';
import { EXTERNAL_GAMES } from '../game-list/games';
import { ExternalGamesSkeleton } from './ExternalGamesSkeleton';
import { HomeCard } from './HomeCard';

/** The card with games on Home. While the rest of Home is loading, it shows a placeholder like the other cards. */
export const ExternalGames = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? (
    <ExternalGamesSkeleton />
  ) : (
    <HomeCard title="fast games" route={BottomMenuTabsScreenName.FastGamesTab}>
      <GameList data={EXTERNAL_GAMES} />
    </HomeCard>
  );
