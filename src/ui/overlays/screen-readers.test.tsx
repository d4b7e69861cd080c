import { act, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { bindSingle, container } from '@/core/ioc';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { BeneathOverlays } from './BeneathOverlays';
import { IModalVMTid, Modal, ModalVM } from './modal';
import { BottomPanel, BottomPanelTypes, BottomPanelVM, IBottomPanelVMTid } from './panel';
import { IToolTipVMTid, ToolTipVM } from './tooltip';

bindSingle(IBottomPanelVMTid, BottomPanelVM);
bindSingle(IModalVMTid, ModalVM);
bindSingle(IToolTipVMTid, ToolTipVM);

const panel = container.get(IBottomPanelVMTid);
const modal = container.get(IModalVMTid);

it.each([
  ['panel', () => panel.openPanel({ component: BottomPanelTypes.BasketSettings }), panel.closePanel],
  [
    'modal',
    () => modal.openModal({ component: <Text>sure?</Text>, modalId: 'CashoutModal' }),
    modal.closeModal,
  ],
])('hides the odds below an open %s from screen readers', (_, open, close) => {
  renderInKit(
    <>
      <BeneathOverlays>
        <Text>odds</Text>
      </BeneathOverlays>
      <BottomPanel />
      <Modal />
    </>,
  );
  const isRead = () => screen.queryByText('odds', { includeHiddenElements: false }) !== null;
  act(open);
  expect(isRead()).toBe(false);
  act(close);
  expect(isRead()).toBe(true);
});

it('announces the title of an opened panel to screen readers', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  renderInKit(<BottomPanel />);
  act(() => panel.openPanel({ component: BottomPanelTypes.BasketSettings }));
  expect(announce).toHaveBeenCalledWith('Bet slip settings', { queue: true });
});
