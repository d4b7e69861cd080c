import { act, render } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { AppState } from 'react-native';
import { VideoPlayer } from '.';

type Change = { status?: string; isPlaying?: boolean };

const mockPlayer = {
  playing: true,
  status: 'readyToPlay',
  play: jest.fn(),
  replaceAsync: jest.fn(async (_source: { uri: string }) => {}),
  addListener: jest.fn((_name: string, _listener: (change: Change) => void) => ({ remove: () => {} })),
};
jest.mock('expo-video', () => ({ useVideoPlayer: jest.fn(() => mockPlayer), VideoView: () => null }));

const tell = (event: string, change: Change) => {
  for (const [name, listener] of mockPlayer.addListener.mock.calls) if (name === event) listener(change);
};

it('ignores a new signature of the address until the next failure or return, and doesn’t start a video that the user has paused', async () => {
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
  const fail = async () => {
    tell('statusChange', { status: 'error' });
    await act(() => jest.advanceTimersByTimeAsync(3000));
    return loaded();
  };
  expect(await fail()).toEqual(['film?signed=3']);

  const stopBefore = async (milliseconds: number, interrupt: () => unknown) => {
    tell('playingChange', { isPlaying: true });
    tell('playingChange', { isPlaying: false });
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    mockPlayer.play.mockClear();
    await interrupt();
    await act(() => jest.advanceTimersByTimeAsync(0));
    return mockPlayer.play.mock.calls.length;
  };
  // Five seconds before the interruption, the user has paused the video. 100 ms before, the interruption itself has.
  for (const interrupt of [fail, () => lookElsewhere(false)])
    expect([await stopBefore(5000, interrupt), await stopBefore(100, interrupt)]).toEqual([0, 1]);
});
