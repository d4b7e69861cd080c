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

/** An offer to buy a bet back, its amount in currency units. */
export type CashoutOffer = CashoutUpdate;

export interface BetsHistoryState {
  data: {
    bets: {
      fetchItems: RequestState;
      /** The bets that are listed, in their order. */
      sortedIds: string[];
      /** There is a page after the last one that was asked for. */
      hasMore: boolean;
    };
    betsStatistics: { fetchItem: RequestState; statisticsList?: ItemList<BetsStatisticsItem> };
  };
  bets: {
    /** Every bet that the server has sent, as it was sent. */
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
  /** The page to ask for. Another record asks for it again. */
  pagination: { limit: number; offset: number };
  cashout: {
    data: {
      /** The newest offer for each bet. */
      entries: Record<string, CashoutOffer>;
      /** The one that the user is asked about. */
      currentCashout: CashoutOffer | null;
      soldBet: SoldBet | null;
      /** The user hears of it where his bets are, and may be elsewhere. */
      hasUntoldSale?: boolean;
    };
    fetchItems: RequestState;
    layout: { statusView: ECashoutStatusView };
    sse: { channel: StreamChannel | null };
  };
  /** How often the lists may have become others: the user or the connection has come back, or a bet was placed. */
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
