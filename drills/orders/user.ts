import type { Choice } from '../../sandbox';
import type { User } from './kinds';
import type { Kind } from './log';
import { act, type Session } from './session';

export const OTHER_CARD = '4000123412345678';

const HOME_WINS = 1021;
const MATCHES = [1001, 1002, 1003, 2004];

const chooseHomeTeam = (eventId: number): Choice => ({ eventId, outcomeTypeId: HOME_WINS, parameters: [] });

/**
 * Places running bets that the user can cash out. Each has a different stake, so that each also has a different
 * cash-out price.
 */
export const placeBetsWithCashOut = (
  { sandbox: { world }, user }: Pick<Session, 'sandbox' | 'user'>,
  count: number,
) => {
  for (let index = 0; index < count; index++) {
    const choice = chooseHomeTeam(MATCHES[index % 2] ?? 1001);
    const item = {
      type: 'ORDINAR',
      systemSize: 0,
      stake: 200_000 + 10_000 * index,
      fromBonus: false,
    } as const;
    const refusal = world.bookmaker.placeBet(user.accountId, {
      items: [{ ...item, outcomes: [{ odd: 2, choice }] }],
      saveAny: 'ALWAYS',
    });
    if (refusal) throw new Error(`The sandbox has refused a bet: ${refusal}`);
  }
};

type UserSession = Pick<Session, 'app' | 'log' | 'quickBets' | 'sandbox' | 'user'>;

const RESULT_UNKNOWN = /^Checking whether your last withdrawal/;

const CODE_REFUSED = /^(Incorrect code|The withdrawal was not made)$/;

/**
 * Simulates a user who places bets, cash-outs and withdrawals through the app's screens. If a button is missing, for
 * example, the user gives up this bet, cash-out or withdrawal, and the test continues.
 */
export const createUser = ({ app, log, quickBets, sandbox: { world }, user }: UserSession): User => {
  /** Waits until a text is visible, and returns it. */
  const waitForText = async (text: string | RegExp, seconds = 12) => {
    const matches = (visible: string) => (typeof text === 'string' ? visible === text : text.test(visible));
    for (let waited = 0; waited <= seconds; waited++) {
      const found = app().texts().find(matches);
      if (found) return found;
      await app().wait(1);
    }
    return undefined;
  };
  const logPress = (kind: Kind, sum: number) => log.add({ what: 'pressed', kind, sum });
  const giveUp = (reason: string) => log.add({ what: 'event', text: `(the user gives up: ${reason})` });

  const typeDigit = (index: number, digit: string) =>
    app().type(new RegExp(`^Confirmation ${index + 1}`), digit);

  return {
    bet: async (sum: number) => {
      // Empty the bet slip on the server and add two outcomes, as if the user had chosen them on another device.
      world.bookmaker.drop(user.accountId);
      for (const eventId of MATCHES.slice(0, 2)) {
        world.bookmaker.choose(user.accountId, chooseHomeTeam(eventId));
      }
      app().open('BasketModal');
      await app().wait(7);
      app().press('Accumulator');
      if (!(await waitForText('Place bet'))) return giveUp('"Place bet" is missing');
      app().type(/^Bet amount/, String(sum));
      await app().wait(1);
      logPress('bet', sum);
      app().press('Place bet');
    },

    quickBet: async (sum: number, eventId = 1002) => {
      // Quick bets are available only after the account has loaded. The app then shows the balance with the currency
      // sign "₸".
      if (!(await waitForText(/₸/))) return giveUp('the account has not loaded');
      logPress('quick bet', sum);
      const outcomeCompositeId = { ...chooseHomeTeam(eventId), live: true, parameters: [] };
      act(() => quickBets().content.makeQuickBet({ coefficient: 2, outcomeCompositeId }, sum, 'ALWAYS'));
    },

    cashOut: async () => {
      app().open('BetsTab');
      const offer = await waitForText(/^Cash out for/);
      if (!offer) return giveUp('no bet offers a cash-out');
      app().press(offer);
      if (!(await waitForText('Cash out', 3)))
        return giveUp('the app asks for no confirmation of a cash-out');
      logPress('cash-out', Number(offer.replace(/[^\d,.]/g, '').replace(',', '.')));
      app().press('Cash out');
    },

    withdrawal: async (sum: number, card: string, codes = ['1234']) => {
      const entriesBefore = log.entries.length;
      /**
       * Whether the app has reported the result of an earlier withdrawal since this one was started. A panel with this
       * result covers the withdrawal form, so the test can't continue.
       */
      const isInterrupted = () =>
        log.entries
          .slice(entriesBefore)
          .some((entry) => entry.what === 'message' && entry.text.startsWith('Withdrawn'));
      app().open('Balance', { type: 'Withdraw' });
      if (!(await waitForText('Continue'))) return giveUp('there are no payment methods');
      app().press('Continue');
      await app().wait(1);
      app().press('Bank card');
      await app().wait(1);
      app().type(/^Card number/, card);
      app().press('Continue');
      await app().wait(1);
      app().type(/^Withdrawal amount/, String(sum));
      await app().wait(1);
      if (isInterrupted()) return giveUp('the result of an earlier withdrawal is shown');
      app().press('Withdraw funds');
      await app().wait(1);
      // While the result of the last withdrawal is unknown, the app shows a message instead of starting a new
      // withdrawal.
      const refusal = await waitForText(RESULT_UNKNOWN, 1);
      if (refusal) return log.add({ what: 'message', text: refusal });
      if (!(await waitForText('Confirmation', 5))) return giveUp('there are no fields for the code');
      for (const code of codes) {
        const isFirst = code === codes[0];
        // After a wrong confirmation code, wait until the server has refused it, because the fields are locked until
        // then.
        if (!isFirst && !(await waitForText(CODE_REFUSED, 90))) return giveUp('the wrong code isn’t refused');
        if (isInterrupted()) return giveUp('the result of an earlier withdrawal is shown');
        // Clear the four fields of the confirmation code before typing another code. If all fields contained a digit,
        // the app would send the code after each change.
        if (!isFirst) for (const index of [3, 2, 1, 0]) typeDigit(index, '');
        const [firstDigit = '', ...otherDigits] = code;
        // Type the first digit of the confirmation code until it is visible. The app ignores it while the server is
        // still checking the previous code.
        for (let attempts = 0; ; attempts++) {
          typeDigit(0, firstDigit);
          if (app().texts().includes(firstDigit)) break;
          if (attempts > 5) return giveUp('the fields for the code stay locked');
          await app().wait(1);
        }
        logPress('withdrawal', sum);
        for (const [index, digit] of otherDigits.entries()) typeDigit(index + 1, digit);
      }
    },
  };
};

/** Places bets, cash-outs or withdrawals while something goes wrong, for example while a response gets lost. */
export type Case = (session: Session, user: User) => Promise<unknown>;
