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
  const isAskedFor = () => {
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
    while (!isAskedFor()) {
      wait(1);
      seconds += 1;
    }
    return seconds;
  });
  expect(waits.slice(0, 3).every((seconds, place) => seconds <= 3 * 2 ** place)).toBe(true);
  expect(waits.at(-1)).toBeGreaterThanOrEqual(150);

  lose();
  act(() => network.setConnected(false));
  expect(isAskedFor()).toBe(false);
  act(() => network.setConnected(true));
  expect(isAskedFor()).toBe(true);

  fireEvent(drawn, 'load');
  wait(1000);
  expect(isAskedFor()).toBe(false);
  jest.useRealTimers();
});
