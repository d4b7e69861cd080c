import { act, fireEvent, screen } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { store } from '@/core/store';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { actionEndSlot, IModalVMTid, Modal, ModalAction, ModalVM } from '.';

bindSingle(IModalVMTid, ModalVM);
const { openModal } = container.get(IModalVMTid);

const happened: string[] = [];
const dispatch = jest.spyOn(store, 'dispatch');
actionEndSlot.fill(() => ({ type: 'offer dropped' }));

beforeEach(() => {
  happened.length = 0;
  dispatch.mockImplementation((action) => {
    happened.push(action.type);
    return action;
  });
});

const showModal = (title: string) =>
  openModal({
    modalId: 'CashoutModal',
    component: (
      <ModalAction
        title={title}
        subtitle="For 100 ₽?"
        buttons={[{ text: 'Sell', type: 'DEFAULT', onPress: () => happened.push('sold') }]}
      />
    ),
  });

it('runs the action of a dialog’s button before the action that ends the dialog', () => {
  renderInKit(<Modal />);
  act(() => showModal('Sell the bet'));
  fireEvent.press(screen.getByRole('button', { name: 'Sell' }));
  expect(happened).toEqual(['sold', 'offer dropped']);
  expect(screen.queryByText('Sell the bet')).toBeNull();
});

it('dispatches the end action when a dialog is replaced or closed from outside', () => {
  renderInKit(<Modal />);
  act(() => showModal('Sell the bet'));
  act(() => showModal('Sell another bet'));
  expect(happened).toEqual(['offer dropped']);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(happened).toEqual(['offer dropped', 'offer dropped']);
});
