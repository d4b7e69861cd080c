import { BottomMenuTabsScreenName } from '@/core/navigation';
import { GameList } from '../game-list/GameList';
import { EXTERNAL_GAMES } from '../game-list/games';
import { ExternalGamesSkeleton } from './ExternalGamesSkeleton';
import { HomeCard } from './HomeCard';

/**
 * The home screen's card with fast games, such as Aviator. Shows a placeholder while the other cards of this screen are
 * loading.
 */
export const ExternalGames = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? (
    <ExternalGamesSkeleton />
  ) : (
    <HomeCard title="fast games" route={BottomMenuTabsScreenName.FastGamesTab}>
      <GameList data={EXTERNAL_GAMES} />
    </HomeCard>
  );
