import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { bindSingle, container } from '@/core/ioc';
import { ILayoutServiceTid, LayoutService } from '@/core/layout';
import { IModalVMTid, Modal, ModalVM } from '@/ui/overlays/modal';
import {
  BottomPanel,
  BottomPanelTypes,
  BottomPanelVM,
  IBottomPanelVMTid,
  panelPlaces,
} from '@/ui/overlays/panel';
import { IToolTipVMTid, ToolTipVM } from '@/ui/overlays/tooltip';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { ErrorBoundary } from './ErrorBoundary';

bindSingle(ILayoutServiceTid, LayoutService);
bindSingle(IBottomPanelVMTid, BottomPanelVM);
bindSingle(IModalVMTid, ModalVM);
bindSingle(IToolTipVMTid, ToolTipVM);

const Broken = () => {
  throw new Error('Broken');
};
panelPlaces.BasketSettings.fill(Broken);

const openPanel = () =>
  container.get(IBottomPanelVMTid).openPanel({ component: BottomPanelTypes.BasketSettings });
const openModal = () =>
  container.get(IModalVMTid).openModal({ component: <Broken />, modalId: 'FeedbackModal' });

const draw = () => {
  jest.spyOn(console, 'error').mockImplementation();
  renderInKit(
    <ErrorBoundary>
      <Text>odds</Text>
      <BottomPanel />
      <Modal />
    </ErrorBoundary>,
  );
};

it('starts anew without the modal that failed', () => {
  openModal();
  draw();
  expect(screen.queryByText('odds')).toBeNull();
  fireEvent.press(screen.getByText('Update'));
  expect(screen.getByText('odds')).toBeOnTheScreen();
});

it('keeps the screen under a panel that fails, which says so', () => {
  openPanel();
  draw();
  expect(screen.getByText('odds')).toBeOnTheScreen();
  expect(screen.getByText('An error occurred')).toBeOnTheScreen();
});
