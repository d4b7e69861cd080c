import dayjs from 'dayjs';
import type { OrderKind } from '@/account/orders/order';
import type { Bet } from '@/api/models/bets';
import { number, oneOf, optional, record, type TypeOf, text } from '@/api/records';
import { BetStatus, type VirtualGameVendor } from '@/core/wire';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';
import { getBets } from '../data/server';

/** As it is kept on the device, with what is known of the bet that is sold. */
const sale = record({
  betId: text,
  /** In hundredths, as it was confirmed. */
  price: number,
  timestamp: optional(text),
  gameVendor: optional(oneOf<VirtualGameVendor>()),
});
export type Sale = TypeOf<typeof sale>;

const { Current, Sold } = BetStatus;

/** Far more than anybody places within a second. */
const MANY = 100;

/** The bet itself tells whether it was sold. */
export const saleOrders: OrderKind<Sale, Bet> = {
  name: 'sale',
  content: sale,
  getId: ({ id }) => id,
  isSame: ({ betId }, other) => betId === other.betId,
  isLike: ({ betId }, { id, status }) => id === betId && status === Sold,
  // Nobody can sell a bet twice.
  recallEarlier: () => [],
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
    const findStatus = ({ betId }: Sale) => data.items.find(({ id }) => id === betId)?.status;
    return {
      entries: data.items,
      findOwn: ({ content }, left) => left.filter((bet) => saleOrders.isLike(content, bet)),
      isMissing: ({ content }) => findStatus(content) === Current,
      isOver: ({ content }) => {
        const status = findStatus(content);
        return !!status && status !== Current && status !== Sold;
      },
    };
  },
};
