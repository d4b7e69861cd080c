import type { Customers } from '../people/customers';
import type {
  Account,
  Bet,
  Bookmaker,
  Cashier,
  Deposit,
  Locale,
  MessagePage,
  MessageQuery,
  Messages,
  Withdrawal,
} from '../types';
import { aboutBet, aboutDeposit, aboutWithdrawal, broadcasts, type Write } from './texts';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const MATCH_TAKES = 120 * MINUTE;
/** For how many days before the start of the simulation there are daily messages to all users. */
const PAST_NOONS = 5;
const PAST_UNREAD = 3;
const FIRST_DIRECT_ID = 1_000_001;

interface Letter {
  id: number;
  at: number;
  write: Write;
  /** The account that receives the message. Messages without an account are for all users. */
  accountId?: string;
}

interface Books {
  readonly bookmaker: Pick<Bookmaker, 'bets'>;
  readonly cashier: Pick<Cashier, 'deposits' | 'withdrawals'>;
}

export class Mailbox implements Messages {
  private readonly begin: number;
  private readonly direct: Letter[] = [];
  /** The ids of bets and payments about which the user already has a message. */
  private readonly coveredIds = new Set<string>();
  /**
   * The accounts that already have their messages about bets from before the start of the simulation. Writing these
   * messages takes a while, so it is done when the user first opens the messages.
   */
  private readonly remembered = new Set<string>();
  private readonly readAt = new Map<string, Map<number, number>>();

  constructor(
    private readonly customers: Customers,
    private readonly now: () => number,
    /**
     * The bets and payments from before the start of the simulation. If undefined, the mailbox only contains messages
     * about bets and payments after that.
     */
    private readonly books?: Books,
  ) {
    this.begin = now();
  }

  /** Sends the user a message about a bet that was won, lost, returned or cancelled. */
  writeAboutBet(bet: Bet, at = this.now()): void {
    this.addLetter(bet, at, aboutBet);
  }

  writeAboutDeposit(deposit: Deposit, at = this.now()): void {
    this.addLetter(deposit, at, aboutDeposit);
  }

  writeAboutWithdrawal(withdrawal: Withdrawal, at = this.now()): void {
    this.addLetter(withdrawal, at, aboutWithdrawal);
  }

  page(userId: string, query: MessageQuery, locale: Locale): MessagePage {
    const { offset, limit, direct, read, from = 0, to = Number.POSITIVE_INFINITY } = query;
    const marks = this.marksOf(userId);
    const wanted = this.lettersOf(userId).filter(
      ({ id, at, accountId }) =>
        at >= from &&
        at <= to &&
        (direct === undefined || direct === !!accountId) &&
        (read === undefined || read === marks.has(id)),
    );
    const items = wanted.slice(offset, offset + limit).map(({ id, at, write }) => {
      const { header, text } = write(locale);
      const readAt = marks.get(id);
      return {
        id,
        header,
        rendered_text: text,
        created_at: new Date(at).toISOString(),
        read_at: readAt === undefined ? null : new Date(readAt).toISOString(),
      };
    });
    return { items, hasMore: offset + limit < wanted.length };
  }

  unread(userId: string): { direct: number; broadcast: number } {
    const marks = this.marksOf(userId);
    const unread = this.lettersOf(userId).filter(({ id }) => !marks.has(id));
    const direct = unread.filter(({ accountId }) => accountId).length;
    return { direct, broadcast: unread.length - direct };
  }

  read(userId: string, id?: number): boolean {
    const marks = this.marksOf(userId);
    const letters = this.lettersOf(userId).filter((letter) => id === undefined || letter.id === id);
    for (const letter of letters) if (!marks.has(letter.id)) marks.set(letter.id, this.now());
    return id === undefined || letters.length > 0;
  }

  private addLetter<About extends { id: string; accountId: string }>(
    about: About,
    at: number,
    writeAbout: (about: About, account: Account) => Write | undefined,
  ): void {
    const account = this.customers.account(about.accountId);
    const write = account && writeAbout(about, account);
    if (!write || this.coveredIds.has(about.id)) return;
    this.coveredIds.add(about.id);
    this.direct.push({ id: FIRST_DIRECT_ID + this.direct.length, at, write, accountId: about.accountId });
  }

  /** Returns the user's messages, latest first. */
  private lettersOf(userId: string): Letter[] {
    const user = this.customers.users().find(({ id }) => id === userId);
    if (!user) return [];
    const { accountId, signedUpAt = 0 } = user;
    this.remember(accountId);
    const own = this.direct.filter((letter) => letter.accountId === accountId);
    const toAll = this.noons().filter(({ at }) => at >= signedUpAt);
    return [...own, ...toAll].sort((a, b) => b.at - a.at || b.id - a.id);
  }

  private remember(accountId: string): void {
    if (!this.books || this.remembered.has(accountId)) return;
    this.remembered.add(accountId);
    const { bookmaker, cashier } = this.books;
    for (const bet of bookmaker.bets(accountId)) {
      const isOurs = bet.vendor === 'SPORTSBOOK';
      if (isOurs) this.writeAboutBet(bet, Math.min(bet.placedAt + MATCH_TAKES, this.begin));
    }
    for (const deposit of cashier.deposits(accountId)) {
      if (deposit.status === 'SUCCESS') this.writeAboutDeposit(deposit, deposit.createdAt + MINUTE);
    }
    for (const withdrawal of cashier.withdrawals(accountId)) {
      const isOver = withdrawal.status !== 'IN_PROGRESS';
      if (isOver) this.writeAboutWithdrawal(withdrawal, withdrawal.createdAt + MINUTE);
    }
  }

  private noons(): Letter[] {
    if (!this.books) return [];
    const letters: Letter[] = [];
    const noon = new Date(this.begin - PAST_NOONS * DAY);
    noon.setUTCHours(12, 0, 0, 0);
    for (; noon.getTime() <= this.now(); noon.setUTCDate(noon.getUTCDate() + 1)) {
      const id = Math.round(noon.getTime() / DAY);
      const write = broadcasts[id % broadcasts.length];
      if (write) letters.push({ id, at: noon.getTime(), write });
    }
    return letters;
  }

  /**
   * Returns the times at which the user read the messages, by message id. Unread messages are left out. Messages from
   * before the start of the sandbox count as read, except for the latest few.
   */
  private marksOf(userId: string): Map<number, number> {
    const known = this.readAt.get(userId);
    if (known) return known;
    const old = this.lettersOf(userId).filter(({ at }) => at <= this.begin);
    const marks = new Map(old.slice(PAST_UNREAD).map(({ id, at }) => [id, at]));
    this.readAt.set(userId, marks);
    return marks;
  }
}
