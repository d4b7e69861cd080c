import { fireEvent, screen } from '@testing-library/react-native';
import { container } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { renderInKit } from '../../testing/render-in-kit';
import { createToggle, Toggle, ToggleVM } from '.';

const haptic = jest.spyOn(container.get(IHapticFeedbackServiceTid), 'callHapticFeedback');

it('calls onPress of a toggle before the haptic feedback, and doesn’t change the toggle by itself', () => {
  const onPress = jest.fn(() => expect(haptic).not.toHaveBeenCalled());
  renderInKit(<Toggle vm={createToggle(false, onPress)} accessibilityLabel="Quick bet" />);
  const toggle = screen.getByRole('switch', { name: 'Quick bet' });
  fireEvent.press(toggle);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(haptic).toHaveBeenCalledWith('impactLight');
  expect(toggle).not.toBeChecked();

  screen.rerender(<Toggle vm={createToggle(true, onPress)} accessibilityLabel="Quick bet" />);
  expect(toggle).toBeChecked();
});

it('changes a toggle by itself if changeOnPress is set', () => {
  const vm = new ToggleVM({ enabled: true, onPress: () => {}, changeOnPress: true });
  renderInKit(<Toggle vm={vm} accessibilityLabel="Quick bet" />);
  fireEvent.press(screen.getByRole('switch'));
  expect(screen.getByRole('switch')).not.toBeChecked();
});
