import { act } from '@testing-library/react-native';
import { Text } from 'react-native';
import { accountProviderActions, reducer, sliceKey } from '@/account/provider/slice';
import { bindSingle, container } from '@/core/ioc';
import { store } from '@/core/store';
import { IModalVMTid, ModalVM } from '@/ui/overlays/modal';
import { BottomPanelTypes, BottomPanelVM, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { IToolTipVMTid, ToolTipVM } from '@/ui/overlays/tooltip';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { useCloseOverlaysAtLogOut } from './useCloseOverlaysAtLogOut';

bindSingle(IBottomPanelVMTid, BottomPanelVM);
bindSingle(IModalVMTid, ModalVM);
bindSingle(IToolTipVMTid, ToolTipVM);
store.injectReducer(sliceKey, reducer);

const App = () => {
  useCloseOverlaysAtLogOut();
  return null;
};

it('closes dialogs and panels at log-out and with their window, but not when the profile changes', () => {
  const panel = container.get(IBottomPanelVMTid);
  const modal = container.get(IModalVMTid);
  panel.openPanel({ component: BottomPanelTypes.BasketSettings });
  renderInKit(<App />);
  expect(panel.Component).toBeUndefined();
  panel.openPanel({ component: BottomPanelTypes.BasketSettings });
  modal.openModal({ component: <Text>Sell for 950?</Text>, modalId: 'CashoutModal' });
  act(() => void store.dispatch(accountProviderActions.getUserSuccess({ user: { id: 'u', login: 'u' } })));
  expect([panel.Component, modal.component]).not.toContain(undefined);
  act(() => void store.dispatch(accountProviderActions.resetUser()));
  expect([panel.Component, modal.component]).toEqual([undefined, undefined]);
});
