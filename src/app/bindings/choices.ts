import { BasketStore, IBasketStoreTid } from '@/bet-slip/services/basket-store';
import { bindSingle } from '@/core/ioc';
import { ISportsMenuStoreTid, SportsMenuStore } from '@/sports-data/sport-menu/sports-menu-store';
import { ITournamentStoreTid, TournamentStore } from '@/sports-data/sport-menu/tournament-store';

/**
 * Registers the stores that hold what the user has selected: a list writes the selection, and the next screen reads it.
 */
export const bindChoices = () => {
  bindSingle(ISportsMenuStoreTid, SportsMenuStore);
  bindSingle(ITournamentStoreTid, TournamentStore);
  bindSingle(IBasketStoreTid, BasketStore);
};
