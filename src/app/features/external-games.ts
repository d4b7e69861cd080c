import { fastGamesSlot } from '@/event-lists/home/fast-games-slot';
import { ExternalGames } from '@/external-games/fast-games/ExternalGames';

export const fillForExternalGames = () => {
  fastGamesSlot.fill(ExternalGames);
};
