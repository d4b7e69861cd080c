import { BottomMenuTabsScreenName } from '@/core/navigation';
import { GameList } from '../game-list/GameList';
import { EXTERNAL_GAMES } from '../game-list/games';
import { ExternalGamesSkeleton } from './ExternalGamesSkeleton';
import { HomeCard } from './HomeCard';

/** The card on Home. The games need no loading, but what stands below them does. */
export const ExternalGames = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? (
    <ExternalGamesSkeleton />
  ) : (
    <HomeCard title="fast games" route={BottomMenuTabsScreenName.FastGamesTab}>
      <GameList data={EXTERNAL_GAMES} />
    </HomeCard>
  );
