import dayjs from 'dayjs';
import type { OrderKind } from '@/account/orders/order';
import type { Bet } from '@/api/models/bets';
import { BetStatus } from '@/core/wire';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';
import { getBets } from '../data/server';

/** With what is known of the bet that is sold. */
export interface Sale extends Partial<Pick<Bet, 'timestamp' | 'gameVendor'>> {
  betId: string;
  /** In hundredths, as it was confirmed. */
  price: number;
}

const { Current, Sold } = BetStatus;

/** Far more than anybody places within a second. */
const MANY = 100;

/** The bet itself tells whether it was sold. */
export const saleOrders: OrderKind<Sale, Bet> = {
  name: 'sale',
  getId: ({ id }) => id,
  readList: async ({ accountId, content }) => {
    const placedAt = content.timestamp ? dayjs(content.timestamp) : undefined;
    // Only what was placed with this one, whatever became of it.
    const { data } = await getBets({
      accountId,
      gameVendor: content.gameVendor,
      createdFrom: placedAt?.subtract(1, 'second').format(DATE_FORMAT),
      createdTo: placedAt?.add(1, 'second').format(DATE_FORMAT),
      offset: 0,
      limit: MANY,
    });
    return {
      entries: data.items,
      findOwn: ({ content }, left) =>
        left.filter(({ id, status }) => id === content.betId && status === Sold),
      isOver: ({ content }) => {
        const status = data.items.find(({ id }) => id === content.betId)?.status;
        return !!status && status !== Current && status !== Sold;
      },
    };
  },
};
