import { act } from '@testing-library/react-native';
import { bindSingle, container } from '@/core/ioc';
import { INetworkServiceTid, NetworkService } from '@/core/services/network-service';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { ScreenContainer } from '.';

bindSingle(INetworkServiceTid, NetworkService);
const { setConnected } = container.get(INetworkServiceTid);

it('reports each time that a lost connection is back, but not the first connection', () => {
  const onInternetConnect = jest.fn();
  renderInKit(<ScreenContainer onInternetConnect={onInternetConnect} />);
  const showsNoticeAfter = (isConnected: boolean) => {
    act(() => setConnected(isConnected));
    return onInternetConnect.mock.calls.length;
  };
  expect([true, false, true, true, false, true].map(showsNoticeAfter)).toEqual([0, 0, 1, 1, 1, 2]);
});
