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

/** Each feature fills the places that the floors below left open for it, before the first drawing. */
export const fillPlaces = () => {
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
