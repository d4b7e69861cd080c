import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { bindSingle, container } from '@/core/ioc';
import { ILayoutServiceTid, LayoutService } from '@/core/layout';
import { renderInKit } from '@/ui/testing/render-in-kit';
import {
  BottomPanel,
  BottomPanelTypes,
  BottomPanelVM,
  IBottomPanelVMTid,
  type IOpenPanelConfig,
  panelSlots,
} from '.';

bindSingle(ILayoutServiceTid, LayoutService);
bindSingle(IBottomPanelVMTid, BottomPanelVM);
const panel = container.get(IBottomPanelVMTid);

panelSlots.BasketSettings.fill(() => <Text>settings</Text>);
panelSlots.FavoriteAmountPanel.fill(({ closePanel }) => <Text onPress={closePanel}>amounts</Text>);
const { BasketSettings, FavoriteAmountPanel } = BottomPanelTypes;

beforeEach(() => {
  jest.useFakeTimers();
  renderInKit(<BottomPanel />);
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => {
  for (let left = milliseconds; left > 0; left -= 16) act(() => jest.advanceTimersByTime(16));
};

const open = (config: IOpenPanelConfig) => {
  act(() => panel.openPanel(config));
  fireEvent(screen.getByText(/./), 'layout', { nativeEvent: { layout: { height: 300 } } });
  pass(400);
};

it('closes after it has slid out, and tells so', () => {
  const onClose = jest.fn();
  open({ component: FavoriteAmountPanel, onClose });
  fireEvent.press(screen.getByText('amounts'));
  pass(100);
  expect(onClose).not.toHaveBeenCalled();
  pass(400);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('amounts')).toBeNull();
});

it('leads back to the content that a request to close opens', () => {
  const onClose = jest.fn();
  const reopenSettings = () => panel.openPanel({ component: BasketSettings, onClose });
  open({ component: FavoriteAmountPanel, runOnlyBefore: true, beforeClose: reopenSettings });
  fireEvent.press(screen.getByText('amounts'));
  pass(600);
  expect(screen.getByText('settings')).toBeOnTheScreen();
  expect(onClose).not.toHaveBeenCalled();
});

it('keeps a content that is opened again while it slides out', () => {
  const onClose = jest.fn();
  open({ component: FavoriteAmountPanel, onClose });
  fireEvent.press(screen.getByText('amounts'));
  pass(100);
  open({ component: FavoriteAmountPanel, onClose });
  pass(600);
  expect(screen.getByText('amounts')).toBeOnTheScreen();
  expect(onClose).not.toHaveBeenCalled();
});

it('leaves a content alone that comes while the one before it slides out', () => {
  open({ component: FavoriteAmountPanel });
  fireEvent.press(screen.getByText('amounts'));
  pass(100);
  open({ component: BasketSettings, preventClose: true });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  pass(600);
  expect(screen.getByText('settings')).toBeOnTheScreen();
});
