import {
  flightTime,
  lastOdds,
  numberDrawn,
  oddsInFlight,
  oddsOfChoice,
  reachOf,
} from '../world/games/rules.js';

/**
 * Lets the user play games such as the crash game for play money. The bets exist only in this page, but follow the same
 * rules as bets on the server.
 */
export const playRounds = ({ least, balance }) => {
  const rounds = new Map();

  const end = (round, wonAt) => {
    round.status = wonAt ? 'WON' : 'LOST';
    round.odds = wonAt ?? (round.choice ? oddsOfChoice(round.choice) : lastOdds(round.reach));
    round.amount = wonAt ? Math.round(round.stake * wonAt) : 0;
    balance += round.amount;
  };

  const follow = async (id) => {
    const round = rounds.get(id);
    const time = Date.now() - round.startedAt;
    if (round.status === 'CURRENT' && time >= flightTime(round.reach)) end(round);
    else if (round.status === 'CURRENT') round.odds = oddsInFlight(time);
    return { ...round, balance };
  };

  return {
    balance: () => balance,
    async play({ id, stake, choice }) {
      if (stake < least) return { refusal: 'BETS_AMOUNT_LESS_THAN_ALLOWED' };
      if (stake > balance) return { refusal: 'BETS_INSUFFICIENT_BALANCE' };
      balance -= stake;
      const reach = reachOf(Math.random());
      const round = { id, stake, choice, reach, status: 'CURRENT', startedAt: Date.now() };
      rounds.set(id, round);
      if (choice) {
        round.number = numberDrawn(reach);
        end(round, round.number <= choice ? oddsOfChoice(choice) : undefined);
      }
      return follow(id);
    },
    follow,
    async take(id) {
      const round = await follow(id);
      if (round.status === 'CURRENT') end(rounds.get(id), round.odds);
      return follow(id);
    },
  };
};
