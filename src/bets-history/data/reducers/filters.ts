import { getOriginalDate } from '@/core/dates/format';
import { DATE_PERIOD_BY_TITLE, EDatePeriods } from '@/core/dates/periods';
import type { PayloadAction } from '@/core/store';
import { BetStatus, type VirtualGameVendor } from '@/core/wire';
import { type BetsHistoryState, type DateRange, type FilterDates, initialState } from '../state';
import { CALENDAR_DATA_FORMAT, EMainTabBetStatus } from '../vocabulary';
import { restartPaging } from './pages';

type Filters = BetsHistoryState['filters'];

const writeDay = (text: string) => getOriginalDate(text)?.format(CALENDAR_DATA_FORMAT) ?? '';

/** Filters of the list of bets. If the user changes a filter, the list restarts with its first page. */
export const filterReducers = {
  setFilterBetStatus: (state: BetsHistoryState, { payload }: PayloadAction<BetStatus>) => {
    state.filters.betsStatus = payload;
    restartPaging(state);
  },
  setFilterGameVendor: (state: BetsHistoryState, { payload }: PayloadAction<VirtualGameVendor | null>) => {
    state.filters.gameVendor = payload;
    restartPaging(state);
  },
  setFilterBetsTypes: (
    state: BetsHistoryState,
    { payload }: PayloadAction<Filters['betsTypes'] | undefined>,
  ) => {
    // Without a selected bet type, always store null. If the value changed from null to undefined, the app would load
    // the same bets again.
    state.filters.betsTypes = payload ?? null;
    restartPaging(state);
  },
  /** @kept This app never dispatches this action. */
  clearFilterBetsTypes: ({ filters }: BetsHistoryState) => {
    filters.betsTypes = null;
  },
  setMainTabBetStatus: (state: BetsHistoryState, { payload }: PayloadAction<EMainTabBetStatus>) => {
    state.layout.mainTabBetStatus = payload;
    state.filters.betsStatus = payload === EMainTabBetStatus.Current ? BetStatus.Current : BetStatus.Computed;
    // Remove the filters by date and game when the user switches between running and settled bets. The tab with running
    // bets has no buttons for these filters, so the user couldn't remove them.
    const { dates, datePickerRange, gameVendor } = initialState.filters;
    Object.assign(state.filters, { dates, datePickerRange, gameVendor });
    state.layout.selectedDatePeriod = null;
    restartPaging(state);
  },

  /** Shows only the bets of a period, such as today. Selecting the same period again removes this filter. */
  setDatePeriod: (state: BetsHistoryState, { payload }: PayloadAction<keyof typeof DATE_PERIOD_BY_TITLE>) => {
    const isTakenBack = state.layout.selectedDatePeriod === payload;
    const [from, to] = isTakenBack ? [] : DATE_PERIOD_BY_TITLE[payload];
    state.layout.selectedDatePeriod = isTakenBack ? null : payload;
    state.filters.dates = { startDate: from ?? null, endDate: to ?? null };
    restartPaging(state);
  },
  setDatePickerRangeValues: (
    state: BetsHistoryState,
    { payload: [startDate = null, endDate = null] }: PayloadAction<FilterDates['startDate'][]>,
  ) => {
    state.layout.selectedDatePeriod = null;
    state.filters.dates = { startDate, endDate };
    restartPaging(state);
  },
  /** @kept This app never dispatches this action. */
  setDatePickerRangeInputValue: (
    { layout, filters }: BetsHistoryState,
    { payload }: PayloadAction<Partial<DateRange<string>>>,
  ) => {
    layout.selectedDatePeriod = null;
    Object.assign(filters.datePickerRange.inputDates, payload);
  },
  /** @kept This app never dispatches this action. */
  setDatePickerSelectDatePeriod: (
    { filters }: BetsHistoryState,
    { payload }: PayloadAction<EDatePeriods>,
  ) => {
    filters.datePickerRange.selectDatePeriod = payload;
  },
  /** @kept This app never dispatches this action. */
  resetSelectDatePeriod: ({ filters }: BetsHistoryState) => {
    filters.datePickerRange.selectDatePeriod = EDatePeriods.Default;
  },
  /** @kept This app never dispatches this action. */
  handleCalendarClose: (state: BetsHistoryState, { payload }: PayloadAction<EDatePeriods>) => {
    const { datePickerRange } = state.filters;
    if (datePickerRange.selectDatePeriod !== EDatePeriods.Default) {
      datePickerRange.selectDatePeriod = payload;
      return;
    }
    const { startDate, endDate } = datePickerRange.inputDates;
    if (!startDate && !endDate) return;
    state.filters.dates = {
      startDate: getOriginalDate(startDate) ?? null,
      endDate: getOriginalDate(endDate)?.endOf('day') ?? null,
    };
    datePickerRange.inputDates = { startDate: writeDay(startDate), endDate: writeDay(endDate) };
    restartPaging(state);
  },

  /** @kept This app never dispatches this action. */
  setCollapsedBets: ({ layout }: BetsHistoryState, { payload }: PayloadAction<string>) => {
    const { collapsedBetsData } = layout;
    const { collapsedList } = collapsedBetsData;
    collapsedBetsData.collapsedList = collapsedList.includes(payload)
      ? collapsedList.filter((id) => id !== payload)
      : [...collapsedList, payload];
  },
  /** @kept This app never dispatches this action. */
  toggleCollapseAllBets: ({ layout, data }: BetsHistoryState) => {
    const isCollapsedAll = !layout.collapsedBetsData.isCollapsedAll;
    layout.collapsedBetsData = {
      isCollapsedAll,
      collapsedList: isCollapsedAll ? [...data.bets.sortedIds] : [],
    };
  },
  /** @kept This app never dispatches this action. */
  toggleDisplayAllBetsStatistics: ({ layout }: BetsHistoryState) => {
    layout.isDisplayAllBetsStatistics = !layout.isDisplayAllBetsStatistics;
  },
  /** @kept This app never dispatches this action. */
  resetBetsHistory: (state: BetsHistoryState) => {
    state.filters = initialState.filters;
    state.layout = initialState.layout;
    state.cashout.data.entries = {};
    state.cashout.data.currentCashout = null;
    state.cashout.fetchItems.error = null;
    restartPaging(state);
  },
};
