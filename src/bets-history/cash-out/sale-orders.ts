import dayjs from 'dayjs';
import { DATE_FORMAT } from '@/api/date-format';
import type { Bet } from '@/api/models/bets';
import { number, oneOf, optional, record, type TypeOf, text } from '@/api/records';
import { BetStatus, type VirtualGameVendor } from '@/core/wire';
import type { OrderKind } from '@/orders/order';
import { getBets } from '../data/server';

/**
 * A cash-out as it is stored on the device. If the server's response is lost, the app uses the stored data to find the
 * bet in the server's list. `timestamp` is the time when the bet was placed.
 */
const sale = record({
  betId: text,
  /** The amount for which the user has agreed to cash out the bet, in hundredths of the currency. */
  price: number,
  timestamp: optional(text),
  gameVendor: optional(oneOf<VirtualGameVendor>()),
});
export type Sale = TypeOf<typeof sale>;

const { Canceled, Computed, Current, Lost, Returned, Sold, Won } = BetStatus;

/** The statuses of bets that were settled, so the user can't cash them out any more. */
const SETTLED_STATUSES: (BetStatus | undefined)[] = [Computed, Won, Returned, Lost, Canceled];

/**
 * The largest number of bets to request when the app looks for a cashed-out bet in the server's list. The request is
 * limited to bets that were placed within one second of this bet, and no user places more in this time.
 */
const BETS_LIMIT = 100;

/**
 * Describes how to find out the result of a cash-out whose response was lost: the status of the bet shows whether it
 * was cashed out.
 */
export const saleOrders: OrderKind<Sale, Bet> = {
  name: 'sale',
  content: sale,
  needsList: false,
  isMadeOnce: true,
  getId: ({ id }) => id,
  isSame: ({ betId }, other) => betId === other.betId,
  isLike: ({ betId }, { id, status }) => id === betId && status === Sold,
  readList: async ({ accountId, content }) => {
    const placedAt = content.timestamp ? dayjs(content.timestamp) : undefined;
    // The server can't search for a bet by its id. Request all bets that were placed within one second of the
    // cashed-out bet, and find it among them.
    const { data } = await getBets({
      accountId,
      gameVendor: content.gameVendor,
      createdFrom: placedAt?.subtract(1, 'second').format(DATE_FORMAT),
      createdTo: placedAt?.add(1, 'second').format(DATE_FORMAT),
      offset: 0,
      limit: BETS_LIMIT,
    });
    const findStatus = ({ betId }: Sale) => data.items.find(({ id }) => id === betId)?.status;
    return {
      entries: data.items,
      findOwn: ({ content }, left) => left.filter((bet) => saleOrders.isLike(content, bet)),
      isMissing: ({ content }) => findStatus(content) === Current,
      isOver: ({ content }) => SETTLED_STATUSES.includes(findStatus(content)),
    };
  },
};
