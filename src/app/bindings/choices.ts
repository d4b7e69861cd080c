import { BasketStore, IBasketStoreTid } from '@/bet-slip/services/basket-store';
import { bindSingle } from '@/core/ioc';
import { ISportsMenuStoreTid, SportsMenuStore } from '@/sports-data/sport-menu/sports-menu-store';
import { ITournamentStoreTid, TournamentStore } from '@/sports-data/sport-menu/tournament-store';

/**
 * Registers the stores that pass the user's selection from one screen to the next, such as the tournament that was
 * selected in a list.
 */
export const bindChoices = () => {
  bindSingle(ISportsMenuStoreTid, SportsMenuStore);
  bindSingle(ITournamentStoreTid, TournamentStore);
  bindSingle(IBasketStoreTid, BasketStore);
};
