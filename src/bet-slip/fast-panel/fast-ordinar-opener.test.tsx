import { act } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { store } from '@/core/store';
import { BottomPanelTypes, BottomPanelVM, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { basketProviderActions, reducer } from '../state/slice';
import { FastOrdinarOpener } from './FastOrdinarOpener';

let mockIsInSight = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsInSight,
}));

bindSingle(IBottomPanelVMTid, BottomPanelVM);
store.injectReducer('basketProvider', reducer);

it.each([
  ['the first outcome comes', ['', 'A'], true, true],
  ['it comes under another screen', ['', 'A'], false, false],
  ['it takes the place of one that was just bet on', ['A', 'B'], true, true],
  ['one of two is left', ['AB', 'A'], true, false],
  ['one was there from the start', ['A'], true, false],
  ['two come at once', ['', 'AB'], true, false],
])('offers a single bet or not: %s', (_, slips, seen, isOpened) => {
  mockIsInSight = seen;
  const panel = container.get(IBottomPanelVMTid);
  panel.closePanel();
  const hold = (ids: string) => {
    const outcomes = [...ids].map((id) => basketOutcome(id));
    store.dispatch(basketProviderActions.getBasketSuccess({ outcomes }));
  };
  const [first = '', ...later] = slips;
  hold(first);
  renderInKit(<FastOrdinarOpener />);
  for (const ids of later) act(() => hold(ids));
  expect(panel.Component === BottomPanelTypes.FastOrdinar).toBe(isOpened);
});

it('covers no other panel', () => {
  mockIsInSight = true;
  const panel = container.get(IBottomPanelVMTid);
  store.dispatch(basketProviderActions.getBasketSuccess({ outcomes: [] }));
  renderInKit(<FastOrdinarOpener />);
  const other = Object.assign(() => null, { contentName: 'Other' });
  act(() => panel.openPanel({ component: other }));
  act(() => void store.dispatch(basketProviderActions.getBasketSuccess({ outcomes: [basketOutcome('A')] })));
  expect(panel.Component).toBe(other);
});
