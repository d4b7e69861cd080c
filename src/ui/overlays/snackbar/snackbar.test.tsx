import { act, screen } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { BottomPanelTypes, BottomPanelVM, IBottomPanelVMTid } from '../panel';
import { type ISnackbar, ISnackbarStoreTid, SnackbarList, SnackbarStore } from '.';

bindSingle(IBottomPanelVMTid, BottomPanelVM);
bindSingle(ISnackbarStoreTid, SnackbarStore);
const panel = container.get(IBottomPanelVMTid);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Advances the clock frame by frame, because animations need each frame. */
const pass = (milliseconds: number) => {
  for (let left = milliseconds; left > 0; left -= 16) act(() => jest.advanceTimersByTime(16));
};

const label = 'Event added to favorites';
const show = (message: ISnackbar) => act(() => container.get(ISnackbarStoreTid).add(message));
const openPanel = () => act(() => panel.openPanel({ component: BottomPanelTypes.FastOrdinar }));

it.each([
  ['hides a message when a panel opens', [() => show({ label }), openPanel], false],
  ['keeps a message that appears while a panel is open', [openPanel, () => show({ label })], true],
  [
    'keeps an important message when a panel opens',
    [() => show({ label, isLasting: true }), openPanel],
    true,
  ],
])('%s', (_, steps, isKept) => {
  renderInKit(<SnackbarList />);
  for (const step of steps) step();
  pass(300);
  expect(screen.queryByText(label) !== null).toBe(isKept);
  pass(4000);
  expect(screen.queryByText(label)).toBeNull();
  act(panel.closePanel);
});
