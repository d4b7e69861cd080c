import { Keyboard } from 'react-native';
import { ModalVM } from './modal';
import { BottomPanelTypes, BottomPanelVM } from './panel';

const panel = new BottomPanelVM();
const modal = new ModalVM();

it.each<[string, () => void, () => void]>([
  ['panel', () => panel.openPanel({ component: BottomPanelTypes.FastOrdinar }), panel.closePanel],
  ['modal', () => modal.openModal({ component: <></>, modalId: 'CashoutModal' }), modal.closeModal],
])('closes the keyboard when a %s opens, but not when its content changes', (_, open, close) => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockReset();
  open();
  expect(dismiss).toHaveBeenCalledTimes(1);
  open();
  expect(dismiss).toHaveBeenCalledTimes(1);
  close();
  open();
  expect(dismiss).toHaveBeenCalledTimes(2);
});
