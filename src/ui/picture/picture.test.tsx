import { act, fireEvent, screen } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { INetworkServiceTid, NetworkService } from '@/core/services/network-service';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { Picture } from '.';

bindSingle(INetworkServiceTid, NetworkService);

it('retries a failed image less and less often, immediately when the connection is back, and stops once it has loaded', () => {
  jest.useFakeTimers();
  const network = container.get(INetworkServiceTid);
  renderInKit(<Picture testID="emblem" source={{ uri: 'https://logos/7.png' }} />);

  let drawn = screen.getByTestId('emblem');
  const isRequested = () => {
    const latest = screen.getByTestId('emblem');
    const isNew = latest !== drawn;
    drawn = latest;
    return isNew;
  };
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const lose = () => fireEvent(drawn, 'error');

  const waits = Array.from({ length: 12 }, () => {
    lose();
    let seconds = 0;
    while (!isRequested()) {
      wait(1);
      seconds += 1;
    }
    return seconds;
  });
  expect(waits.slice(0, 3).every((seconds, index) => seconds <= 3 * 2 ** index)).toBe(true);
  expect(waits.at(-1)).toBeGreaterThanOrEqual(150);

  lose();
  act(() => network.setConnected(false));
  expect(isRequested()).toBe(false);
  act(() => network.setConnected(true));
  expect(isRequested()).toBe(true);

  fireEvent(drawn, 'load');
  wait(1000);
  expect(isRequested()).toBe(false);
  jest.useRealTimers();
});
