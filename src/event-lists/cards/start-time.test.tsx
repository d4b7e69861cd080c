import { act, screen } from '@testing-library/react-native';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { StartTime } from './StartTime';

afterEach(() => jest.useRealTimers());

it('updates the name of the day at midnight', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 16, 23, 59) });
  renderInKit(<StartTime date={new Date(2026, 4, 17, 14, 0).toISOString()} withDay />);
  expect(screen.getByText(/14:00 • Tomorrow/)).toBeVisible();
  act(() => jest.advanceTimersByTime(90_000));
  expect(screen.getByText(/14:00 • Today/)).toBeVisible();
});
