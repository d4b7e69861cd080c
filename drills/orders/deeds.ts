import type { Choice } from '../../sandbox';
import type { Kind } from './log';
import { act, type Session } from './session';

export const CARD = '4000123412341234';
export const OTHER_CARD = '4000123412345678';

const HOME_WINS = 1021;
const MATCHES = [1001, 1002, 1003, 2004];

const onHome = (eventId: number): Choice => ({ eventId, outcomeTypeId: HOME_WINS, parameters: [] });

/** Bets that can be sold, each for another price. */
export const placeBetsForSale = (
  { sandbox: { world }, user }: Pick<Session, 'sandbox' | 'user'>,
  count: number,
) => {
  for (let place = 0; place < count; place++) {
    const choice = onHome(MATCHES[place % 2] ?? 1001);
    const item = {
      type: 'ORDINAR',
      systemSize: 0,
      stake: 200_000 + 10_000 * place,
      fromBonus: false,
    } as const;
    const refusal = world.bookmaker.place(user.accountId, {
      items: [{ ...item, outcomes: [{ odd: 2, choice }] }],
      saveAny: 'ALWAYS',
    });
    if (refusal) throw new Error(`No bet to sell: ${refusal}`);
  }
};

/** With an app that he can use. */
type Device = Pick<Session, 'app' | 'log' | 'quickBets' | 'sandbox' | 'user'>;

const IN_DOUBT = /^Checking whether your last withdrawal/;

const REFUSED = /^(Incorrect code|The withdrawal was not made)$/;

const LONGEST_WAIT = 12;

export const createUser = ({ app, log, quickBets, sandbox: { world }, user }: Device) => {
  /** Waits for a text as a user does. */
  const see = async (text: string | RegExp, patience = LONGEST_WAIT) => {
    const isIt = (shown: string) => (typeof text === 'string' ? shown === text : text.test(shown));
    for (let waited = 0; waited <= patience; waited++) {
      const found = app().texts().find(isIt);
      if (found) return found;
      await app().wait(1);
    }
    return undefined;
  };
  const pressed = (kind: Kind, sum: number) => log.add({ what: 'pressed', kind, sum });
  const giveUp = (text: string) => log.add({ what: 'event', text: `(the user gives up: ${text})` });

  const typeDigit = (place: number, digit: string) =>
    app().type(new RegExp(`^Confirmation ${place + 1}`), digit);

  return {
    bet: async (sum: number) => {
      // Chosen on another device, say.
      world.bookmaker.drop(user.accountId);
      for (const eventId of MATCHES.slice(0, 2)) world.bookmaker.choose(user.accountId, onHome(eventId));
      app().open('BasketModal');
      await app().wait(7);
      app().press('Accumulator');
      if (!(await see('Place bet'))) return giveUp('no button for a bet');
      app().type(/^Bet amount/, String(sum));
      await app().wait(1);
      pressed('bet', sum);
      app().press('Place bet');
    },

    quickBet: async (sum: number, eventId = 1002) => {
      // Without an account an odd can't be held.
      if (!(await see(/₸/))) return giveUp('no account yet');
      pressed('quick bet', sum);
      const outcomeCompositeId = { ...onHome(eventId), live: true, parameters: [] };
      act(() => quickBets().content.makeQuickBet({ coefficient: 2, outcomeCompositeId }, sum, 'ALWAYS'));
    },

    sale: async () => {
      app().open('BetsTab');
      const offer = await see(/^Cash out for/);
      if (!offer) return giveUp('no offer for a bet');
      app().press(offer);
      if (!(await see('Cash out', 3))) return giveUp('no question before a sale');
      pressed('sale', Number(offer.replace(/[^\d,.]/g, '').replace(',', '.')));
      app().press('Cash out');
    },

    withdrawal: async (sum: number, card: string, codes = ['1234']) => {
      const begun = log.entries.length;
      /** The panel of an earlier one lies over the pages, and leads home. */
      const isLedAway = () =>
        log.entries.slice(begun).some((entry) => entry.what === 'told' && entry.text.startsWith('Withdrawn'));
      app().open('Balance', { type: 'Withdraw' });
      if (!(await see('Continue'))) return giveUp('no ways to withdraw');
      app().press('Continue');
      await app().wait(1);
      app().press('Bank card');
      await app().wait(1);
      app().type(/^Card number/, card);
      app().press('Continue');
      await app().wait(1);
      app().type(/^Withdrawal amount/, String(sum));
      await app().wait(1);
      if (isLedAway()) return giveUp('hears of an earlier withdrawal');
      app().press('Withdraw funds');
      await app().wait(1);
      // Whether the last one was made must be known before.
      const doubt = await see(IN_DOUBT, 1);
      if (doubt) return log.add({ what: 'told', text: doubt });
      if (!(await see('Confirmation', 5))) return giveUp('no boxes for a code');
      for (const code of codes) {
        // The boxes are locked until the code before is answered.
        if (code !== codes[0] && !(await see(REFUSED, 90))) return giveUp('no word of the wrong code');
        if (isLedAway()) return giveUp('hears of an earlier withdrawal');
        // Each change that leaves no box empty sends a code.
        if (code !== codes[0]) for (const place of [3, 2, 1, 0]) typeDigit(place, '');
        const [first = '', ...others] = code;
        // Locked boxes take nothing.
        for (let tries = 0; ; tries++) {
          typeDigit(0, first);
          if (app().texts().includes(first)) break;
          if (tries > 5) return giveUp('the boxes are locked');
          await app().wait(1);
        }
        pressed('withdrawal', sum);
        for (const [place, digit] of others.entries()) typeDigit(place + 1, digit);
      }
    },
  };
};

export type User = ReturnType<typeof createUser>;
/** A part of a day that is always the same. */
export type Case = (session: Session, user: User) => Promise<unknown>;
