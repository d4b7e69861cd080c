import { act } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { store } from '@/core/store';
import { BottomPanelTypes, BottomPanelVM, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { basketProviderActions, reducer } from '../state/slice';
import { FastOrdinarOpener } from './FastOrdinarOpener';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

bindSingle(IBottomPanelVMTid, BottomPanelVM);
store.injectReducer('basketProvider', reducer);

it.each([
  ['the first outcome is added', ['', 'A'], true, true],
  ['the first outcome is added while another screen is open', ['', 'A'], false, false],
  ['another outcome replaces the one of a placed bet', ['A', 'B'], true, true],
  ['one of two outcomes is removed', ['AB', 'A'], true, false],
  ['the slip contains an outcome from the start', ['A'], true, false],
  ['two outcomes are added at once', ['', 'AB'], true, false],
])('opens the single-bet panel only for a new first outcome: %s', (_, slips, seen, isOpened) => {
  mockIsFocused = seen;
  const panel = container.get(IBottomPanelVMTid);
  panel.closePanel();
  const fillSlip = (ids: string) => {
    const outcomes = [...ids].map((id) => basketOutcome(id));
    store.dispatch(basketProviderActions.getBasketSuccess({ outcomes }));
  };
  const [first = '', ...later] = slips;
  fillSlip(first);
  renderInKit(<FastOrdinarOpener />);
  for (const ids of later) act(() => fillSlip(ids));
  expect(panel.Component === BottomPanelTypes.FastOrdinar).toBe(isOpened);
});

it("doesn't replace another open panel by the single-bet panel", () => {
  mockIsFocused = true;
  const panel = container.get(IBottomPanelVMTid);
  store.dispatch(basketProviderActions.getBasketSuccess({ outcomes: [] }));
  renderInKit(<FastOrdinarOpener />);
  const other = Object.assign(() => null, { contentName: 'Other' });
  act(() => panel.openPanel({ component: other }));
  act(() => void store.dispatch(basketProviderActions.getBasketSuccess({ outcomes: [basketOutcome('A')] })));
  expect(panel.Component).toBe(other);
});
