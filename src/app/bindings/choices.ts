import { BasketStore, IBasketStoreTid } from '@/bet-slip/services/basket-store';
import { bindSingle } from '@/core/ioc';
import { ISportsMenuStoreTid, SportsMenuStore } from '@/sports-data/sport-menu/sports-menu-store';
import { ITournamentStoreTid, TournamentStore } from '@/sports-data/sport-menu/tournament-store';

/** What the user has opened: a list sets it, and the screen that opens reads it. */
export const bindChoices = () => {
  bindSingle(ISportsMenuStoreTid, SportsMenuStore);
  bindSingle(ITournamentStoreTid, TournamentStore);
  bindSingle(IBasketStoreTid, BasketStore);
};
