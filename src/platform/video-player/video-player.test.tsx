import { act, render } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { AppState } from 'react-native';
import { VideoPlayer } from '.';

const mockPlayer = {
  playing: true,
  play: jest.fn(),
  replaceAsync: jest.fn(async (_source: { uri: string }) => {}),
  addListener: jest.fn((_name: string, _listener: (change: { status: string }) => void) => ({
    remove: () => {},
  })),
};
jest.mock('expo-video', () => ({ useVideoPlayer: jest.fn(() => mockPlayer), VideoView: () => null }));

it('keeps the film when its address is signed again, and loads the newest after an absence or a failure', async () => {
  jest.useFakeTimers();
  let changeSight = (_state: string) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeSight = listener as typeof changeSight;
    return { remove: () => {} } as never;
  });
  const { rerender } = render(<VideoPlayer source="film?signed=1" />);
  rerender(<VideoPlayer source="film?signed=2" />);
  expect(new Set(jest.mocked(useVideoPlayer).mock.calls.map(([source]) => JSON.stringify(source))).size).toBe(
    1,
  );
  const loaded = () => mockPlayer.replaceAsync.mock.calls.splice(0).map(([{ uri }]) => uri);

  const lookElsewhere = (playing: boolean) => {
    mockPlayer.playing = playing;
    for (const state of ['inactive', 'background', 'inactive', 'active']) changeSight(state);
    return loaded();
  };
  expect([lookElsewhere(true), lookElsewhere(false)]).toEqual([[], ['film?signed=2']]);

  rerender(<VideoPlayer source="film?signed=3" />);
  mockPlayer.addListener.mock.calls[0]?.[1]({ status: 'error' });
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(loaded()).toEqual(['film?signed=3']);
});
