import { fireEvent, screen } from '@testing-library/react-native';
import type { Event } from '@/api/models/events';
import { bindSingle } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { store } from '@/core/store';
import type { HotProbabilityMarketType } from '@/core/wire';
import { slipSlot } from '@/markets/slip-access/slip-slot';
import { renderOdds } from '@/markets/testing/render-odds';
import { createEvent } from '@/sports-data/provider/testing/server';
import { BottomPanelVM, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { IToastNotificationStoreTid, ToastNotificationStore } from '@/ui/overlays/toast';
import { TableBetsRow } from './TableBetsRow';

bindSingle(IBottomPanelVMTid, BottomPanelVM);
bindSingle(IToastNotificationStoreTid, ToastNotificationStore, IHapticFeedbackServiceTid);
store.injectReducer('accountProvider', () => ({ data: { user: { entry: {} } } }));

const mainOutcomeTypes = { 'ТотБ[]': 1, 'ТотМ[]': 2, П1: 3 };
const over = {
  eventId: 5,
  outcomeTypeId: 1,
  odd: 1.9,
  parameters: [{ type: 'PARAMETER_VALUE' as const, value: '2.5' }],
  tradingStatus: 'PROBABILITY_TRADING' as const,
};
const probabilities = {
  eventId: 5,
  version: 1,
  timestamp: 1,
  markets: [{ marketId: 101, probabilities: [over] }],
};

const onPressCell = jest.fn();
const drawRow = (changes: Partial<Event>, tab: HotProbabilityMarketType = 'TOTAL') =>
  renderOdds(
    <TableBetsRow
      event={createEvent({ probabilities, ...changes })}
      currentOutcomeTab={tab}
      tableBetsRowData={{
        values: [
          { probabilityProp: 'ТотБ[]', clickProp: 'TO' },
          { probabilityProp: 'ТотМ[]', clickProp: 'TU' },
        ],
        columnWidth: 50,
      }}
      mainOutcomeTypes={mainOutcomeTypes}
      onPressCell={onPressCell}
      isProbabilityOfTotal
    />,
  );

it.each([
  ['once, before the odds of a total', 'TOTAL', 1],
  ['in each cell for another market', 'HANDICAP', 2],
] as const)('shows the value of the total %s', (_, tab, times) => {
  drawRow({}, tab);
  expect(screen.getAllByText('2.5')).toHaveLength(times);
});

it('opens the event when its name is pressed, and adds an existing odd to the bet slip', () => {
  const toggleOutcome = jest.spyOn(slipSlot.content, 'toggleOutcome').mockReturnValue();
  drawRow({ status: 'EVENT_SUSPENDED' });
  fireEvent.press(screen.getByRole('link', { name: 'Kim – Lee' }));
  expect(onPressCell).toHaveBeenCalledWith(5, true);
  screen.unmount();

  drawRow({});
  fireEvent.press(screen.getByText('-'));
  fireEvent.press(screen.getByText('1.9'));
  expect(toggleOutcome.mock.calls).toEqual([[{ eventProbability: over, eventId: 5 }]]);
});
