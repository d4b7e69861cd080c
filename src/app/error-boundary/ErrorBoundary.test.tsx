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

it.each([
  ['panel', () => container.get(IBottomPanelVMTid).openPanel({ component: BottomPanelTypes.BasketSettings })],
  ['modal', () => container.get(IModalVMTid).openModal({ component: <Broken />, modalId: 'FeedbackModal' })],
])('starts anew without the %s that failed', (_, open) => {
  jest.spyOn(console, 'error').mockImplementation();
  open();
  renderInKit(
    <ErrorBoundary>
      <Text>odds</Text>
      <BottomPanel />
      <Modal />
    </ErrorBoundary>,
  );
  fireEvent.press(screen.getByText('Update'));
  expect(screen.getByText('odds')).toBeOnTheScreen();
});
