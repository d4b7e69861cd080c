import { fillForAccount } from './account';
import { fillForBetSlip } from './bet-slip';
import { fillForBetsHistory } from './bets-history';
import { fillForEventScreen } from './event-screen';
import { fillForExternalGames } from './external-games';
import { fillForPayments } from './payments';
import { fillForPreviews } from './previews';
import { fillForProfile } from './profile';
import { fillForResults } from './results';
import { fillForSportsData } from './sports-data';
import { fillForUpdate } from './update';

/**
 * Gives shared code the components and functions that it needs from features but must not import. Must run before the
 * first render.
 */
export const fillSlots = () => {
  fillForSportsData();
  fillForAccount();
  fillForBetSlip();
  fillForBetsHistory();
  fillForEventScreen();
  fillForExternalGames();
  fillForPayments();
  fillForProfile();
  fillForResults();
  fillForPreviews();
  fillForUpdate();
};
