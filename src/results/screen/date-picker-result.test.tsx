import { act, fireEvent, screen } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { store } from '@/core/store';
import { BottomPanel, BottomPanelVM, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { selectResultsFilterDate } from '../whole-day/selectors';
import { reducer, resultsProviderActions, sliceKey } from '../whole-day/slice';
import { DatePickerResult } from './DatePickerResult';

bindSingle(IBottomPanelVMTid, BottomPanelVM);
container.get(IBottomPanelVMTid);
store.injectReducer(sliceKey, reducer);

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const getDate = () => new Date(selectResultsFilterDate(store.getState()));

it('keeps the time when the user picks a day, so that the next day follows even if the clocks are set back', () => {
  jest.useFakeTimers({ now: new Date(2026, 9, 31, 18) });
  store.dispatch(resultsProviderActions.setDateFilter({ date: new Date(2026, 9, 30, 15, 30).getTime() }));
  renderInKit(
    <>
      <DatePickerResult />
      <BottomPanel />
    </>,
  );
  press('30 October');
  fireEvent.press(screen.getByRole('radio', { name: '25 October 2026' }));
  press('Confirm');
  act(() => jest.runOnlyPendingTimers());
  expect(getDate()).toEqual(new Date(2026, 9, 25, 15, 30));
  press('Next day');
  expect(getDate().getDate()).toBe(26);
});
