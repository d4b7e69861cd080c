import type { Dayjs } from 'dayjs';
import { type RequestState, requestInitialState } from '@/api/errors';
import type { Bet, BetsStatisticsItem, CashoutUpdate, SoldBet } from '@/api/models/bets';
import type { ItemList } from '@/api/models/lists';
import { EDatePeriods } from '@/core/dates/periods';
import { BetStatus, type BetType, VirtualGameVendor } from '@/core/wire';
import type { StreamChannel } from '@/sports-data/events/store/state';
import { ECashoutStatusView, EMainTabBetStatus } from './vocabulary';

export interface DateRange<Value> {
  startDate: Value;
  endDate: Value;
}

export type FilterDates = DateRange<Date | Dayjs | null>;

/** The server's offer to cash out a bet. The amount is in the account's currency, not in hundredths of it. */
export type CashoutOffer = CashoutUpdate;

export interface BetsHistoryState {
  data: {
    bets: {
      fetchItems: RequestState;
      /** The ids of the bets in the list, from top to bottom. */
      sortedIds: string[];
      /** Whether the server has more bets than the app has requested. */
      hasMore: boolean;
      /**
       * True from a request for the newest bets until the server responds to one. Stays true if such a request fails or
       * is cancelled.
       */
      areNewestAwaited?: boolean;
    };
    betsStatistics: { fetchItem: RequestState; statisticsList?: ItemList<BetsStatisticsItem> };
  };
  bets: {
    /** All loaded bets as the server has sent them. */
    entries: Record<string, Bet>;
    fetchItems: RequestState;
    deleteItems: RequestState;
  };
  filters: {
    dates: FilterDates;
    datePickerRange: { selectDatePeriod: EDatePeriods; inputDates: DateRange<string> };
    betsStatus: BetStatus;
    gameVendor: VirtualGameVendor | null;
    betsTypes: { value: BetType }[] | null;
  };
  layout: {
    collapsedBetsData: { collapsedList: string[]; isCollapsedAll: boolean };
    isDisplayAllBetsStatistics: boolean;
    selectedDatePeriod: EDatePeriods | null;
    mainTabBetStatus: EMainTabBetStatus;
  };
  /** The page of bets that the app requests. Replacing this object starts a new request. */
  pagination: { limit: number; offset: number };
  cashout: {
    data: {
      /** The latest cash-out offer for each bet. */
      entries: Record<string, CashoutOffer>;
      /** The cash-out offer that the user is asked to confirm. */
      currentCashout: CashoutOffer | null;
      soldBet: SoldBet | null;
      /**
       * True after a cash-out until the app has shown the message that the bet was cashed out. Only the list of bets
       * shows it, and the user may be on another screen when the response arrives.
       */
      hasUnreportedSale?: boolean;
    };
    fetchItems: RequestState;
    layout: { statusView: ECashoutStatusView };
    sse: { channel: StreamChannel | null };
  };
  /** Increases when the visible bets may be outdated: after a return to the app, a reconnection or a new bet. */
  changes: number;
}

declare module '@/core/store/root-state' {
  interface RootState {
    betsHistoryProvider: BetsHistoryState;
  }
}

export const sliceKey = 'betsHistoryProvider';

export const FIRST_PAGE = { limit: 15, offset: 0 };

export const initialState: BetsHistoryState = {
  data: {
    bets: { fetchItems: requestInitialState, sortedIds: [], hasMore: false },
    betsStatistics: { fetchItem: requestInitialState },
  },
  bets: { entries: {}, fetchItems: requestInitialState, deleteItems: requestInitialState },
  filters: {
    dates: { startDate: null, endDate: null },
    datePickerRange: {
      selectDatePeriod: EDatePeriods.Default,
      inputDates: { startDate: '', endDate: '' },
    },
    betsStatus: BetStatus.Current,
    gameVendor: VirtualGameVendor.Sportsbook,
    betsTypes: null,
  },
  layout: {
    collapsedBetsData: { collapsedList: [], isCollapsedAll: false },
    isDisplayAllBetsStatistics: false,
    selectedDatePeriod: null,
    mainTabBetStatus: EMainTabBetStatus.Current,
  },
  pagination: FIRST_PAGE,
  cashout: {
    data: { entries: {}, currentCashout: null, soldBet: null },
    fetchItems: requestInitialState,
    layout: { statusView: ECashoutStatusView.NONE },
    sse: { channel: null },
  },
  changes: 0,
};
