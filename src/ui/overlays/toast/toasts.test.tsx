import { act, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { bindSingle, container } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { Icon } from '@/ui/icon';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { IToastNotificationStoreTid, ToastNotificationStore, ToastNotificationsList } from '.';

bindSingle(IToastNotificationStoreTid, ToastNotificationStore, IHapticFeedbackServiceTid);
const toasts = container.get(IToastNotificationStoreTid);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Advances the clock frame by frame, because animations need each frame. */
const pass = (milliseconds: number) => {
  for (let left = milliseconds; left > 0; left -= 16) act(() => jest.advanceTimersByTime(16));
};

/** Waits until no message is left. Returns the titles of all messages in the order in which they were shown. */
const watch = () => {
  const seen: unknown[] = [];
  for (let shown = screen.queryByText(/./); shown; shown = screen.queryByText(/./)) {
    const title = shown.props.children;
    if (title !== seen.at(-1)) seen.push(title);
    pass(400);
  }
  return seen;
};

it('shows each of several simultaneous messages once', () => {
  renderInKit(<ToastNotificationsList />);
  act(() => {
    for (const title of ['first', 'second', 'third']) toasts.addNotification({ title });
  });
  expect(watch()).toEqual(['first', 'second', 'third']);
  expect(toasts.notificationConfigs).toEqual([]);
});

it('replaces a message as soon as a newer one arrives', () => {
  renderInKit(<ToastNotificationsList />);
  act(() => toasts.addNotification({ title: 'bets are being accepted' }));
  pass(400);
  act(() => toasts.addNotification({ title: 'bet placed' }));
  pass(400);
  expect(watch()).toEqual(['bet placed']);
});

it('shows the result of a bet for its full time, even if a newer message arrives', () => {
  renderInKit(<ToastNotificationsList />);
  act(() => toasts.addNotification({ title: 'bet placed', isLasting: true }));
  pass(400);
  act(() => toasts.addNotification({ title: 'another one refused', isLasting: true }));
  pass(2800);
  expect(screen.getByText('bet placed')).toBeOnTheScreen();
  pass(3600);
  expect(watch()).toEqual(['another one refused']);
});

it('shows a success icon only for successes', () => {
  renderInKit(<ToastNotificationsList />);
  const marks = (['SUCCESS', undefined, 'ERROR', 'WARNING'] as const).map((type) => {
    act(() => toasts.addNotification({ title: 'told', type }));
    const { name } = screen.UNSAFE_getByType(Icon).props;
    act(toasts.removeNotification);
    return name;
  });
  expect(marks).toEqual(['CheckMark', 'CheckMark', 'Alert', 'Alert']);
});

it('lets the user press the buttons below a message as soon as it slides out', () => {
  renderInKit(<ToastNotificationsList />);
  act(() => toasts.addNotification({ title: 'bet placed' }));
  const catchesTouches = () =>
    screen.UNSAFE_getAllByProps({ role: 'alert' }).at(-1)?.props.pointerEvents !== 'none';
  pass(3400);
  expect(catchesTouches()).toBe(true);
  pass(200);
  expect(catchesTouches()).toBe(false);
  act(toasts.removeNotification);
});

it('keeps a message inside its frame, because phones ignore touches outside', () => {
  renderInKit(<ToastNotificationsList />);
  act(() => toasts.addNotification({ title: 'bet placed' }));
  pass(400);
  const message = screen.UNSAFE_getAllByProps({ role: 'alert' }).at(-1);
  const [{ translateY }] = getAnimatedStyle(message as never).transform as [{ translateY: number }];
  expect(translateY).toBeGreaterThan(0);
  expect(StyleSheet.flatten(screen.root.props.style).paddingBottom).toBeGreaterThanOrEqual(translateY);
});
