import { fireEvent, screen } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { NavigationService } from '@/core/navigation';
import { IModalVMTid, Modal, ModalVM } from '@/ui/overlays/modal';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { SignupSuccessModal } from './SignupSuccessModal';

it('closes the message about a successful sign-up when the user opens the deposit page from it', () => {
  const navigate = jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation();
  bindSingle(IModalVMTid, ModalVM);
  container.get(IModalVMTid).openModal({ component: <SignupSuccessModal />, modalId: 'SignupSuccessModal' });
  renderInKit(<Modal />);
  fireEvent.press(screen.getByRole('button', { name: 'Top up' }));
  expect(screen.queryByText('Registration completed')).not.toBeOnTheScreen();
  expect(navigate).toHaveBeenCalledWith('Balance', { type: 'Deposit' });
});
